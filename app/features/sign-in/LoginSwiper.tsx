import { Carousel, Picture } from '#/kit';
import './login-swiper.css';

/** Who waits behind the sign-in: a singer, a lighthouse keeper, a violinist. */
const people = ['1003', '1001', '1035'];
const pictures = people.map(id => `/media/pictures/today/${id}/full.webp`);

/** Has the pictures on their way before anybody looks. */
export const fetchPictures = () => {
  for (const address of pictures) new Image().src = address;
};

export function LoginSwiper() {
  return (
    <div className="login-swiper relative min-h-0 w-full flex-1">
      <Carousel className="size-full">
        {pictures.map(address => (
          <Picture key={address} src={address} position="top" />
        ))}
      </Carousel>
    </div>
  );
}
