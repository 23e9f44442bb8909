import { CircularProgressBar, EmptyView, LoadingView, Shimmer, TKLoadingFailScreen } from '#/kit';
import { Group } from './Group';

export function States() {
  return (
    <>
      <Group title="Places held, and progress">
        <Shimmer />
        <Shimmer className="h-40 w-100 rounded-8" />
        <Shimmer className="diamond h-40 w-100" />
        <CircularProgressBar progress={0.35}>
          <span className="text-12 font-medium">35%</span>
        </CircularProgressBar>
      </Group>
      <Group title="On its way" className="">
        <LoadingView />
      </Group>
      <Group title="Not loaded" className="">
        <TKLoadingFailScreen onRetry={() => {}} />
      </Group>
      <Group title="Nothing there" className="">
        <EmptyView />
        <EmptyView kind="pool" />
      </Group>
    </>
  );
}
