/*
 * Shows one phrase with its faces drawn as pictures and sends it to the current channel on a tap.
 * Only the phrase's id travels in the message, with an empty text. Like typed text, it is refused
 * in the own channel until the player has joined one of the nine doors.
 */
import { WindowManager } from "../core/WindowManager";
import { factionFacts } from "../faction/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ChatCtrl } from "./ChatCtrl";
import { ChatModel } from "./ChatModel";
import { ChatChannel, Kind, virtualItem } from "./messages";
import { ChatMarkedWordsItemUI, type Phrase } from "./ui/ChatMarkedWordsItemUI";

const PHRASES = 146;

/** A phrase; a tap says it. */
export class ChatMarkedWordsItem extends ChatMarkedWordsItemUI {
  protected override initialize(): void {
    super.initialize();
    const { style } = this.wordsHtml;
    style.fontSize = 24;
    style.lineHeight = 40;
    style.color = "#ffffff";
    style.valign = "middle";
    this.groundImg.on("click", this, this.say);
  }

  override setData(phrase: Phrase | null): void {
    super.setData(phrase);
    // The phrase passes through chatFaceformatStr because innerHTML would otherwise read its
    // special characters as markup.
    this.wordsHtml.innerHTML = ChatModel.instance.chatFaceformatStr(phrase?.[1] ?? "");
  }

  private say(): void {
    const { currChatChannel } = ChatModel.instance;
    if (!this.data) return;
    if (currChatChannel === ChatChannel.own && !factionFacts.hasNineDoor()) {
      SystemNoticeManager.instance.addNotice("请先加入九门", true);
      return;
    }
    WindowManager.instance.close(PHRASES);
    ChatCtrl.instance.sendChatMessage([currChatChannel, Kind.phrase, this.data[0], "", virtualItem, [], []]);
  }
}
