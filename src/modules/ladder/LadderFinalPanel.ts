import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { LadderCtrl } from "./LadderCtrl";
import { LadderModel } from "./LadderModel";
import { showFigure } from "./showFigure";
import { LadderFinalViewUI } from "./ui/LadderFinalViewUI";

const LADDER = 203;

/** The four who stand in the final. */
export class LadderFinalPanel extends LadderFinalViewUI {
  private get groups() {
    return [this.group1, this.group2, this.group3, this.group4];
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnLadder, "click", this, () => WindowManager.instance.open(LADDER));
    this.addAutoListener(GlobalData.dispatcher, "TIANTI_RANK_TOP_UPDATE", this, this.updataView);
    for (const [i, group] of this.groups.entries()) this.addAutoListener(group, "click", this, () => this.onClick(i));
    this.updataView();
    LadderCtrl.instance.ReqTiantiRankTop();
  }

  private updataView(): void {
    const [players, zone] = LadderModel.instance.TiantiRankUserListReply ?? [[], 0];
    for (const [i, group] of this.groups.entries()) group.show([players[i] ?? null, i + 1, zone]);
    this.onClick(0);
  }

  /** A free place leaves the last figure standing. */
  private onClick(position: number): void {
    for (const [i, group] of this.groups.entries()) group.imgSelect.visible = i === position;
    const player = LadderModel.instance.TiantiRankUserListReply?.[0][position];
    if (!player) return;
    showFigure(this.figure, player[2]);
    this.txtName.text = player[2][5];
    this.imgRole.visible = false;
  }
}
