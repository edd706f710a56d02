/*
 * Reuses the server panel whole, with the guild's packets in place of the others, a title of its
 * own and no buttons.
 */
import type { Packet } from "./messages";
import { RedBagModel } from "./RedBagModel";
import { RedBagPanel } from "./RedBagPanel";

/** The red packets of the player's guild. */
export class GuildRedBagPanel extends RedBagPanel {
  override onOpened(): void {
    super.onOpened();
    if (this.titleTxt) this.titleTxt.text = "帮会红包";
    // Comes after super.onOpened, whose updateButtons sets the visibility of two of them.
    for (const button of [this.btn_1, this.btn_2, this.btn_3]) button.visible = false;
  }

  protected override get packets(): readonly Packet[] {
    return RedBagModel.instance.packetsOf(true);
  }
}
