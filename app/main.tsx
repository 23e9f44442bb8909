import './kit/look.css';
import { createRoot } from 'react-dom/client';
import { TKLoadingFailScreen } from '#/kit';
import { nav, Stack } from '#/nav';
import { RootPage } from './shell/RootPage';
import { openPath } from './shell/routes';

const address = nav.start(<RootPage />);
createRoot(document.getElementById('app')!).render(
  <div className="frame">
    <Stack failed={TKLoadingFailScreen} />
  </div>,
);
openPath(address);
