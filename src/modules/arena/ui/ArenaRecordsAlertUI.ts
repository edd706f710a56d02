/*
 * Lays out a dialog of duels from the shared frame and a list whose rows are drawn by
 * ArenaRecordsItem.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { ArenaRecordsItem } from "../ArenaRecordsItem";
import { frame } from "./rankParts";

export class ArenaRecordsAlertUI extends layout(BaseDialog, { width: 660, height: 820 }, [
  ...frame("挑战记录"),
  { type: CustomList, var: "list", x: 30, y: 96, width: 600, height: 690, itemRender: ArenaRecordsItem, spaceY: 6 },
]) {}
