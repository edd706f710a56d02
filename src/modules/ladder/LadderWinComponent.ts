import { TiantiCfg } from "../config/TiantiCfg";
import { LadderModel } from "./LadderModel";
import { largeIcon } from "./showFigure";
import { LadderWinComponentUI } from "./ui/LadderWinComponentUI";

const [SCORE_HEIGHT, WHOLE_HEIGHT] = [40, 310];

/** What a fight has changed on the ladder; part of its result. */
export class LadderWinComponent extends LadderWinComponentUI {
  show(isWin: boolean): void {
    this.updateView(isWin);
  }

  private updateView(isWin: boolean): void {
    const [grade, score, gradeBefore, scoreBefore] = LadderModel.instance.getTiantiScoreInfo;
    const gained = score - scoreBefore;
    this.txtScore.text = gained < 0 ? `${gained}` : `+${gained}`;
    this.goSeg.visible = isWin;
    this.height = isWin ? WHOLE_HEIGHT : SCORE_HEIGHT;
    if (!isWin) return;
    this.compTitle.setData("当前段位");
    const hasRisen = grade !== gradeBefore;
    this.goUpgrade.visible = hasRisen;
    this.goCurrent.visible = !hasRisen;
    const [now, before] = [grade, gradeBefore].map((id) => TiantiCfg.instance.getCfgById(id));
    for (const [image, text, row] of [
      [this.imgRight, this.txtRight, now],
      [this.imgLeft, this.txtLeft, before],
      [this.imgCurrent, this.txtCurrent, now],
    ] as const) {
      text.text = row?.name ?? "";
      image.skin = row ? largeIcon(row.icon) : "";
    }
  }
}
