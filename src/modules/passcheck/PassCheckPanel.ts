/*
 * Shows the levels of one battle pass, with its remaining time and the buttons to claim and to
 * buy. On opening it asks the server for the pass and meanwhile draws what the model already
 * holds. The answer goes through PasscheckCtrl into the model, and PASSCHECK_EVENT_ALLSTATE then
 * makes the panel draw again. The list is scrolled at opening only, so later news don't move it to
 * another level.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { type BattlePass, battlePasses, TOMB_PASS } from "./battlePasses";
import { PassCheckModel } from "./PassCheckModel";
import { PasscheckCtrl } from "./PasscheckCtrl";
import { PassCheckPanelUI } from "./ui/PassCheckPanelUI";

const TOKEN = 902322;

/** The levels of a battle pass; each pass has a window of its own. */
export class PassCheckPanel extends PassCheckPanelUI {
  protected override initialize(): void {
    super.initialize();
    this.btnClaim.on("click", this, () => PasscheckCtrl.instance.getTongXingZhengRewardReq([this.pass.id]));
    this.btnBuy.on("click", this, () => {
      WindowManager.instance.openDialog(TOKEN, [this.pass.id, PassCheckModel.instance.levelOf(this.pass.id)]);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PASSCHECK_EVENT_ALLSTATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    const { pass } = this;
    if (pass.id === TOMB_PASS) {
      // Set before the event, so that whoever listens already finds it true.
      PassCheckModel.instance.isSeen = true;
      // The main screen's hint has been seen.
      GlobalData.dispatcher.event("PASSCHECK_EVENT_ALLSTATE");
    }
    this.titleTxt.text = pass.name;
    this.aboutTxt.text = pass.about;
    this.bannerImg.skin = `passcheck/banner_${pass.id}.jpg`;
    PasscheckCtrl.instance.getTongXingZhengReq([pass.id]);
    this.show();
    this.scrollToLevel();
  }

  private get pass(): BattlePass {
    // The window's number decides the pass; a number that no pass has falls back to the first one.
    return battlePasses.find(({ window }) => window === this.panelId) ?? (battlePasses[0] as BattlePass);
  }

  private show(): void {
    const model = PassCheckModel.instance;
    const { id, goal } = this.pass;
    const [hasToken, canClaim] = [model.isOpenEx[id] ?? false, model.canClaim(id)];
    const end = model.endOf(id);
    this.levelTxt.text = `当前：${goal(model.levelOf(id))}`;
    // endOf answers 0 as long as no end is known, and the line then stays empty.
    this.endTxt.text = end > 0 ? `本期剩余：${timeStampToDayHourMin(end)}` : "";
    this.list.array = model.rowsOf(id);
    this.btnBuy.visible = !hasToken && !DeviceInfoManager.isIOSShenhe();
    this.imgToken.visible = hasToken;
    this.btnClaim.disabled = !canClaim;
    this.claimDot.visible = canClaim;
  }

  /** What comes next, with the last one that was reached above it. */
  private scrollToLevel(): void {
    const model = PassCheckModel.instance;
    const rows = model.rowsOf(this.pass.id);
    // With levels 10, 20 and 30 and the first two claimed, the next is 30 at index 2, so the list
    // scrolls to index 1. Without rows the index is -1, which the lower bound of 0 below catches.
    const next = rows.findIndex(({ level }) => level >= model.getNearLevel(this.pass.id, 0));
    this.list.scrollTo(Math.max(0, next - 1));
  }
}
