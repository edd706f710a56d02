/*
 * Lays out the dialog in which a guild gets its emblem and name. The emblem is shown large at the
 * top, and under it three lists offer banner, pattern and surname, in the order in which the
 * pieces lie over each other. The name and the cost come last. Pictures and numbers of the cost
 * are filled in by the code that uses the layout.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { JiazuCreateItem } from "../JiazuCreateItem";
import { emblem, ground, heading, label } from "./guildParts";

/**
 * What the three lists share; each adds its own `var` and `y`. Six cells of 96 with gaps of 4 take
 * 596 of the 600, so a wider cell would no longer fit.
 */
const pieces = {
  type: "List",
  x: 40,
  width: 600,
  height: 98,
  repeatX: 6,
  repeatY: 1,
  spaceX: 4,
  cell: JiazuCreateItem,
} as const;

/**
 * The lists follow each other in steps of 144, each 36 below its heading. `maxChars` keeps a name
 * to 7 characters, but the lower bound of 2 in the prompt is not kept by the field itself.
 */
export class JiazuCreateAlertUI extends layout(BaseDialog, { width: 680, height: 990 }, [
  { ...dialogFrame, width: 680, height: 990 },
  { ...dialogTitle, var: "txtCreate", text: "创建帮会", x: 140, width: 400 },
  { ...dialogClose, var: "btn_close", x: 634, y: -12 },
  { ...ground, x: 230, y: 96, width: 220, height: 220 },
  ...emblem(240, 106, 200),
  { ...heading, text: "旗帜", x: 40, y: 330, width: 200 },
  { ...pieces, var: "list_qizhi", y: 366 },
  { ...heading, text: "花纹", x: 40, y: 474, width: 200 },
  { ...pieces, var: "list_huawen", y: 510 },
  { ...heading, text: "姓氏", x: 40, y: 618, width: 200 },
  { ...pieces, var: "list_jiumen", y: 654 },
  {
    type: "Image",
    skin: "common/img_shequ_shurukuang.png",
    sizeGrid: "20,20,20,20",
    x: 140,
    y: 774,
    width: 400,
    height: 60,
  },
  {
    type: "TextInput",
    var: "ti_name",
    prompt: "输入帮会名称（2到7个字）",
    maxChars: 7,
    x: 150,
    y: 774,
    width: 380,
    height: 60,
    align: "center",
    valign: "middle",
    fontSize: 26,
    color: "#ffffff",
  },
  { ...label, var: "txtCan", text: "可消耗", x: 60, y: 876 },
  { type: "Image", var: "txtCostImage", x: 140, y: 866, width: 44, height: 44 },
  { ...label, var: "lb_goldnum", x: 190, y: 876, width: 90 },
  { ...label, var: "txtVipNeed", x: 60, y: 914, width: 200, fontSize: 22 },
  { ...goldButton, var: "btn_create", label: "创建帮会", x: 390, y: 868, width: 230 },
]) {}
