/*
 * Holds a draft of the team's target while the dialog is open. Opening copies the model's present
 * target into it, taps change the draft and rebuild the tree from it, and only confirming passes
 * it on. Closing in another way sends nothing from here.
 */
import type { RowOf } from "../../../content/table";
import { BornModel } from "../born/BornModel";
import { DataCfg } from "../config/DataCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { MAIN, type TargetLine, targetLines } from "./targetLines";
import { TeamTargetAlertUI } from "./ui/TeamTargetAlertUI";

/** What the team, or the player who looks for one, is for. */
export class TeamTargetAlert extends TeamTargetAlertUI {
  /**
   * The sceneID of the unfolded copy; 0 when a tap has folded it again.
   */
  private opened = 0;
  private chosen: RowOf<"team_target"> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.listDiff.selectEnable = true;
    this.listDiff.selectHandler = (index) => this.tap(index);
    this.btnSure.on("click", this, this.confirm);
  }

  override onOpened(): void {
    super.onOpened();
    const { clientTargetSceneID, clientTargetLevel, clientTargetName } = TeamBattleModel.Instance;
    this.txtTarget.text = clientTargetName;
    this.opened = clientTargetSceneID;
    // targetLines compares rows by identity, so a mere copy of the row would leave its line
    // unmarked.
    this.chosen = DataCfg.getCfgByKeys("team_target", clientTargetSceneID, clientTargetLevel);
    this.update();
  }

  private update(): void {
    this.listDiff.array = targetLines(this.opened, this.chosen);
    this.listDiff.selectedIndex = -1;
  }

  private tap(index: number): void {
    const line = this.listDiff.array[index] as TargetLine | undefined;
    const [first] = line?.group ?? [];
    // An index without a line behind it, such as -1, ends here.
    if (!line || !first) return;
    if (first.rebirth > BornModel.instance.lv) {
      SystemNoticeManager.instance.addNotice("转生等级不足", true);
      return;
    }
    // Tapping a copy with titled levels only folds or unfolds it; tapping a level only chooses. A
    // copy whose first row has no title does both at once.
    if (line.kind === MAIN) this.opened = line.isOpen ? 0 : first.sceneID;
    if (line.kind !== MAIN || first.title === "") this.chosen = first;
    this.update();
  }

  /** Who has no team yet only looks for another kind. */
  private confirm(): void {
    const { Instance: model } = TeamBattleModel;
    this.close();
    if (!this.chosen) return;
    const { sceneID, level } = this.chosen;
    // With a room the controller sends a request; without one the choice goes straight into the
    // model.
    if (model.isHaveRoom) TeamBattleCtrl.instance.ReqChangeMapId(sceneID, level);
    else model.changeTarget(sceneID, level);
  }
}
