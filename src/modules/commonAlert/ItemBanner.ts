/*
 * Lays out items on a band whose height follows the number of rows. Subclasses give the measures
 * in grid and call show with the items; show sizes list, ground and window and then places button,
 * hint and glint by them. Opening unrolls the ground and the list and plays both effects.
 */
import { CustomClip } from "../common/CustomClip";
import { TweenUtil } from "../common/TweenUtil";
import type { ItemRecord } from "../player/messages";
import { ItemBannerUI } from "./ui/ItemBannerUI";

const COLUMNS = 5;
const SLOT = 100;
const AROUND_ROWS = 376;
const HINT_ABOVE_EDGE = 60;
const GLINT_ABOVE_EDGE = 130;
const BUTTON_ROOM = 100;

/** How the items stand, and how many rows show without scrolling. */
interface Grid {
  readonly gap: readonly [across: number, down: number];
  readonly mostRows: number;
  /** The height that more rows scroll in. */
  readonly scrolled: number;
  readonly title: string;
}

/** Items on a band across the screen, which is as high as they need. */
export abstract class ItemBanner extends ItemBannerUI {
  /**
   * Subclasses set this as a field, which happens after this class's constructor. So initialize,
   * which reads it, must not run before construction has ended.
   */
  protected abstract readonly grid: Grid;
  private readonly burst = CustomClip.createClip("commonGet1", this, false, false);
  private readonly glint = CustomClip.createClip("commonReward", this, false, false);

  protected override initialize(): void {
    super.initialize();
    const { gap, title } = this.grid;
    [this.list.spaceX, this.list.spaceY] = gap;
    this.imgTitle.skin = title;
    this.burst.pos(0, 40).mouseEnabled = false;
    this.glint.mouseEnabled = false;
  }

  protected show(items: readonly ItemRecord[]): void {
    const { gap, mostRows, scrolled } = this.grid;
    const rows = Math.ceil(items.length / COLUMNS);
    // Height of a row with the gap below it: 125 for a gap of 25.
    const step = SLOT + gap[1];
    this.list.repeatX = Math.min(COLUMNS, items.length);
    // With 2 rows at most and a step of 125, seven items get 250; eleven need a third row and
    // scroll in 290.
    this.list.height = rows > mostRows ? scrolled : rows * step;
    this.list.array = items;
    this.list.scrollTo(0);
    this.listCon.height = this.list.height;
    const rowsEnd = this.listCon.y + this.list.height;
    this.goBtn.y = rowsEnd + 14;
    // Rows past the most add nothing. Two rows of 125 with the button give 376 + 250 + 100 = 726.
    this.height = this.imgBg.height = AROUND_ROWS + Math.min(rows, mostRows) * step + this.footRoom;
    // Measured from the lower edge, so the height has to be set first.
    this.txtTip.y = this.height - HINT_ABOVE_EDGE;
    this.glint.y = this.height - GLINT_ABOVE_EDGE;
  }

  /** What stands between the items and the hint. */
  protected get footRoom(): number {
    // Read while show runs, so a subclass decides on the button before calling it, or overrides
    // this.
    return this.goBtn.visible ? BUTTON_ROOM : 0;
  }

  override onOpened(): void {
    super.onOpened();
    TweenUtil.PlayPanelExpand(this.imgBg);
    TweenUtil.PlayPanelExpand(this.listCon);
    this.burst.play(0);
    this.glint.play(0);
  }
}
