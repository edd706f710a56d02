/*
 * Lays out the guild ranking: a list whose rows are made by BossCityRankItem, and below it the
 * player's own line beside the note on when rewards are mailed.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { BossCityRankItem } from "../BossCityRankItem";

const text = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;

/**
 * The list is 600 wide to match BossCityRankItemUI; change both together, or rows are cut or leave
 * a gap.
 */
export class BossCityRankDialogUI extends layout(BaseDialog, { width: 660, height: 830 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "古城帮会排行", x: 120, width: 420 },
  { ...dialogClose, x: 614, y: -12 },
  { type: CustomList, var: "list", x: 30, y: 100, width: 600, height: 640, itemRender: BossCityRankItem, spaceY: 6 },
  { ...text, var: "myTxt", x: 40, y: 762, width: 360, color: "#ffd592" },
  { ...text, text: "每周一5点通过邮件发奖", x: 380, y: 764, width: 240, align: "right", fontSize: 20 },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
