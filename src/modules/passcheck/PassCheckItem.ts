/*
 * Shows one level of a battle pass by putting the pass's progress into the form that fillColumn
 * also takes from month passes. Each row that is set reads PassCheckModel anew, so a redrawn list
 * shows the latest state. Taps go to PasscheckCtrl, which claims for the whole pass.
 */
import type { RowOf } from "../../../content/table";
import { bigNumToString } from "../common/numbers";
import { fillColumn } from "../pass_token/column";
import type { LevelStates } from "../pass_token/messages";
import { battlePasses } from "./battlePasses";
import { PassCheckModel } from "./PassCheckModel";
import { PasscheckCtrl } from "./PasscheckCtrl";
import { PassCheckItemUI } from "./ui/PassCheckItemUI";

const [REACHED, OPEN] = ["#2be45c", "#b8bfc9"];

/** A level of a battle pass; a tap on what waits claims everything. */
export class PassCheckItem extends PassCheckItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btnAlpha.on("click", this, () => {
      if (this.data) PasscheckCtrl.instance.getTongXingZhengRewardReq([this.data.passId]);
    });
  }

  override setData(row: RowOf<"pass_level"> | null): void {
    super.setData(row);
    if (!row) return;
    const { passId, level } = row;
    const model = PassCheckModel.instance;
    const reached = model.levelOf(passId);
    const awards = model.awardsOf(passId);
    this.goalTxt.text = battlePasses.find(({ id }) => id === passId)?.goal(level) ?? "";
    // Capped at the goal: with 37 reached, level 30 shows 30/30, while level 40 shows 37/40.
    this.progressTxt.text = `${bigNumToString(Math.min(reached, level))}/${level}`;
    this.progressTxt.color = reached >= level ? REACHED : OPEN;
    // An award is level, normal state, extra state; place picks which of the two states goes with
    // the level.
    const states = (place: 1 | 2): LevelStates => awards.map((award) => [award[0], award[place]]);
    fillColumn(this, row, [passId, reached, 0, model.isOpenEx[passId] ?? false, states(1), states(2)]);
    // What has been claimed stands back.
    this.imgBgDark.visible = this.btnAlpha.visible;
  }
}
