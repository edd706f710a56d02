import { Animation } from "../../base/animation/Animation";
import { isFlipDir } from "../../base/animation/directions";
import { AvatarConst, PartType, RIDE, STAND } from "./AvatarConst";
import { AvatarUIResManager } from "./AvatarUIResManager";

type PartDone = (partType: number) => void;

const RIDE_MOTO = 2001;
const RIDE_HORSE = 2002;
const RUN = 1;

/** One part of a model: the frames of its action in its direction. */
export class Avatar2D extends Animation {
  /** Pixels a second: feet that run must not slide. */
  speed = 0;
  /** Directions in which the part has no pictures. */
  noResDirs: readonly number[] = [];
  /** Windows count who shows an atlas, and don't let the player wait for the world behind them. */
  isInWindow = false;
  private counted = "";
  private folder = "";
  private shownFolder = "";
  private wantedUrl = "";
  private shownUrl = "";
  private _action = STAND;
  private _dir = AvatarConst.UIAvatar_Dir;
  private _progress = Number.NaN;
  private done: PartDone | null = null;
  private isFlipped = false;
  private _zoom = 1;
  private _isMoto = false;

  constructor(readonly partType: number) {
    super();
    this.autoPlay = true;
  }

  /** Shows the model of a folder; null shows nothing. The callback runs whenever frames have come. */
  setFolderURL(url: string | null, onComplete: PartDone | null = null): void {
    this.done = onComplete;
    if (url === this.folder) {
      if (url && this.count > 0) onComplete?.(this.partType);
      return;
    }
    this.folder = url ?? "";
    // Beside the new name the old model would be taken for the new one.
    if (this.isInWindow) this.clear();
    this.refresh();
  }

  /** How large the part is shown, on whichever side it looks. */
  set zoom(value: number) {
    this._zoom = value;
    this.scale(this.isFlipped ? -value : value, value);
  }

  get action(): number {
    return this._action;
  }

  /** Riders sit otherwise on what has wheels. */
  set isMoto(value: boolean) {
    if (this._isMoto === value) return;
    this._isMoto = value;
    if (this._action === RIDE) this.refresh();
  }

  set action(value: number) {
    this._progress = Number.NaN;
    this.isManual = false;
    if (this._action === value && this.isPlaying) return;
    this._action = value;
    this.refresh();
    if (this.count > 0 && !this.isPlaying) this.play(0, true);
  }

  get dir(): number {
    return this._dir;
  }

  set dir(value: number) {
    if (this._dir === value) return;
    this._dir = value;
    this.refresh();
  }

  /** ms of one run of the action; 0 until its frames are there. */
  get duration(): number {
    return this.shownFolder === this.folder ? this.count * this.interval : 0;
  }

  /** Sets the frame of a one-shot action. */
  set progress(value: number) {
    if (Number.isNaN(this._progress)) this.stop();
    this.isManual = true;
    this._progress = value;
    this.index = Math.min(this.count - 1, Math.floor(value * this.count));
  }

  isMount(): boolean {
    return this.partType === PartType.mount_front || this.partType === PartType.mount_back;
  }

  /** Where a rider sits, up from the ground; null until the frames are there. */
  get offsetPt(): { readonly x: number; readonly y: number } | null {
    if (!this.info) return null;
    const [x, y] = this.info.seat ?? [0, 0];
    return { x, y };
  }

  /** The size of the shown frame. */
  get meshWidth(): number {
    return this.info?.frames[this.index]?.width ?? 0;
  }

  get meshHeight(): number {
    return this.info?.frames[this.index]?.height ?? 0;
  }

  protected override framesArrived(): void {
    this.shownFolder = this.folder;
    this.shownUrl = this.wantedUrl;
    const { index, isPlaying } = this;
    super.framesArrived();
    const { stride, frames } = this.info ?? { frames: [] };
    if (stride && this.speed > 0) this.interval = (stride / this.speed / frames.length) * 1000;
    this.flip();
    if (!Number.isNaN(this._progress)) this.progress = this._progress;
    else if (isPlaying && index < this.count) this.index = index;
    this.done?.(this.partType);
  }

  private refresh(): void {
    const file = this.noResDirs.includes(this._dir) ? "" : AvatarConst.getFileName(this.fileAction, this._dir);
    if (!this.folder || !file) {
      this.wantedUrl = this.shownUrl = "";
      this.hold("");
      this.clear();
      return;
    }
    this.wantedUrl = this.folder + file;
    this.hold(this.wantedUrl);
    this.loadAtlas(this.wantedUrl, this.isInWindow);
    // The west side has the pictures of the east side: only the mirror turns.
    if (this.shownUrl === this.wantedUrl) this.flip();
  }

  private hold(url: string): void {
    if (!this.isInWindow || url === this.counted) return;
    AvatarUIResManager.addRefByURL(url);
    AvatarUIResManager.destroyOnceByURL(this.counted);
    this.counted = url;
  }

  protected override onDestroy(): void {
    this.hold("");
    super.onDestroy();
  }

  /** Riders sit as their mount wants it; mounts run. */
  private get fileAction(): number {
    if (this._action !== RIDE) return this._action;
    if (this.isMount()) return RUN;
    return this._isMoto ? RIDE_MOTO : RIDE_HORSE;
  }

  private flip(): void {
    const flipped = isFlipDir(this._dir);
    if (flipped === this.isFlipped) return;
    this.isFlipped = flipped;
    this.scaleX = flipped ? -this._zoom : this._zoom;
  }
}
