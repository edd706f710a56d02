/*
 * Draws one place in a list of zones. The row's index picks the ground, sign and colour, and the
 * zone supplies the names, floors and head, so a place without a zone keeps its look and shows
 * placeholder texts.
 */
import { GuTongJingModel } from "../gutongjing/GuTongJingModel";
import type { Zone } from "./messages";
import { FivewalkZoneRowUI } from "./ui/FivewalkCopyRankDialogUI";

const LOOKS = [
  ["diyiming", "feng", "#73b4fe"],
  ["dierming", "lin", "#38e194"],
  ["disanming", "huo", "#ffad42"],
  ["disiming", "shan", "#ef152e"],
] as const;
const VACANT = "虚位以待";

/** A place among the zones, whether one holds it or not. */
export class FivewalkZoneRow extends FivewalkZoneRowUI {
  /**
   * Overridden together with the setter, since a subclass that defines only one of the pair hides
   * the inherited other.
   */
  override get dataSource(): Zone | null {
    return this.data;
  }

  override set dataSource(zone: Zone | null) {
    this.data = zone;
  }

  override setData(zone: Zone | null): void {
    super.setData(zone);
    // An index past the table takes the last look, so index 5 looks like index 3.
    const [ground, sign, colour] = LOOKS[this.index] ?? LOOKS[3];
    this.bgImg.skin = `wuxinghuanjing/floor_wxhj_${ground}.png`;
    this.rankImg.skin = `wuxinghuanjing/icon_wxhj_${sign}.png`;
    this.crossName.color = colour;
    this.compHead.showVip(false);
    this.compHead.visible = zone !== null;
    this.crossName.text = zone ? `${GuTongJingModel.instance.getCrossName(zone[9])}战区` : VACANT;
    this.roleName.text = zone?.[2] ?? VACANT;
    this.numTex.text = `${zone?.[5] ?? 0}层`;
    // The head is already hidden for null, so its frame and icon need no values.
    if (!zone) return;
    this.compHead.setHeadBg(zone[8]);
    this.compHead.setHeadIcon(zone[7], zone[1]);
  }
}
