import { Avatar, CharacterCard, GradientText, Picture, showImagePreview, Tap } from '#/kit';
import { Carousel } from '#/kit/Carousel';
import { Group } from './Group';
import { sampleScene } from './samples';

const album = [0, 1, 2, 3, 4].map(sampleScene);
const missing = '/media/there-is-no-such-picture.webp';

export function Pictures() {
  return (
    <>
      <Group title="Carousel" className="">
        <Carousel className="h-164 rounded-12">
          <Picture src={sampleScene(0)} />
          <Picture src={sampleScene(1)} />
          <Picture src={missing} />
        </Carousel>
      </Group>
      <Group title="Filled, whole, failed">
        <Picture src={sampleScene(2)} className="h-140 w-100 rounded-12" />
        <Picture src={sampleScene(3)} fit="contain" className="h-140 w-100 rounded-12 bg-inset" />
        <Picture src={missing} className="h-140 w-100 rounded-12" />
      </Group>
      <Group title="Preview">
        {album.map((picture, i) => (
          <Tap key={picture} aria-label={`Picture ${i + 1}`} onClick={() => showImagePreview(album, i)}>
            <Picture src={picture} className="size-56 rounded-8" />
          </Tap>
        ))}
      </Group>
      <Group title="Card" className="">
        <CharacterCard
          character={{
            nickname: 'Sol over the hills',
            bigAvatar: album[3],
            roleDesc:
              'Gets up before everyone else, knows each path by name and never tells the same story twice. Ask for the one with the lantern.',
            authorName: 'showcase',
            chatRound: 1204,
          }}
        />
      </Group>
      <Group title="Texts of many colours">
        <GradientText colours={['#ff9a6c', '#f65593', '#8a5bff']} className="text-26 font-semibold">
          Melvo
        </GradientText>
        <GradientText
          colours={['#fff3a6', '#ffbd23']}
          outlines={[
            { colour: '#fff', width: 8 },
            { colour: '#7a2b00', width: 4 },
          ]}
          className="text-26 font-semibold"
        >
          Melvo
        </GradientText>
      </Group>
      <Group title="Avatars">
        <Avatar src={sampleScene(4)} className="size-64 rounded-32" />
        <Avatar src="" className="size-64 rounded-32" />
        <Avatar src={missing} className="size-48 rounded-12" />
      </Group>
    </>
  );
}
