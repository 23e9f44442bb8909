/** So many at a time, so that the lines stay free for what the reader says. */
const LINES = 2;
/** Browsers let go of what nobody holds. */
const HELD = 16;

/** Fetches pictures before they are needed, the soonest first. The service paints them meanwhile. */
export class PicturesAhead {
  private wanted: readonly string[] = [];
  private readonly known = new Set<string>();
  private held: HTMLImageElement[] = [];
  private running = 0;

  want(pictures: readonly string[]) {
    this.wanted = pictures;
    this.goOn();
  }

  private goOn() {
    const next = this.wanted.find(picture => !this.known.has(picture));
    if (!next || this.running >= LINES) return;
    this.known.add(next);
    this.running++;
    void this.fetch(next).finally(() => {
      this.running--;
      this.goOn();
    });
    this.goOn();
  }

  private async fetch(picture: string) {
    const image = new Image();
    image.src = picture;
    this.held = [...this.held, image].slice(-HELD);
    // One that doesn't come is asked for again when it is shown.
    await image.decode().catch(() => {});
  }
}
