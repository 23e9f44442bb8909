import { AppLogo, Carousel, Picture } from '#/kit';
import { S } from '#/texts';
import './login-swiper.css';

const full = (id: string) => `/media/pictures/today/${id}/full.webp`;
/** Who waits behind the sign-in: a singer, a lighthouse keeper, a violinist. */
const people = ['1003', '1001', '1035'];

export function LoginSwiper() {
  return (
    <div className="relative min-h-0 w-full flex-1">
      <Carousel className="size-full">
        {people.map(id => (
          <Picture key={id} src={full(id)} position="top" className="login-slide size-full" />
        ))}
      </Carousel>
      <div className="pointer-events-none absolute inset-x-0 bottom-34 z-10 flex flex-col items-center gap-10 px-24 text-center">
        <AppLogo className="text-36" />
        <p className="font-medium text-16 text-ink-soft">{S.TheFansinatingAIWorld}</p>
      </div>
    </div>
  );
}

/** The quiet way for languages without the carousel: the name, and one person below it. */
export function LoginLogo() {
  return (
    <div className="relative min-h-0 w-full flex-1">
      <Picture src={full(people[1])} position="top" className="login-portrait absolute! inset-x-0 top-[20%] bottom-0" />
      <div className="safe-top absolute inset-x-0 top-[12%] flex justify-center">
        <AppLogo className="text-30" />
      </div>
    </div>
  );
}
