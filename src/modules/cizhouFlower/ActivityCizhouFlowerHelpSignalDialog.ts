/*
 * Posts a random call for flowers to the chat channel whose button was clicked, then closes
 * without waiting for an answer.
 */
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatChannel, Kind, virtualItem } from "../chat/messages";
import { BlendCfg } from "../config/BlendCfg";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import { FlowerCallUI } from "./ui/FlowerDialogsUI";

const CALLS = 26014;

/** Asks others for flowers, in the chat. */
export class ActivityCizhouFlowerHelpSignalDialog extends FlowerCallUI {
  protected override initialize(): void {
    super.initialize();
    const { world, own, guild, marriage } = ChatChannel;
    for (const [button, channel] of [
      [this.worldBtn, world],
      [this.ownBtn, own],
      [this.guildBtn, guild],
      [this.loverBtn, marriage],
    ] as const) {
      button.on("click", this, () => this.call(channel));
    }
  }

  private call(channel: number): void {
    const calls = BlendCfg.instance.getStringParam(CALLS) ?? [];
    // `Math.random()` stays below 1, so four calls give an index from 0 to 3. An empty list gives
    // `undefined`, and so an empty text.
    const call = calls[Math.floor(Math.random() * calls.length)] ?? "";
    // A string pattern is taken literally and replaces just the first `[0]`.
    const text = call.replace("[0]", ActivityCizhouFlowerGameModel.instance.nameInCalls);
    ChatCtrl.instance.sendChatMessage([channel, Kind.text, 0, text, virtualItem, [], []]);
    this.close();
  }
}
