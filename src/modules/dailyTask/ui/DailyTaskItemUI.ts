/*
 * Lays out the row for one task: icon and value on the left, name over a progress bar in the
 * middle, and the action on the right. Claim button, go button and the mark for a claimed task
 * overlap, so the class that fills the row has to show one at a time.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { TaskRecord } from "../../exercise/messages";

/**
 * The table row comes first and the player's record second, in the order in which the panel pairs
 * them.
 */
export type DailyTask = readonly [row: RowOf<"lilian_task">, task: TaskRecord];

const button = { x: 480, y: 30, width: 160, height: 66 } as const;
/**
 * Groove and fill share this box exactly, as does the progress text. Only the fill has a name,
 * since it alone has to change with the progress.
 */
const bar = { type: "Image", sizeGrid: "8,8,8,8", x: 150, y: 78, width: 300, height: 24 } as const;

export class DailyTaskItemUI extends layout(ItemRender<DailyTask>, { width: 664, height: 126 }, [
  {
    type: "Image",
    var: "bgSkin",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 664,
    height: 126,
  },
  { type: "Image", skin: "exercise/icon_lilian_daoxing.png", x: 30, y: 14, width: 72, height: 72 },
  {
    type: "Text",
    var: "achieveValue",
    x: 16,
    y: 88,
    width: 100,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
  },
  { type: "Text", var: "taskName", x: 150, y: 26, width: 320, fontSize: 26, bold: true, color: "#fff3d6" },
  { ...bar, skin: "common/pro_common_jindubg.png" },
  { ...bar, var: "progressImg", skin: "common/pro_common_jindu.png" },
  {
    type: "Text",
    var: "showProgress",
    x: 150,
    y: 78,
    width: 300,
    height: 24,
    align: "center",
    valign: "middle",
    fontSize: 20,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#2a1608",
  },
  { ...goldButton, ...button, var: "getBtn", label: "领取" },
  { ...jadeButton, ...button, var: "goBtn", label: "前往" },
  { type: "Image", var: "gotBtn", skin: "common/txt_commmon_ylq.png", x: 495, y: 25, width: 130, height: 76 },
  { ...redDot, var: "redpoint", x: 628, y: 20 },
]) {}
