import { Suspense, useState } from 'react';
import { Tap } from '#/kit';
import { userInfoManager } from '#/session';
import { tabs } from './tabs';

export function MainScreenPage() {
  const [current, setCurrent] = useState(0);
  return (
    <div className="flex h-full flex-col">
      <div className="relative min-h-0 flex-1">
        {tabs.map(({ index, Page }) => (
          <div
            key={index}
            className="absolute inset-0"
            inert={index !== current}
            style={{ contentVisibility: index === current ? 'visible' : 'hidden' }}
          >
            <Suspense>
              <Page />
            </Suspense>
          </div>
        ))}
        {!tabs.length && <Tap onClick={() => userInfoManager.signOut()}>{userInfoManager.userInfoModel.alias}</Tap>}
      </div>
      <nav className="flex h-55 justify-around bg-page">
        {tabs.map(({ index, title, icon: Icon }) => (
          <Tap
            rapid
            key={index}
            className={`flex w-60 flex-col items-center gap-2 pt-8 text-10 ${index === current ? 'text-main' : 'text-tab-idle'}`}
            onClick={() => setCurrent(index)}
          >
            <Icon className="size-26" />
            {title()}
          </Tap>
        ))}
      </nav>
    </div>
  );
}
