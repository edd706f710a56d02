/*
 * Shows one mail at a time and holds just its uuid; the mail itself is looked up in EmailModel on
 * each access, because the model puts a new tuple in place of the old one when a state changes.
 * Opening the panel and going on to the next mail both run read, which draws everything and then
 * hands the uuid to EmailCtrl. EMAIL_SINGLE_UPDATE redraws just the gifts and buttons, so the text
 * is not written again.
 */
import { GlobalData } from "../../base/GlobalData";
import { checkNeedSmeltTip } from "../bag/BagUtil";
import { getItemTypeById } from "../common/itemIds";
import { DAY, timeStampToDate } from "../common/timeFormats";
import { signFacts } from "../sign/facts";
import { EmailCtrl } from "./EmailCtrl";
import { EmailModel, textOf } from "./EmailModel";
import { type Mail, TAKEN } from "./messages";
import { EmailDetailUI } from "./ui/EmailDetailUI";

const EQUIPMENT = 5;
const LETTERS_MS = 1000;
const [ALONE, ABOVE_GIFTS] = [530, 273];
const TITLE_SIDES = 30;

/** One mail with its text and what lies in it. */
export class EmailDetailPanel extends EmailDetailUI {
  private uuid = "";

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.emailTxt.style, { fontSize: 24, leading: 10, color: "#ffffff" });
    this.getBtn.on("click", this, this.getHandler);
    this.nextBtn.on("click", this, this.showNext);
  }

  /**
   * An empty or null uuid leaves the mail chosen before in place.
   */
  protected override setOpenParam(uuid: string | null): void {
    if (uuid) this.uuid = uuid;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "EMAIL_SINGLE_UPDATE", this, this.updateGifts);
  }

  override onOpened(): void {
    super.onOpened();
    this.read();
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.writeOn);
    super.removeListeners();
  }

  private get mail(): Mail | null {
    return EmailModel.instance.getMail(this.uuid);
  }

  private read(): void {
    const { mail } = this;
    if (!mail) {
      this.close();
      return;
    }
    this.emailInfoUpdate(mail);
    EmailCtrl.instance.readEmail(this.uuid);
  }

  private emailInfoUpdate(mail: Mail): void {
    const [, title, text, , sentAt] = mail;
    // A letter may still be coming when the next mail is drawn; its timer and characters have to
    // go first, or they would mix with the new text.
    this.clearTimer(this, this.writeOn);
    this.texBox.clear();
    const comesByLetters = title === signFacts.title() && title !== "";
    this.emailTxt.innerHTML = comesByLetters ? "" : textOf(mail);
    this.emailTxt.height = this.emailTxt.contextHeight;
    if (comesByLetters) this.freshTex(text);
    this.textPanel.scrollTo(0, 0);
    this.mailtitle.text = title;
    this.titleBg.width = this.mailtitle.textWidth + TITLE_SIDES;
    // Whole days count: 30 hours give floor(1.25) = 1 and "1天前", while 23 hours give 0 and show
    // the date instead.
    const days = Math.floor((GlobalData.serverTime - sentAt) / DAY);
    this.emailTime.text = days >= 1 ? `${days}天前` : timeStampToDate(sentAt);
    this.itemPanel.array = mail[6];
    this.itemPanel.scrollTo(0);
    this.updateGifts();
  }

  private freshTex(text: string): void {
    this.texBox.write(text);
    this.timerLoop(LETTERS_MS, this, this.writeOn);
  }

  private writeOn(): void {
    // Each call uncovers ten characters, the first ten after one LETTERS_MS. With 25 characters
    // the calls reach 10, 20 and 30; the third answers false and ends the loop.
    if (!this.texBox.reveal()) this.clearTimer(this, this.writeOn);
  }

  /** Only this changes while a mail is read. */
  private updateGifts(): void {
    const { mail } = this;
    if (!mail) return;
    const [, , , , , state, items] = mail;
    const hasItems = items.length > 0;
    const hasNext = EmailModel.instance.nextOf(this.uuid) !== null;
    this.textPanel.height = hasItems ? ABOVE_GIFTS : ALONE;
    this.itemPanel.visible = this.rewardTitle.visible = hasItems;
    // The three share one spot in the layout, so the conditions let at most one show: untaken
    // gifts come first, then the way to the next mail, then the mark for taken gifts.
    this.getBtn.visible = hasItems && state !== TAKEN;
    this.nextBtn.visible = hasNext && !this.getBtn.visible;
    this.hasGet.visible = hasItems && state === TAKEN && !hasNext;
  }

  private getHandler(): void {
    const gifts = this.mail?.[6] ?? [];
    // The bag is checked just when a piece of equipment is among the gifts; a true answer stops
    // the request.
    if (gifts.some(([id]) => getItemTypeById(id) === EQUIPMENT) && checkNeedSmeltTip()) return;
    EmailCtrl.instance.getAward(this.uuid);
  }

  private showNext(): void {
    // Without a next mail the uuid stays and the same mail is read again. A mail that has left the
    // list is found at -1, so the mail at 0, the newest, follows.
    this.uuid = EmailModel.instance.nextOf(this.uuid)?.[0] ?? this.uuid;
    this.read();
  }
}
