/*
 * Lists the mails that EmailModel holds and redraws them on each EMAIL_UPDATE. The buttons call
 * EmailCtrl directly; whatever that changes in the model comes back here through the event.
 */
import { GlobalData } from "../../base/GlobalData";
import { EmailCtrl } from "./EmailCtrl";
import { EmailModel, hasGifts } from "./EmailModel";
import { EmailViewUI } from "./ui/EmailViewUI";

/** The mail box, the newest mail first. */
export class EmailPanel extends EmailViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "EMAIL_UPDATE", this, this.show);
    this.addAutoListener(this.deleteBtn, "click", EmailCtrl.instance, EmailCtrl.instance.oneKeyDelete);
    this.addAutoListener(this.getBtn, "click", EmailCtrl.instance, EmailCtrl.instance.getAwardAll);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
    this.itemPanel.scrollTo(0);
  }

  /**
   * Also the listener for updates, which is why the scroll to the top stays in onOpened.
   */
  private show(): void {
    const { mails } = EmailModel.instance;
    this.itemPanel.array = mails;
    this.emptyBox.visible = mails.length === 0;
    this.deleteBtn.disabled = mails.length === 0;
    // Stays disabled while no listed mail has untaken gifts, even if there are mails to delete.
    this.getBtn.disabled = !mails.some(hasGifts);
  }
}
