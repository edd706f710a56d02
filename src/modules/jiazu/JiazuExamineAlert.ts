/*
 * Shows the pending applications of the player's guild and passes the leader's decisions on to
 * JiazuCtrl. The dialog holds no data of its own: show reads JiazuModel afresh on opening and on
 * both dispatcher events, while setApproval and ignoreAll send requests and leave the redrawing to
 * those events.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { JiazuExamineAlertUI } from "./ui/JiazuExamineAlertUI";

const SETTINGS = 2435;

/** Who wants to join: the leader decides. */
export class JiazuExamineAlert extends JiazuExamineAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.btn_close.on("click", this, () => this.close());
    this.btn_shezhi.on("click", this, () => WindowManager.instance.openDialog(SETTINGS));
    this.btn_hulueall.on("click", this, this.ignoreAll);
    this.cb_set.on("click", this, this.setApproval);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_SHENPI_RES", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_HURT_RES", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const { selfFamilyApplys, setFightValue, setAutoApplyValue } = JiazuModel.instance;
    this.lb_pingfen.text = `战力达到${bigNumToString(setFightValue)}`;
    this.cb_set.selected = setAutoApplyValue !== 0;
    this.list_content.array = selfFamilyApplys;
    this.box_nojiazu.visible = selfFamilyApplys.length === 0;
  }

  private setApproval(): void {
    const { setFightValue, setApplyLimitValue, sixKarma } = JiazuModel.instance;
    // The request carries four settings at once, so the three that the checkbox does not govern go
    // along as the model holds them.
    JiazuCtrl.instance.familySetReq(setFightValue, this.cb_set.selected ? 1 : 0, setApplyLimitValue, sixKarma);
  }

  private ignoreAll(): void {
    // One refusal goes out per applicant, under the id that leads the tuple; an empty list sends
    // nothing.
    for (const [id] of JiazuModel.instance.selfFamilyApplys) JiazuCtrl.instance.familyAcceptReq(id, false);
  }
}
