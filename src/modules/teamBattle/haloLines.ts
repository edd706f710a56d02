/*
 * Turns a halo's attributes into HTML lines, and gives its text element the matching style.
 */
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { AttrUtil } from "../common/AttrUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { AttrItemCfg } from "../config/AttrItemCfg";

export const [FILLED, EMPTY] = ["team/img_zudui_ren.png", "team/img_zudui_ren_kong.png"];

export function styleHalo(text: HTMLDivElement): void {
  // Writes into the element's existing style object, so settings not named here stay.
  Object.assign(text.style, { fontSize: 20, color: "#ffffff", align: "center", leading: 5 });
}

/** What a halo gives, white once it shines. */
export function haloLines(attrs: readonly (readonly [id: number, value: number])[], isActive: boolean): string {
  const lines = attrs.map(([id, value]) => {
    const row = AttrItemCfg.instance.getCfgById(id);
    // A plain value of 12.6 shows as +13, while a share keeps its formatted fraction and gets a
    // percent sign. An id without a row counts as plain and shows no name.
    const amount = row?.isShare ? `${AttrUtil.formatFloatNum(value)}%` : `${Math.round(value)}`;
    return formatHtmlStrByColor(isActive ? "#ffffff" : "#b8bfc9", `${row?.name ?? ""}+${amount}`);
  });
  return lines.join("<br>");
}
