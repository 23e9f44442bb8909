/*
 * Shows what is to be shared and offers to save, copy or pass it on. The picture is fetched once,
 * before the sheet opens, and the same promise serves the preview and the buttons. A way that
 * succeeds closes the sheet with its answer; one that fails leaves it open for another.
 */
import { Copy, Download, Ellipsis, type LucideIcon } from 'lucide-react';
import { type ReactNode, Suspense, use } from 'react';
import { clipboardCopy, openSheet, Shimmer, Tap, toast } from '#/kit';
import { saveToGallery } from '#/media';
import type { Close } from '#/nav';
import type { Shared } from './share';
import { shareBySystem } from './shareBySystem';
import { S } from './texts';

/** What is shared, and the ways there are. */
export async function showShareSheet(what: Shared): Promise<boolean> {
  const picture = what.picture ? fileOf(what.picture) : undefined;
  // Stays undefined without a picture; then the sheet gets no children to show and falls back to
  // the words.
  const address = picture?.then(file => file && URL.createObjectURL(file));
  const shared = await openSheet<boolean>(
    close => (
      <ShareSheet what={what} picture={picture} close={close}>
        {address && (
          <Suspense fallback={<Shimmer className="mx-auto h-360 w-240 rounded-16" />}>
            <Preview address={address} />
          </Suspense>
        )}
      </ShareSheet>
    ),
    { title: S.Share },
  );
  // Frees the picture's memory, but not before the sheet is closed, as the preview draws from this
  // address. A fetch still under way is waited for.
  void address?.then(made => made && URL.revokeObjectURL(made));
  return !!shared;
}

type Fetched = Promise<File | undefined>;

/** Fetched before anybody chooses: phones share only right after a tap. */
async function fileOf(picture: Blob | string): Fetched {
  // Answers undefined for every failure instead of throwing, so the preview and the buttons need
  // no catch. An error page sent in place of the picture is stopped by its type, such as
  // text/html.
  try {
    const blob = typeof picture === 'string' ? await (await fetch(picture)).blob() : picture;
    if (!blob.type.startsWith('image/')) return;
    // The ending comes from the type: "image/png" gives "png", "image/svg+xml" gives "svg".
    return new File([blob], `melvo-${Date.now()}.${blob.type.replace(/^image\/(\w+).*/, '$1')}`, { type: blob.type });
  } catch {
    return undefined;
  }
}

/**
 * Asks with a tiny file, because a phone may share links and still refuse files.
 */
const canSharePictures = () => !!navigator.canShare?.({ files: [new File([''], 'a.png', { type: 'image/png' })] });

interface ShareSheetProps {
  what: Shared;
  picture?: Fetched;
  close: Close<boolean>;
  /** The picture as it will be shared. */
  children: ReactNode;
}

function ShareSheet({ what, picture, close, children }: ShareSheetProps) {
  const { text, link } = what;
  const words = [text, link].filter(Boolean).join('\n');
  // Saving closes with false: the picture is kept, but not shared, so share() claims no coins for
  // it. Copying counts as shared.
  const save = async () => {
    const file = await picture;
    const saved = !!file && (await saveToGallery(file, file.name));
    toast(saved ? S.saveSuccess : S.DownloadFailedBox);
    if (saved) close(false);
  };
  const copy = async () => {
    await clipboardCopy(words);
    close(true);
  };
  const more = async () => {
    const file = await picture;
    if (!file) return toast(S.ShareFailed);
    // Whoever closes the phone's sheet comes back to this one, still open.
    if (await shareBySystem(what, file)) close(true);
  };
  return (
    <div className="px-16 pb-16">
      {children ?? (
        <div className="rounded-12 bg-fill p-14">
          <p className="selectable line-clamp-5 whitespace-pre-line text-14 text-ink-soft leading-20 wrap-anywhere">
            {words}
          </p>
        </div>
      )}
      <div className="mt-20 flex justify-center gap-20">
        {picture && <Way Sign={Download} name={S.melvoDownload} onTap={save} />}
        {words && <Way Sign={Copy} name={S.copy} onTap={copy} />}
        {picture && canSharePictures() && <Way Sign={Ellipsis} name={S.melvoMore} onTap={more} />}
      </div>
    </div>
  );
}

function Preview({ address }: { address: Promise<string | undefined> }) {
  // Suspends until the address is there. The promise must be made outside of rendering, as
  // showShareSheet does: a new one at each render would suspend again and again.
  const picture = use(address);
  return picture ? (
    <img src={picture} alt="" className="mx-auto h-360 max-w-full rounded-16 object-contain" />
  ) : (
    <p className="py-80 text-center text-14 text-ink-soft">{S.NetworkConnectionFailure}</p>
  );
}

const Way = ({ Sign, name, onTap }: { Sign: LucideIcon; name: string; onTap: () => unknown }) => (
  <Tap className="flex w-80 flex-col items-center gap-6 text-12 text-ink-soft" onClick={onTap}>
    <span className="grid size-52 place-items-center rounded-26 bg-fill text-ink">
      <Sign className="size-24" strokeWidth={1.8} />
    </span>
    <span className="w-full truncate text-center">{name}</span>
  </Tap>
);
