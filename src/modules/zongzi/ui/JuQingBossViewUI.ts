/*
 * Lays out the page of the story bosses as a single column of copies, with the sweep button and
 * its notes beneath, on the ground and frame shared with other boss copies.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { SingleBossItem } from "../../single_boss/SingleBossItem";
import { copiesClose, copiesFrame, copiesGround, copiesNote } from "../../single_boss/ui/bossCopyParts";

/**
 * Centred on the page: 160 + 400 + 160 = 720.
 */
const note = { ...copiesNote, x: 160, width: 400, align: "center" } as const;

/**
 * The list ends at 126 + 850 = 976, which leaves room for the note at 988.
 */
export class JuQingBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  copiesGround,
  { type: "Text", var: "titleTxt", text: "剧情粽子", bold: true },
  copiesClose,
  { ...copiesFrame, y: 112, height: 1025 },
  { type: "List", var: "list", x: 48, y: 126, width: 624, height: 850, repeatX: 1, spaceY: 8, cell: SingleBossItem },
  { ...note, var: "vipTxt", text: "SVIP2可一键扫荡", y: 988, color: "#ffd592" },
  { ...goldButton, var: "sweepBtn", label: "一键扫荡", x: 260, y: 1020 },
  { ...note, text: "每日5点重置次数", y: 1098 },
]) {}
