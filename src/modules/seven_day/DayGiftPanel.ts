/*
 * Shows one tile for each row of a gift's table and, below, the rewards and claim button of the
 * chosen day. The tiles are built once in initialize; after that, opening, a tile click or the
 * changes event sets the chosen day, and show redraws everything from day and states. A claim is
 * just sent: the view moves on when the subclass's data changes and the event leads back to
 * chooseNext. Tiles are matched to days by position, so the rows must run from day 1 upward
 * without gaps.
 */
import type { RowOf } from "../../../content/table";
import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { DataCfg } from "../config/DataCfg";
import type { ItemRecord } from "../player/messages";
import type { DayGift } from "./dayGifts";
import type { DayState } from "./messages";
import { SevenDayGiftItem } from "./SevenDayGiftItem";
import { DayGiftPanelUI } from "./ui/DayGiftPanelUI";
import { HEIGHT, WIDTH } from "./ui/SevenGiftItemUI";

const [IN_ROW, GAP, SCREEN] = [4, 4, 720];
/** What the last tile takes on each side beyond its place. */
const OVERHANG = 73;
const CLAIMED = 1;
/** The first line of tiles begins so far below the edge. */
const ABOVE = 26;

/** A gift for each day on which the player comes. */
export abstract class DayGiftPanel extends DayGiftPanelUI {
  /**
   * Read in initialize, which must therefore run after construction: a subclass field has no value
   * until the base constructor has returned.
   */
  protected abstract readonly gift: DayGift;
  /** As the tiles know it. */
  protected abstract readonly type: number;
  protected abstract readonly changes: GameEvent;
  private readonly tiles: SevenDayGiftItem[] = [];
  private chosen = 0;

  protected abstract get day(): number;
  /**
   * May be empty: chooseNext then takes the last day and every tile is given state 0.
   */
  protected abstract get states(): readonly DayState[];
  protected abstract claim(day: number): void;

  protected override initialize(): void {
    super.initialize();
    const { title, about, kind } = this.gift;
    this.titleTxt.text = title;
    this.aboutTxt.text = about;
    this.bannerImg.skin = `shangyehua/banner_daygift_${kind}.jpg`;
    for (const [i, row] of this.rows.entries()) this.addTile(row, i);
    this.getBtn.on("click", this, () => this.claim(this.chosen));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, this.changes, this, this.chooseNext);
  }

  /**
   * The close button is left out when the panel is one of the bottom tabs.
   */
  override onOpened(): void {
    super.onOpened();
    this.closeBtn.visible = !BottomTabConfig.instance.getTabInfoByPanelId(this.panelId);
    this.chooseNext();
  }

  /**
   * Takes the first unclaimed day in the order of the list, even one not yet reached: 1 and 2
   * claimed and 3 open gives 3. With nothing left it takes the last day.
   */
  private chooseNext(): void {
    const [next = this.gift.lastDay] = this.states.find(([, state]) => state !== CLAIMED) ?? [];
    this.choose(next);
    const tile = this.tiles[next - 1];
    if (tile) this.tileBox.scrollTo(0, tile.y - ABOVE);
  }

  private get rows(): readonly RowOf<"day_gift">[] {
    return DataCfg.rows("day_gift").filter(({ kind }) => kind === this.gift.kind);
  }

  /** Four in a row; the last tile takes the room of two. */
  private addTile(row: RowOf<"day_gift">, i: number): void {
    const isLast = i === this.rows.length - 1;
    const [line, place] = [Math.floor(i / IN_ROW), i % IN_ROW];
    const inLine = Math.min(IN_ROW, this.rows.length - line * IN_ROW);
    const isLastLine = (line + 1) * IN_ROW >= this.rows.length;
    const width = inLine * (WIDTH + GAP) + (isLastLine ? 2 * OVERHANG : 0);
    const tile = SevenDayGiftItem.create();
    // Must come before cfg, whose setter uses the type to tell which day gets the large tile.
    tile.type = this.type;
    tile.cfg = row;
    tile.pos((SCREEN - width) / 2 + place * (WIDTH + GAP) + (isLast ? OVERHANG : 0), ABOVE + line * (HEIGHT + GAP));
    tile.frameImg.on("click", this, () => this.choose(row.day));
    this.tiles.push(tile);
    this.tileBox.addChild(tile);
  }

  private choose(day: number): void {
    this.chosen = day;
    this.show();
  }

  private show(): void {
    const { states, day } = this;
    this.dayTxt.text = `已登录${Math.min(day, this.gift.lastDay)}天`;
    for (const [i, tile] of this.tiles.entries()) {
      const at = i + 1;
      tile.data = states.find(([of]) => of === at) ?? [at, 0];
      tile.selected = at === this.chosen;
    }
    const row = this.rows.find((one) => one.day === this.chosen);
    const isClaimed = states.some(([of, state]) => of === this.chosen && state === CLAIMED);
    const isReached = day >= this.chosen;
    this.chosenTxt.text = `第${this.chosen}天奖励`;
    this.rewardList.array = (row?.reward ?? []).map(([id, count]): ItemRecord => [id, count, 0, null]);
    this.getBtn.visible = !isClaimed;
    this.getBtn.disabled = !isReached;
    this.getBtn.label = isReached ? "领取" : "未到时间";
    // The dot is a child of the button, so it vanishes with it on a claimed day.
    this.dotImg.visible = isReached;
    this.gotImg.visible = isClaimed;
  }
}
