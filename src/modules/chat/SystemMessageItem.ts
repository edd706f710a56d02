/*
 * Shows one system message as rich text and makes itself as high as that text needs.
 */
import { ChatUtil } from "./ChatUtil";
import type { ChatMessage } from "./messages";
import { SystemMessageItemUI } from "./ui/SystemMessageItemUI";

const INSET = 8;

/** A line of the game's own. */
export class SystemMessageItem extends SystemMessageItemUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    style.fontSize = 24;
    style.leading = 6;
    style.color = "#ffffff";
    this.contentTxt.on("linkTap", null, ChatUtil.linkHandler);
  }

  override setData(message: ChatMessage | null): void {
    // The same message again costs no new layout.
    if (message === this.data) return;
    super.setData(message);
    this.contentTxt.innerHTML = message ? ChatUtil.parseBroadcaset(message[1]) : "";
    // Measured after the text is set: a text 60 high gives a row of 76.
    this.height = this.groundImg.height = this.contentTxt.contextHeight + 2 * INSET;
  }
}
