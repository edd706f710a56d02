/*
 * Lays out the dialog for the rules of joining: one tick refuses all applications, the other asks
 * for a least fighting strength typed beside it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { label, tick } from "./guildParts";

/**
 * The input takes digits alone, at most 12, so its largest value, 999999999999, is exact as a
 * number but too big for 32 bits. It can also be empty, which the reader of ti_num has to expect.
 */
export class JiazuShenPiSetAlertUI extends layout(BaseDialog, { width: 600, height: 430 }, [
  { ...dialogFrame, width: 600, height: 430 },
  { ...dialogTitle, text: "审批设置", x: 100, width: 400 },
  { ...dialogClose, var: "btn_close", x: 554, y: -12 },
  { ...tick, var: "cb_1", label: "暂不接受任何申请", x: 70, y: 118 },
  { ...tick, var: "cb_2", label: "申请者战力须达到", x: 70, y: 192 },
  {
    type: "Image",
    skin: "common/img_shequ_shurukuang.png",
    sizeGrid: "20,20,20,20",
    x: 330,
    y: 180,
    width: 200,
    height: 56,
  },
  {
    type: "TextInput",
    var: "ti_num",
    restrict: "0-9",
    maxChars: 12,
    x: 340,
    y: 180,
    width: 180,
    height: 56,
    align: "center",
    valign: "middle",
    fontSize: 26,
    color: "#ffffff",
  },
  { ...label, text: "两项都不勾选时，人人皆可申请", x: 50, y: 262, width: 500, align: "center", fontSize: 22 },
  { ...goldButton, var: "btn_set", label: "设置", x: 200, y: 312 },
]) {}
