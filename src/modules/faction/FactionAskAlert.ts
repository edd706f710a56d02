/*
 * Lists those who want to join and holds the rules for joining. Opening requests the applicants
 * and draws at once from the model; events then redraw the rules or the list, and a timer keeps
 * the cool-down text current. Closing leads on to another dialog, whatever the type of closing.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { timeStampToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { FactionAskAlertUI } from "./ui/FactionAskAlertUI";

const MEMBERS = 272;
const LIMIT = 267;
const SECOND = 1000;

/** Who wants to join the player's clan, and who may ask at all. */
export class FactionAskAlert extends FactionAskAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.limitBtn.on("click", this, () => WindowManager.instance.openDialog(LIMIT));
    this.recruitBtn.on("click", this, () => FactionCtrl.instance.broadcastRecruit());
    this.examineBox.on("click", this, this.changeExamine);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FACTION_INFO", this, this.showRules);
    this.addAutoListener(dispatcher, "FACTION_JOIN_LIST", this, this.showApplicants);
    this.timerLoop(SECOND, this, this.showCoolDown);
  }

  protected override removeListeners(): void {
    // Ends the loop from addListeners, so that nothing is drawn once the dialog is gone.
    this.clearTimer(this, this.showCoolDown);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    FactionCtrl.instance.getFactionJoinList();
    this.showRules();
    this.showApplicants();
  }

  override onClosed(type?: string): void {
    super.onClosed(type);
    WindowManager.instance.openDialog(MEMBERS);
  }

  private showRules(): void {
    const { limit, examine } = FactionModel.instance;
    this.limitTxt.text = limit <= 0 ? "无限制" : `需达到${bigNumToString(limit)}战力`;
    // The tick is the reverse of the setting: with examine on, the box is empty.
    this.examineBox.selected = !examine;
    this.showCoolDown();
  }

  /** The tick follows the answer, not the tap. */
  private changeExamine(): void {
    const { examine } = FactionModel.instance;
    // Puts the box back to what the model says, whatever the tap did to it. The request carries
    // the opposite value, and the tick moves when FACTION_INFO brings it back through showRules.
    this.examineBox.selected = !examine;
    FactionCtrl.instance.setExamine([!examine]);
  }

  private showApplicants(): void {
    const { requestJoinList } = FactionModel.instance;
    // Null means that no list is there yet, which is not the same as an empty one, so the hint for
    // an empty list isn't touched.
    if (!requestJoinList) return;
    // The highest power comes first, and between equals the higher svip decides. The copy keeps
    // the model's order.
    this.list.array = [...requestJoinList].sort((a, b) => b[3] - a[3] || b[5] - a[5]);
    this.emptyBox.visible = requestJoinList.length === 0;
  }

  private showCoolDown(): void {
    const { cd } = FactionModel.instance;
    // cd is a point in time and not a span, so it is compared with the server's clock; once it has
    // passed, the text is hidden.
    this.cdTxt.visible = cd > GlobalData.serverTime;
    if (this.cdTxt.visible) this.cdTxt.text = timeStampToMMSS(cd);
  }
}
