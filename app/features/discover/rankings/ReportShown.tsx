import { ExposureDetector } from '#/kit';
import { SensorsUtil } from '../reports';

/** Stands above a list, which is drawn before anybody swipes to it: it is reported once its top is in sight. */
export const ReportShown = ({ page }: { page: 'HomeRankListPage' | 'HomeRankNewPage' }) => (
  <ExposureDetector className="h-1" onExposed={() => SensorsUtil.reportMelvoPageShow(page)}>
    {null}
  </ExposureDetector>
);
