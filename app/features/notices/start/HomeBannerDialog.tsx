import type { ReactNode } from 'react';
import { Picture, Tap } from '#/kit';
import { CloseBelow } from './CloseBelow';

interface Campaign {
  picture: string;
  title: string;
  desc: string;
}

/** A campaign's picture, which leads to what it is about. */
export const HomeBannerDialog = ({ onTap, ...campaign }: Campaign & { onTap: () => void }) => (
  <div className="flex flex-col items-center">
    <Tap className="block rounded-20" onClick={onTap}>
      <CampaignCard {...campaign} />
    </Tap>
    <CloseBelow />
  </div>
);

/** Its words lie on the lower part of the picture, which leaves room for them. */
export const CampaignCard = ({ picture, title, desc, children }: Campaign & { children?: ReactNode }) => (
  <section data-theme="dark" className="relative h-420 w-320 overflow-clip rounded-20 text-center text-white">
    <Picture src={picture} />
    <div className="absolute inset-x-0 bottom-0 bg-linear-to-t from-[#000000e6] via-[#000000b3] to-transparent px-20 pt-40 pb-16">
      <h2 className="text-balance font-semibold text-22 leading-28">{title}</h2>
      <p className="text-balance pt-4 text-14 leading-20">{desc}</p>
      {children}
    </div>
  </section>
);
