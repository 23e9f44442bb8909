/*
 * Lists the characters of one collection and opens the one that is tapped. The page's `id` goes to
 * a CollectionPod, whose list loads them in a single request; `name` serves as the title. Showing
 * the page and tapping a card are both reported.
 */
import { openLink } from '#/features/links';
import { CharacterCard, ExposureDetector, Page, PagedList, PagedView, Tap } from '#/kit';
import { PageModel, type PageProps, useModel } from '#/nav';
import { refusalOf } from '#/net';
import type { CharacterResponse, Somebody } from '#wire';
import { Networking } from './calls';
import { SensorsUtil } from './reports';

class CollectionPod extends PageModel {
  readonly dataList = new PagedList<CharacterResponse>({
    // An arrow function, so that `this` is the pod; `id` is read when a load runs, not when the
    // field is set up.
    load: async () => {
      const answer = await Networking.getCollectionDetail({ bookId: this.id });
      // A failed answer goes to the list as a refusal, which keeps it apart from a collection with
      // nobody in it.
      return answer.success ? { items: answer.data.characters, more: false } : refusalOf(answer);
    },
  });

  constructor(readonly id: string) {
    super();
  }
}

/** The people of a novel. */
export default function CollectionPage({ param: { id, name } }: PageProps<Somebody>) {
  const pod = useModel(() => new CollectionPod(id));
  const open = (character: CharacterResponse) => {
    SensorsUtil.reportEvent('Collection_Page_CardClick', { character_id: character.id, collection_id: Number(id) });
    const { nickname, avatar, bigAvatar } = character;
    // Name and pictures go along with the id, as they are already known here.
    return openLink('character', { id: character.id, name: nickname, picture: avatar, background: bigAvatar });
  };
  return (
    <Page title={name}>
      <ExposureDetector className="min-h-full" onExposed={() => SensorsUtil.reportEvent('Collection_Page_Show')}>
        <PagedView list={pod.dataList} className="gap-16 px-8 pt-8 pb-40">
          {character => (
            <Tap key={character.id} className="block w-full text-start" onClick={() => open(character)}>
              <CharacterCard character={character} />
            </Tap>
          )}
        </PagedView>
      </ExposureDetector>
    </Page>
  );
}
