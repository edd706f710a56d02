import { Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";

const FADE_MS = 500;

export interface SoapWay {
  readonly skin: string;
  readonly size: number;
  readonly anchor: readonly [x: number, y: number];
  readonly from: readonly [x: number, y: number];
  readonly to: number;
  /** How far it still goes while it fades. */
  readonly drift: number;
}

/** A soap that slides along the bar, once again each time it is started. */
export class Soap extends Image {
  caught = false;
  finished = false;
  private run: Tween<Soap> | null = null;
  private fade: Tween<Soap> | null = null;

  constructor(
    private readonly way: SoapWay,
    /** It has faded, and can be taken again. */
    private readonly rested: (soap: Soap) => void,
  ) {
    super();
    this.skin = way.skin;
    this.size(way.size, way.size);
    [this.anchorX, this.anchorY] = way.anchor;
    this.mouseEnabled = false;
  }

  start(ms: number, missed: () => void): void {
    Object.assign(this, { caught: false, finished: false, alpha: 1, visible: true });
    this.pos(...this.way.from);
    this.run = new Tween<Soap>(this)
      .to({ x: this.way.to }, ms)
      .onComplete(() => {
        this.run = null;
        if (!this.caught) missed();
        this.finished = true;
        this.fadeOut();
      })
      .start();
  }

  /** Ends it where it is; whoever has missed it doesn't hear of it. */
  stop(): void {
    this.run?.stop();
    this.fade?.stop();
    this.run = this.fade = null;
    this.visible = false;
  }

  protected override onDestroy(): void {
    this.stop();
    super.onDestroy();
  }

  private fadeOut(): void {
    const { drift } = this.way;
    this.fade = new Tween<Soap>(this)
      .to({ alpha: 0, x: this.x + drift, y: this.y + drift }, FADE_MS)
      .onComplete(() => {
        this.fade = null;
        this.visible = false;
        this.rested(this);
      })
      .start();
  }
}
