/*
 * Lays out the sweep dialog: the boss in a frame, its name, two lines about damage and a row of
 * controls for the number above the confirm button. JiazuSweepAlert fills the texts and hands the
 * input and the four step buttons to NumInputCtrl.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { heading, label, value } from "../../jiazu/ui/guildParts";

/**
 * Shared by the step buttons. They stand in pairs on both sides of the input, mirrored around x
 * 300, the middle of the dialog.
 */
const step = { ...jadeButton, y: 424, width: 80, height: 56, labelSize: 24 } as const;

/**
 * The image before inputTex serves as its background and is 6 wider on each side. The input takes
 * digits alone, so no minus or point can be typed; the range is set by JiazuSweepAlert.
 */
export class JiazuSweepAlertUI extends layout(BaseDialog, { width: 600, height: 640 }, [
  { ...dialogFrame, width: 600, height: 640 },
  { ...dialogTitle, text: "围猎扫荡", x: 100, width: 400 },
  { ...dialogClose, var: "closeBtn", x: 554, y: -12 },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 218, y: 98, width: 164, height: 164 },
  { type: "Image", var: "bossImg", x: 230, y: 110, width: 140, height: 140 },
  { ...heading, var: "bossName", x: 50, y: 272, width: 500, align: "center" },
  { ...label, var: "highTex", x: 50, y: 322, width: 500, align: "center" },
  { ...value, var: "hurtTex", x: 50, y: 362, width: 500, align: "center" },
  { ...step, var: "lose10", label: "-10", x: 40 },
  { ...step, var: "lose1", label: "-1", x: 128 },
  {
    type: "Image",
    skin: "common/img_shequ_shurukuang.png",
    sizeGrid: "20,20,20,20",
    x: 220,
    y: 424,
    width: 160,
    height: 56,
  },
  {
    type: "TextInput",
    var: "inputTex",
    restrict: "0-9",
    x: 226,
    y: 424,
    width: 148,
    height: 56,
    align: "center",
    valign: "middle",
    fontSize: 28,
    color: "#ffffff",
  },
  { ...step, var: "add1", label: "+1", x: 392 },
  { ...step, var: "add10", label: "+10", x: 480 },
  { ...goldButton, var: "mopBtn", label: "扫荡", x: 200, y: 520 },
]) {}
