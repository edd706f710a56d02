/*
 * Draws one group of the league: its number, up to four names in two columns, and a badge for the
 * first group. The list hands it a LeagueGroup built by JiuMenWarModel.
 */
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import type { LeagueGroup } from "./JiuMenWarModel";

const plate = { type: "Image", skin: "common/img_common_heidi.png", width: 200, height: 40 } as const;
const text = { type: "Text", width: 190, height: 40, valign: "middle", fontSize: 22, color: "#ffffff" } as const;

/** Four who stand beside each other in the league. */
export class JiuMenWarGroupItem extends layout(ItemRender<LeagueGroup>, { width: 554, height: 126 }, [
  { type: "Image", skin: "common/img_paihang_hong.png", width: 554, height: 126 },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 14, y: 18, width: 90, height: 90 },
  { ...text, var: "gradeTxt", x: 14, y: 43, width: 90, align: "center", bold: true, color: "#ffd592" },
  { type: "Image", var: "imgWin", skin: "common/img_qlds_sheng.png", x: 76, y: 10, width: 36, height: 36 },
  { ...plate, x: 118, y: 16 },
  { ...plate, x: 334, y: 16 },
  { ...plate, x: 118, y: 70 },
  { ...plate, x: 334, y: 70 },
  { ...text, var: "txt1", x: 126, y: 16 },
  { ...text, var: "txt2", x: 342, y: 16 },
  { ...text, var: "txt3", x: 126, y: 70 },
  { ...text, var: "txt4", x: 342, y: 70 },
]) {
  override setData(group: LeagueGroup | null): void {
    super.setData(group);
    // Without a group the texts stay as they were.
    if (!group) return;
    this.imgWin.visible = group.grade === 1;
    this.gradeTxt.text = `${group.grade}组`;
    // Both colours are set, so an item given another group does not keep the green of the player's
    // own.
    this.gradeTxt.color = group.isOwn ? "#2be45e" : "#ffd592";
    // Goes by the four text fields, not by the names: with three names the fourth field shows the
    // words for a free place, and a fifth name would not be drawn.
    for (const [i, name] of [this.txt1, this.txt2, this.txt3, this.txt4].entries())
      name.text = group.names[i] ?? "虚位以待";
  }
}
