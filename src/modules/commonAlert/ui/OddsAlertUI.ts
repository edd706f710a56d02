/*
 * Lays out the dialog that lists the chances, one group of prizes to a row.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";

/**
 * The list's width of 590 equals `ROW_WIDTH` in `OddsRowUI`; keep them the same.
 */
export class OddsAlertUI extends layout(BaseDialog, { width: 670, height: 860 }, [
  { ...dialogFrame, width: 670, height: 860 },
  { ...dialogTitle, text: "概率公示", x: 135, width: 400 },
  { ...dialogClose, x: 624, y: -12 },
  { type: CustomList, var: "list", x: 40, y: 100, width: 590, height: 724 },
  { ...dialogHint, text: "点击空白区域关闭", x: 135, y: 880, width: 400 },
]) {}
