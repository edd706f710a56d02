/*
 * Shows the notices and sends gift codes typed in by the player. On opening it draws what the
 * model already has and asks the server for more, whose answer draws the list again through an
 * event. A code's answer starts a pause that is counted down each second, and codes entered
 * meanwhile are refused here without being sent.
 */
import { GlobalData } from "../../base/GlobalData";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AnnouncementCtrl } from "./AnnouncementCtrl";
import { AnnouncementItem } from "./AnnouncementItem";
import { AnnouncementModel } from "./AnnouncementModel";
import { AnnouncementViewUI } from "./ui/AnnouncementViewUI";

const PAUSE = 10;
const SECOND = 1000;

/** What the game's makers have to say, and the field for gift codes. */
export class AnnouncementPanel extends AnnouncementViewUI {
  /** Seconds until the next code may be sent. */
  private lock = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = AnnouncementItem;
    this.list.spaceY = 12;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ANNOUNCEMENT_UPDATE", this, this.showNotices);
    this.addAutoListener(dispatcher, "ANNOUNCEMENT_TIME", this, this.startLock);
    this.addAutoListener(this.okBtn, "click", this, this.inputEnterHandler);
    // The prompt depends on focus as well as on the text, so it is looked at again on both events.
    for (const type of ["focus", "blur"]) this.addAutoListener(this.inPutText, type, this, this.cangPrompt);
  }

  protected override removeListeners(): void {
    // The countdown stops along with the listeners, so onOpened sets the lock back to 0.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.lock = 0;
    this.inPutText.text = "";
    this.cangPrompt();
    AnnouncementCtrl.instance.GetNotice();
    this.showNotices();
  }

  private showNotices(): void {
    this.list.datas = AnnouncementModel.instance.notices;
    // Having been listed counts as read, which also puts out the red point.
    AnnouncementModel.instance.read();
  }

  private inputEnterHandler(): void {
    const code = this.inPutText.text.trim();
    // An empty field is reported before the pause, and an empty refusal means that the code may go
    // out.
    const refusal = code === "" ? "请输入激活码" : this.lock > 0 ? "请稍后再试" : "";
    if (refusal) SystemNoticeManager.instance.addNotice(refusal, true);
    else AnnouncementCtrl.instance.ExchangeCdkey(code);
  }

  private cangPrompt(): void {
    this.tipText.visible = this.inPutText.text === "" && !this.inPutText.hasFocus;
  }

  private startLock(): void {
    this.lock = PAUSE;
    // Keeps a second answer from leaving two countdowns running.
    this.clearTimer(this, this.tick);
    this.timerLoop(SECOND, this, this.tick);
  }

  private tick(): void {
    this.lock--;
    // A code is accepted again as soon as the lock is 0, after ten ticks. The eleventh takes it to
    // -1 and ends the timer.
    if (this.lock < 0) this.clearTimer(this, this.tick);
  }
}
