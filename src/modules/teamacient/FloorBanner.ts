import { GlobalData } from "../../base/GlobalData";
import { msToMMSS } from "../common/timeFormats";
import { FloorBannerUI } from "./ui/FloorBannerUI";

const [MAIN_UI, TOP, SECOND] = [3, 256, 1000];
const [BEFORE, BEHIND] = [60, 12];

/** Where a team is that fights its way up, or from wave to wave. */
export interface Floor {
  readonly level: number;
  /** When its time is up, on the server's clock. */
  readonly end: number;
  /** Whoever is done by then comes further than to the next one. */
  readonly skip: readonly [until: number, level: number] | undefined;
  readonly isLast: boolean;
}

/** How long a floor may still take, and how far the team jumps if it is fast. */
export abstract class FloorBanner extends FloorBannerUI {
  /** Null between two floors. */
  protected abstract get floor(): Floor | null;

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.top = TOP;
    this.layer = MAIN_UI;
    this.closeByOthers = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.levelClip, "resize", this, this.placeGlyphs);
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.tick();
    this.placeGlyphs();
  }

  protected tick(): void {
    const { floor } = this;
    const now = GlobalData.serverTime;
    if (floor && this.levelClip.value !== `${floor.level}`) this.levelClip.value = `${floor.level}`;
    if (floor) this.countDown.text = msToMMSS(Math.max(0, floor.end - now));
    const skip = floor?.skip && floor.skip[0] > now ? floor.skip : null;
    this.tipBox.visible = skip !== null;
    this.maxTipTxt.visible = floor?.isLast ?? false;
    if (!skip) return;
    this.noticeTimeShow.text = `${Math.ceil((skip[0] - now) / SECOND)}`;
    this.noticeLevelShow.text = `${skip[1]}`;
    this.layout.refresh();
  }

  private placeGlyphs(): void {
    const { levelClip } = this;
    const half = Math.floor(levelClip.displayWidth / 2);
    this.levelImg1.x = levelClip.x - half - BEFORE;
    this.levelImg2.x = levelClip.x + half + BEHIND;
  }
}
