/*
 * Draws one zone place from its slot number, its leader and whether the zone is the player's own.
 * Everything comes in through showZone, which can be called again with other values, so it sets
 * each visibility both ways.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { BlendCfg } from "../config/BlendCfg";
import type { ZonePlayer } from "./messages";
import { GutongjingBattleAreaGroupUI } from "./ui/GutongjingBattleAreaGroupUI";

const PICTURES = 99009;

/** A zone in the overview, with who leads it; or a place that waits for one. */
export class GutongjingBattleAreaGroup extends GutongjingBattleAreaGroupUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txtName.style, { color: "#ffffff", fontSize: 20, align: "center" });
  }

  /** Slots count from 0. */
  showZone(slot: number, leader: ZonePlayer | null, isOwn: boolean): void {
    // The picture name depends on the slot and not on the zone's id. A name such as "a" leads to
    // a.png, a_k.png and a_l.png.
    const name = BlendCfg.instance.getStringParam(PICTURES)?.[slot] ?? "";
    const picture = (end: string): string => `gutongjing/${name}${end}.png`;
    this.zqImg.skin = picture("");
    this.bgImg.skin = picture("_k");
    this.imgSelect.skin = picture("_l");
    // The highlight marks the player's own zone and also a place that still waits for a leader.
    this.imgSelect.visible = isOwn || !leader;
    this.serverImg.visible = isOwn;
    this.compHead.visible = this.objCurGroup.visible = leader !== null;
    // Names come from players and go into innerHTML, so they are escaped to keep markup in them
    // from being rendered.
    this.txtName.innerHTML = leader ? escapeHtml(leader[0]) : "虚位以待";
    // The head box is hidden by now, so its old contents may stay.
    if (!leader) return;
    const [, frame, icon, occ, , , , svip, vip] = leader;
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.compHead.setVip(vip, svip);
  }
}
