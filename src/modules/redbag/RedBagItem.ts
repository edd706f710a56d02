/*
 * Draws one packet of a list and asks to open it on a tap. The row of redEnvelopeCfg for its kind
 * gives the looks and the total, while the givers and the shares left come from the packet itself.
 */
import { redEnvelopeCfg } from "../config/redEnvelopeCfg";
import { WindowManager } from "../core/WindowManager";
import type { Packet } from "./messages";
import { RedBagCtrl } from "./RedBagCtrl";
import { RedBagModel } from "./RedBagModel";
import { RedBagItemUI } from "./ui/RedBagItemUI";

/**
 * Types of the table that get the red cover; others, and a missing row, get the yellow one.
 */
const RED = [2, 4];
const [MORE_OPENINGS, OPENINGS] = [59, 111];
const [ALONE, TOGETHER] = [20, 16];

/** A red packet; a tap opens it. */
export class RedBagItem extends RedBagItemUI {
  protected override initialize(): void {
    super.initialize();
    this.on("click", this, this.tapped);
  }

  override setData(packet: Packet | null): void {
    super.setData(packet);
    if (!packet) return;
    const [, givers, kind, , left] = packet;
    const row = redEnvelopeCfg.getCfg(kind);
    // Two givers at most are named; A and B take three lines with & between, hence the smaller
    // size.
    const names = givers.slice(0, 2).map(([name]) => name);
    this.bgImg.skin = `hongbao/img_lt_hongbao${RED.includes(row?.type ?? 0) ? "hong" : "huang"}.png`;
    this.titleTex.text = row?.bagName ?? "";
    this.nameTex.fontSize = names.length > 1 ? TOGETHER : ALONE;
    this.nameTex.text = names.join("\n&\n");
    this.numTex.text = `${left}/${row?.packNum ?? 0}`;
    this.noRed.visible = left === 0;
  }

  private tapped(): void {
    if (!this.data) return;
    // Spent openings lead to another dialog and send no request; the packet's own left plays no
    // part.
    if (RedBagModel.instance.openingsLeft > 0) RedBagCtrl.instance.ReqGiveRedEnvelope(this.data[0]);
    else WindowManager.instance.openDialog(MORE_OPENINGS, OPENINGS);
  }
}
