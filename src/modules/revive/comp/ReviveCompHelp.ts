/*
 * Offers a button that sends a call for help to the guild. setData only keeps the tuple; the click
 * takes it apart, adds the scene's name and passes everything to guildCall.
 */
import { SceneCfg } from "../../config/SceneCfg";
import { jiazuFacts } from "../../jiazu/facts";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import type { CompData } from "../../result/CommonResultDlgVO";
import { guildCall } from "../guildCall";
import { FIRST_ROW, type ReviveComp } from "../ReviveComp";
import { ReviveCompHelpUI } from "../ui/ReviveCompHelpUI";

export class ReviveCompHelp extends ReviveCompHelpUI implements ReviveComp<CompData["ReviveCompHelp"]> {
  private data: CompData["ReviveCompHelp"] | null = null;

  protected override initialize(): void {
    super.initialize();
    this.helpBtn.on("click", this, this.call);
  }

  getLayer(): number {
    return FIRST_ROW;
  }

  setData(data: CompData["ReviveCompHelp"]): void {
    this.data = data;
  }

  private call(): void {
    if (!this.data) return;
    // Without a guild there is nobody to call, so the player gets a notice instead.
    if (!jiazuFacts.guildName()) {
      SystemNoticeManager.instance.addNotice("请先加入帮会", true);
      return;
    }
    // The gap skips the killer's kind, which the broadcast doesn't use.
    const [broadcastId, mapId, mapLevel, killerId, , killerName, x, y] = this.data;
    const place = SceneCfg.instance.getCfgById(mapId)?.name ?? "";
    // Numbers and texts travel in separate lists, and their order matters to the receiver.
    guildCall.send?.(broadcastId, [mapId, mapLevel, killerId, x, y], [place, killerName]);
  }
}
