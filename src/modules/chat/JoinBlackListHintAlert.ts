/*
 * Asks for a confirmation and, on OK, hands the sender's first and third entries to ChatModel with
 * Block.add. The sender comes in through setOpenParam before the button can do anything with it.
 */
import { CommonTxtAlertUI } from "../rune/ui/CommonTxtAlertUI";
import { ChatModel } from "./ChatModel";
import { Block, type ChatSender } from "./messages";

/** Asks before somebody isn't heard any more. */
export class JoinBlackListHintAlert extends CommonTxtAlertUI {
  private sender: ChatSender | null = null;

  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "提示";
    const { style } = this.contentTxt;
    style.fontSize = 28;
    style.leading = 6;
    style.align = "center";
    style.valign = "middle";
    style.color = "#ffffff";
    this.contentTxt.innerHTML = "是否确认屏蔽该玩家聊天信息并将该玩家加入黑名单?";
    this.okBtn.on("click", this, this.block);
    this.cancelBtn.on("click", this, () => this.close());
  }

  protected override setOpenParam(sender: ChatSender | null): void {
    // Opening with null keeps the sender of the time before.
    this.sender = sender ?? this.sender;
  }

  /**
   * The window closes in either case; without a sender nothing else happens.
   */
  private block(): void {
    if (this.sender) ChatModel.instance.changeBlackList(this.sender[0], this.sender[2], Block.add);
    this.close();
  }
}
