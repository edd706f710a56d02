/*
 * Writes a notice's title and HTML into its cell, then fits the cell and its ground to the text.
 */
import type { Announcement } from "./messages";
import { AnnouncementItemUI } from "./ui/AnnouncementItemUI";

const BELOW = 24;

/** A notice, as high as its text. */
export class AnnouncementItem extends AnnouncementItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.contentTxt.style, { fontSize: 22, leading: 10, color: "#d8dde4" });
  }

  override setData(notice: Announcement | null): void {
    super.setData(notice);
    if (!notice) return;
    const [, title, html] = notice;
    this.nameTxt.text = title;
    this.contentTxt.innerHTML = html;
    // The height can be measured only once the HTML is set. Text 100 high that starts at y 70
    // makes a cell of 70 + 100 + 24 = 194.
    this.contentTxt.height = this.contentTxt.contextHeight;
    this.height = this.groundImg.height = this.contentTxt.y + this.contentTxt.height + BELOW;
  }
}
