import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { openChat } from '#/features/chat';
import { PagedView, Picture, PullToRefresh, Shimmer, Tabs, Tap } from '#/kit';
import { appConfig } from '#/session';
import { HomeCategoryModel } from './HomeCategoryModel';

/** The first tab of the main screen: people worth meeting. */
export const HomePage = observer(() => {
  const [categories] = useState(() => appConfig.typeList.map(tab => new HomeCategoryModel(tab)));
  const [chosen, setChosen] = useState(categories[0]);
  if (!chosen) return null;
  const { list } = chosen;
  return (
    <div className="flex h-full flex-col">
      <Tabs
        tabs={categories.map(({ tab }) => ({ id: tab.typeId, title: tab.typeName }))}
        chosen={chosen.tab.typeId}
        onChoose={id => setChosen(categories.find(({ tab }) => tab.typeId === id)!)}
      />
      <div key={chosen.tab.typeId} className="min-h-0 flex-1 overflow-y-auto">
        <PullToRefresh onRefresh={() => list.refresh()}>
          <PagedView
            list={list}
            columns={2}
            className="gap-8 px-12"
            placeholder={<Shimmer className="h-300 rounded-12" />}
          >
            {({ objectId, title, coverImage, avatar, describe }) => (
              <Tap
                key={objectId}
                className="block w-full overflow-hidden rounded-12 bg-surface text-start"
                onClick={() => openChat({ roleId: objectId, roleName: title, avatar, background: coverImage })}
              >
                <Picture src={coverImage} position="top" className="aspect-[0.7875] w-full" />
                <span className="block px-8 pt-8 text-14 font-semibold">{title}</span>
                <span className="line-clamp-3 px-8 pb-8 text-12 text-ink-soft">{describe}</span>
              </Tap>
            )}
          </PagedView>
        </PullToRefresh>
      </div>
    </div>
  );
});
