/*
 * Shows a clan's invitation with a sentence picked at random and applies to that clan when the
 * player agrees. The clan's id comes with the opening and is kept for apply.
 */
import type { Replied } from "../../net/message";
import { BlendCfg } from "../config/BlendCfg";
import { FactionCtrl } from "./FactionCtrl";
import type { invitation } from "./messages";
import { FactionAutoInviteViewUI } from "./ui/FactionAutoInviteViewUI";

const WORDS = 36036;
const OVER_THE_WORLD = 3;
const BOTTOM = 300;
const APPLY = 0;

/** A clan looks for members. Play goes on behind it. */
export class FactionAutoInvitePanel extends FactionAutoInviteViewUI {
  private clanId = 0;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.bottom = BOTTOM;
    this.okBtn.on("click", this, this.apply);
    // Sends the state of the tick box with each click, without closing the panel.
    this.muteBox.on("click", this, () => FactionCtrl.instance.selectPush([this.muteBox.selected]));
  }

  protected override setOpenParam(clan: Replied<typeof invitation> | null): void {
    if (!clan) return;
    [this.clanId, this.nameTxt.text] = clan;
    const words = BlendCfg.instance.getStringParam(WORDS) ?? [];
    // Math.random stays below 1, so the index stays inside the list: with 4 sentences it is 0 to
    // 3. An empty list gives an empty text.
    this.contentTxt.text = words[Math.floor(Math.random() * words.length)] ?? "";
  }

  private apply(): void {
    FactionCtrl.instance.joinFaction([this.clanId, APPLY]);
    this.close();
  }
}
