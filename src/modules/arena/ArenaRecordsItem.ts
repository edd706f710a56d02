/*
 * Draws one past duel: its wording, its time, the rank and whether that rank moved.
 */
import { timeStampToDate } from "../common/timeFormats";
import { duelText } from "./duelText";
import { rankText } from "./judgedViews";
import type { Duel } from "./messages";
import { ArenaRecordsItemUI } from "./ui/ArenaRecordsItemUI";

export class ArenaRecordsItem extends ArenaRecordsItemUI {
  protected override initialize(): void {
    super.initialize();
    // The style is set once, since setData replaces the markup and not the style.
    Object.assign(this.contentTxt.style, { fontSize: 24, color: "#344c6f", wordWrap: true, leading: 4 });
  }

  override setData(duel: Duel | null): void {
    super.setData(duel);
    if (!duel) return;
    const [, , , hasWon, rank, before, time] = duel;
    this.contentTxt.innerHTML = duelText(duel, true);
    this.timeTxt.text = timeStampToDate(time);
    this.rankTxt.text = rankText(rank);
    this.resultImg.skin = hasWon ? "arena/image_qxjj_s.png" : "arena/image_qxjj_f.png";
    const change = hasWon ? "arena/icon_arena_shangsheng.png" : "arena/icon_arena_xiajiang.png";
    // An unchanged rank takes precedence over the result: a win with rank 12 before and after
    // shows the level sign. Otherwise the arrow follows the result, and the two ranks are not
    // compared by size.
    this.upImg.skin = rank === before ? "arena/icon_arena_chiping.png" : change;
  }
}
