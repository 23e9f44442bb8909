/*
 * Shows a picked file under a frame of fixed proportions and answers with the part lying in that
 * frame. The file becomes an object URL for the image, whose natural size, once loaded, sets a box
 * that covers the frame. From then on `cutGestures` moves and zooms it through its transform,
 * outside React's state. Confirming measures both boxes as they stand on screen and draws that
 * part at the picture's own resolution.
 */
import { useEffect, useRef, useState } from 'react';
import { type Close, nav } from '#/nav';
import { Button } from '../buttons/Button';
import { Over } from '../dialogs/Over';
import { cutGestures } from './cutGestures';
import { S } from './texts';
import './image-preview.css';
import './picture-cutter.css';

interface PictureCutterProps {
  picture: File;
  proportions: number;
  /**
   * Gets the cut file, or `picture` itself, uncut, when the image fails to load.
   */
  close: Close<File>;
}

/** The picture moves below a frame, until what is wanted lies in it. */
export function PictureCutter({ picture, proportions, close }: PictureCutterProps) {
  const [address, setAddress] = useState<string>();
  // Until the image has loaded, its box has the frame's shape. Afterwards a 3:2 picture in a
  // square frame becomes 150% wide and exactly as high as the frame.
  const [ratio, setRatio] = useState(proportions);
  const stage = useRef<HTMLDivElement>(null);
  const frame = useRef<HTMLDivElement>(null);
  const image = useRef<HTMLImageElement>(null);

  useEffect(() => {
    const made = URL.createObjectURL(picture);
    setAddress(made);
    return () => URL.revokeObjectURL(made);
  }, [picture]);
  useEffect(() => cutGestures(stage.current!, frame.current!, image.current!), []);

  return (
    <Over dim={1} fixed label={S.CutPicture} className="preview text-white">
      <div ref={stage} tabIndex={-1} className="cutter">
        <div ref={frame} className="cutter-frame" style={{ '--ratio': proportions }}>
          <img
            ref={image}
            src={address}
            alt=""
            draggable={false}
            style={{ aspectRatio: ratio, width: `${Math.max(1, ratio / proportions) * 100}%` }}
            onLoad={({ currentTarget: { naturalWidth, naturalHeight } }) => setRatio(naturalWidth / naturalHeight)}
            // What can't be shown can't be cut; whoever asked for it says so.
            onError={() => close(picture)}
          />
        </div>
      </div>
      <p className="safe-top absolute inset-x-0 top-20 text-center text-14 text-white/70">{S.CutPicture}</p>
      <div data-theme="dark" className="safe-bottom absolute inset-x-24 bottom-24 flex gap-20">
        <Button kind="quiet" className="flex-1" onClick={() => nav.back()}>
          {S.melvoCancel}
        </Button>
        <Button className="flex-1" onClick={async () => close(await cut(picture.type, image.current!, frame.current!))}>
          {S.melvoConfirm}
        </Button>
      </div>
    </Over>
  );
}

/** More than any screen shows of it. */
const WIDEST = 2000;

/** What lies in the frame, as a picture of its own. */
async function cut(kind: string, image: HTMLImageElement, frame: HTMLElement) {
  const [whole, part] = [image, frame].map(element => element.getBoundingClientRect());
  // The measured box already includes the zoom: 3000 pixels shown 450 wide give 6.67 pixels to
  // each one on screen, and at double zoom 3.33.
  const scale = image.naturalWidth / whole.width;
  const width = Math.min(WIDEST, Math.round(part.width * scale));
  // The height follows from the capped width, so the cap shrinks the result without changing its
  // shape.
  const canvas = new OffscreenCanvas(width, Math.round((width * part.height) / part.width));
  const [x, y, w, h] = [part.x - whole.x, part.y - whole.y, part.width, part.height].map(length => length * scale);
  canvas.getContext('2d')!.drawImage(image, x, y, w, h, 0, 0, canvas.width, canvas.height);
  // Only these may be seen through.
  const type = kind === 'image/png' ? kind : 'image/jpeg';
  return new File([await canvas.convertToBlob({ type, quality: 0.95 })], `picture.${type.slice(6)}`, { type });
}
