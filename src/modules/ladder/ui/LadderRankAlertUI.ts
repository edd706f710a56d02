/*
 * Lays out the ranking dialog: a figure with a name on top, a list of places under four column
 * heads, and the player's own rank and grade at the bottom. Its rows are drawn by LadderRankItem,
 * so the heads here and the columns there have to be changed together.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { AvatarClip } from "../../widgets/AvatarClip";
import { CustomList } from "../../widgets/CustomList";
import { LadderRankItem } from "../LadderRankItem";

const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * The list starts at x 30, so a column at 280 inside a row falls under the head at 310, and one at
 * 440 under the head at 470.
 */
const head = { ...text, y: 482, align: "center", bold: true, color: "#ffd592" } as const;

/**
 * A row of 72 with a gap of 10 takes 82, so the height of 420 shows five full rows (5 * 72 + 4 *
 * 10 = 400). The texts in hBoxRank have no x because the HBox sets them side by side, 8 apart.
 */
export class LadderRankAlertUI extends layout(BaseDialog, { width: 660, height: 1020 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "天梯排行", x: 120, width: 420 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Image", skin: "arena/img_arena_duishou.png", x: 30, y: 90, width: 600, height: 350 },
  { type: AvatarClip, var: "figure", x: 330, y: 410 },
  { ...text, var: "nameTxt", y: 448, width: 660, align: "center", fontSize: 24, bold: true, color: "#ffffff" },
  { ...head, text: "排名", x: 30, width: 90 },
  { ...head, text: "玩家", x: 130, width: 150 },
  { ...head, text: "段位", x: 310, width: 150 },
  { ...head, text: "服务器", x: 470, width: 150 },
  { type: CustomList, var: "list", x: 30, y: 516, width: 600, height: 420, itemRender: LadderRankItem, spaceY: 10 },
  {
    type: "HBox",
    var: "hBoxRank",
    x: 40,
    y: 956,
    height: 30,
    space: 8,
    child: [
      { ...text, text: "我的排名：" },
      { ...text, var: "rankTxt", bold: true, color: "#ffd592" },
      { ...text, var: "gradeTxt", bold: true, color: "#ffffff" },
    ],
  },
  { ...text, var: "tipTxt", x: 430, y: 958, width: 200, align: "right", fontSize: 20 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
