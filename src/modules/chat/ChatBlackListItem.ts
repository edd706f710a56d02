/*
 * Shows a blocked player: a tap on the name opens his card, the button takes him off the list. The
 * handlers are attached once and read data at the moment of the click, so they suit a row that is
 * reused.
 */
import { ChatModel } from "./ChatModel";
import { Block, type Blocked } from "./messages";
import { showCard } from "./showCard";
import { ChatPersonItemUI } from "./ui/ChatPersonItemUI";

/** Somebody who isn't heard, until he is taken off the list. */
export class ChatBlackListItem extends ChatPersonItemUI {
  protected override initialize(): void {
    super.initialize();
    this.timesTxt.visible = false;
    this.nameTxt.on("click", this, () => showCard(this.data?.[0] ?? 0));
    this.actBtn.on("click", this, () => {
      if (this.data) ChatModel.instance.changeBlackList(this.data[0], this.data[1], Block.remove);
    });
  }

  override setData(blocked: Blocked | null): void {
    super.setData(blocked);
    this.nameTxt.text = blocked?.[1] ?? "";
  }
}
