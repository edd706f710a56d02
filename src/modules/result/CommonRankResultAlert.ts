/*
 * Copies a described ranking into the dialog: headings, rows and the player's own line. Without a
 * param it leaves everything as it was.
 */
import type { CommonRankResultPnlInfo } from "./CommonRankResultPnlInfo";
import { CommonRankResultAlertUI } from "./ui/CommonRankResultAlertUI";

const NOT_LISTED = "未上榜";

/** Who has won, and what his place is worth. */
export class CommonRankResultAlert extends CommonRankResultAlertUI {
  protected override setOpenParam(param: readonly [kind: number, info: CommonRankResultPnlInfo] | null): void {
    if (!param) return;
    const [, { columns, title, subtitle, rankList, own }] = param;
    this.titleTxt.text = title;
    this.subtitleTxt.text = subtitle;
    // Headings that are missing become empty, so that none is left from an earlier opening.
    for (const [i, text] of [this.column0, this.column1, this.column2].entries()) text.text = columns[i] ?? "";
    this.list.array = rankList;
    const [rank = 0, points = 0, label = ""] = own ?? [];
    // Rank 0 means no place, as does a missing `own`: both read 未上榜.
    this.rankTxt.text = `我的排名：${rank || NOT_LISTED}`;
    this.pointsTxt.text = label ? `${label}：${points}` : "";
  }
}
