/*
 * Shows who won a ranking that is over, for whichever ranking has put itself into endedRankings.
 * The window id decides the kind of ranking, the opening parameter the type, and both must be
 * known before onOpened draws the first tab. The dialog fills the head, the tabs and the player's
 * own rewards; the rows look up their holders themselves.
 */
import type { Button } from "../../engine/ui/Button";
import { formatItemData } from "../common/items";
import { BaseItem } from "../item/BaseItem";
import { ENDED_WINDOWS, type EndedRanking, endedRankings } from "./endedRankings";
import { SoaringRankJieZhiItem } from "./SoaringRankJieZhiItem";
import { EndedRankUI } from "./ui/EndedRankUI";

const PLACES = 10;
const [SLOT, GAP, MIDDLE] = [100, 15, 360];

/** Who has won a ranking that is over, and what the player's own place has brought. */
export class EndedRankDialog extends EndedRankUI {
  private param = 0;
  private closed: (() => void) | null = null;
  private chosen = 0;

  /**
   * One class serves several window ids; an id that isn't listed gives 0.
   */
  private get kind(): number {
    return ENDED_WINDOWS[this.dialogId] ?? 0;
  }

  private get tabs(): readonly Button[] {
    return [this.btn1, this.btn2];
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = SoaringRankJieZhiItem;
    this.list.spaceY = 4;
    this.list_reward.itemRender = BaseItem;
    this.list_reward.scrollDir = 2;
    this.list_reward.spaceX = GAP;
    for (const [i, tab] of this.tabs.entries()) tab.on("click", this, this.choose, [i]);
  }

  /** The type of the ranking, and what to do when the dialog closes. */
  protected override setOpenParam(param: readonly [type: number, closed?: () => void] | null): void {
    [this.param, this.closed] = [param?.[0] ?? 0, param?.[1] ?? null];
  }

  override onOpened(): void {
    super.onOpened();
    this.choose(0);
  }

  /**
   * Takes the callback out before closing and calls it last, so it runs at most once for an
   * opening and may itself open this dialog again without its new callback being wiped.
   */
  override onClosed(type?: string): void {
    const { closed } = this;
    this.closed = null;
    super.onClosed(type);
    closed?.();
  }

  /**
   * Without a registered ranking the choice is kept but nothing is drawn.
   */
  private choose(index: number): void {
    this.chosen = index;
    const ranking = endedRankings.get(this.kind);
    if (ranking) this.show(ranking);
  }

  private show(ranking: EndedRanking): void {
    const lists = ranking.lists(this.param);
    for (const [i, tab] of this.tabs.entries()) {
      // A single list needs no tabs; its name goes into nameTxt instead.
      tab.visible = lists.length > 1 && i < lists.length;
      tab.label = lists[i]?.[1] ?? "";
      tab.selected = i === this.chosen;
    }
    const [type = 0] = lists[this.chosen] ?? [];
    const { rank, value } = ranking.own(type);
    // Rank 0 stands for not placed and brings no rewards.
    const rewards = rank > 0 ? formatItemData(ranking.rewardsOf(type, rank)) : [];
    this.titleTxt.text = ranking.title;
    this.nameTxt.text = lists.length === 1 ? (lists[0]?.[1] ?? "") : "";
    this.myRankNumText.text = rank > 0 ? `恭喜你获得第${rank}名` : "未上榜";
    this.ownValueText.text = value;
    // No gap follows the last slot: 3 rewards take 3 * 115 - 15 = 330, and at a scale of 1 the
    // list starts at 360 - 165 = 195. The width has to be set before x.
    this.list_reward.width = rewards.length * (SLOT + GAP) - GAP;
    this.list_reward.x = MIDDLE - (this.list_reward.width * this.list_reward.scaleX) / 2;
    this.list_reward.datas = rewards;
    this.list.datas = Array.from({ length: PLACES }, (_, i) => [i + 1, this.kind, type] as const);
  }
}
