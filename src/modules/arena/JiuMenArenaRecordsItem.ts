/*
 * Draws one duel: its sentence as HTML, its time, and a picture and background chosen by its
 * result.
 */
import { timeStampToDate } from "../common/timeFormats";
import { duelText } from "./duelText";
import type { Duel } from "./messages";
import { JiuMenArenaRecordsItemUI } from "./ui/JiuMenArenaRecordsItemUI";

export class JiuMenArenaRecordsItem extends JiuMenArenaRecordsItemUI {
  protected override initialize(): void {
    super.initialize();
    // The style is the same for all duels, so it is set once and setData only replaces the HTML.
    Object.assign(this.contentTxt.style, {
      fontSize: 24,
      font: "SimHei",
      color: "#ffffff",
      wordWrap: true,
      leading: 4,
    });
  }

  override setData(duel: Duel | null): void {
    super.setData(duel);
    if (!duel) return;
    // hasWon is the player's own result, even where the other one was the challenger.
    const [, , , hasWon, , , time] = duel;
    this.contentTxt.innerHTML = duelText(duel);
    this.timeTxt.text = timeStampToDate(time);
    this.resultImg.skin = hasWon ? "common/img_qlds_sheng.png" : "common/img_qlds_bai.png";
    this.bgimg.skin = hasWon ? "common/bg_dasai_shengli.png" : "common/bg_dasai_shibai.png";
  }
}
