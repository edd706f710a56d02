/*
 * Draws one row of the mail list and opens the detail dialog with the mail's uuid on a tap. The
 * list reuses rows for other mails, so setData sets each picture, colour and visibility anew.
 * Preview slots are made on first need, kept in slots and hidden when the current mail has fewer
 * items.
 */
import { GlobalData } from "../../base/GlobalData";
import { DAY } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { endOf, hasGifts } from "./EmailModel";
import { type Mail, TAKEN, UNREAD } from "./messages";
import { EmailItemUI } from "./ui/EmailItemUI";

const DETAILS = 901717;
const HOUR = DAY / 24;
const SHOWN = 3;
const SLOT = 0.56;
const STEP = 64;

/** A mail in the list: whether it has been read, what lies in it, and when it runs out. */
export class EmailItem extends EmailItemUI {
  private readonly slots: BaseItem[] = [];

  override setData(mail: Mail | null): void {
    super.setData(mail);
    if (!mail) return;
    const [, title, , , , state, items] = mail;
    this.iconImg.skin = state === UNREAD ? "email/icon_youjian_weidu.png" : "email/icon_youjian_yidu.png";
    this.nameTxt.text = title;
    this.nameTxt.color = state === UNREAD ? "#ffd592" : "#b8bfc9";
    this.timeTxt.text = endText(endOf(mail) - GlobalData.serverTime);
    this.RpImg.visible = state === UNREAD || hasGifts(mail);
    this.stateImg.visible = state === TAKEN && items.length > 0;
    // Taken gifts get no preview, as the mark for them lies over the same place.
    const shown = state === TAKEN ? [] : items.slice(0, SHOWN);
    for (const [i, item] of shown.entries()) this.slotAt(i).data = item;
    // Runs over all slots ever made, not just the shown ones, so items of an earlier mail
    // disappear.
    for (const [i, slot] of this.slots.entries()) slot.visible = i < shown.length;
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.data) WindowManager.instance.open(DETAILS, this.data[0]);
  }

  /** From the right end. */
  private slotAt(place: number): BaseItem {
    let slot = this.slots[place];
    if (!slot) {
      this.slots.push((slot = BaseItem.create()));
      slot.needTip = false;
      slot.scale(SLOT, SLOT);
      // In a box 200 wide, places 0, 1 and 2 land at 136, 72 and 8.
      slot.x = this.previewBox.width - STEP * (place + 1);
      this.previewBox.addChild(slot);
    }
    return slot;
  }
}

/**
 * Rounds down: 36 hours read as 1 day and 5.5 hours as 5 hours. Less than an hour, or a negative
 * rest, gives the last text.
 */
function endText(rest: number): string {
  if (rest >= DAY) return `${Math.floor(rest / DAY)}天后到期`;
  return rest >= HOUR ? `${Math.floor(rest / HOUR)}小时后到期` : "即将到期";
}
