/*
 * Draws one line of a ranking list, used for players and guilds alike. A held place shows the name
 * and floors; an empty one shows in red how many floors are needed, with `by` saying how they are
 * counted.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { layout } from "../../engine/layout/layout";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import type { RankPlace } from "../config/RankEmailCfg";
import { ItemRender } from "../core/ItemRender";

const PICTURES = 3;

export interface TombRank {
  readonly place: RankPlace<readonly [name: string, floors: number]>;
  /** What it takes to be listed: floors together, or in a single run. */
  readonly by: string;
}

/** A place among those who have climbed the highest. */
export class TombRankRow extends layout(ItemRender<TombRank>, { width: 258, height: 32 }, [
  { type: "Image", var: "imgRank", x: 4, y: 1, width: 30, height: 30 },
  { type: "Text", var: "txtRank", y: 4, width: 38, align: "center", fontSize: 18, color: "#ffd592" },
  { type: "HTMLDivElement", var: "txtHtml", x: 44, y: 5, width: 160, height: 24, mouseEnabled: false },
  { type: "Text", var: "txtLv", x: 190, y: 4, width: 62, align: "right", fontSize: 18, color: "#2be45c" },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txtHtml.style, { font: "SimHei", fontSize: 18, align: "left" });
  }

  override setData(row: TombRank | null): void {
    super.setData(row);
    // An empty cell keeps its earlier content, since nothing below runs without a row.
    if (!row) return;
    const [rank, entry, { rankCondition }] = row.place;
    // Places 1 to 3 show a picture and hide the number; from 4 on the skin is cleared, because
    // list cells are reused for other rows.
    const isFirst = rank <= PICTURES;
    this.imgRank.skin = isFirst ? `common/icon_paihang_No${rank}.png` : "";
    this.txtRank.visible = !isFirst;
    this.txtRank.text = `${rank}`;
    // The name goes into innerHTML, so it is escaped and any markup in it appears as plain text.
    this.txtHtml.innerHTML = entry
      ? formatHtmlStrByColor("#ffffff", escapeHtml(entry[0]))
      : formatHtmlStrByColor("#f6554d", `${row.by}${rankCondition}层上榜`);
    this.txtLv.text = entry ? `${entry[1]}层` : "";
  }
}
