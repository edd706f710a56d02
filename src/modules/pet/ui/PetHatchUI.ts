/*
 * Lays out a 720 by 600 dialog from a list of child descriptions and adds no behaviour. The parts
 * that belong to waiting (progress bar, texts, time and btnCharge) sit together in boxHatch, so a
 * single switch of its visibility covers them, while btnHatch, imgTitle and imgComplete stay
 * outside and are switched separately.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The length at which imgProgress fills its trough; the layout gives that image no width. The
 * trough is 419 + 8 = 427 wide and starts 4 further left, which leaves a rim of 4 on both sides.
 */
export const BAR = 419;
/**
 * Shared by trough, bar and txtCharge, so that the three move together.
 */
const LEFT = 150;
/**
 * Spread first in each text, so keys written after it win: txtCharge ends up with fontSize 20.
 */
const text = { type: "Text", fontSize: 24, bold: true, stroke: 3, strokeColor: "#14100c" } as const;
const sleep = { type: "Image", skin: "fuhua/img_fuhua_z.png", width: 40, height: 40 } as const;

export class PetHatchUI extends layout(BaseDialog, { width: 720, height: 600 }, [
  { type: "Image", skin: "fuhua/img_fuhua_taizi.png", x: 90, y: 250, width: 540, height: 190 },
  { type: "Image", var: "imgTitle", x: 160, y: -90, width: 400, height: 100 },
  {
    type: "Image",
    var: "btnHatch",
    skin: "fuhua/icon_fh_dan.png",
    x: 235,
    y: 20,
    width: 250,
    height: 310,
    mouseEnabled: true,
    guideCompId: 10601,
  },
  { type: "Image", var: "imgComplete", skin: "fuhua/img_fuhua_yiszhi.png", x: 220, y: 460, width: 280, height: 76 },
  {
    type: "Box",
    var: "boxHatch",
    mouseThrough: true,
    child: [
      { ...sleep, x: 470, y: 60 },
      { ...sleep, x: 516, y: 10, scaleX: 1.5, scaleY: 1.5 },
      { type: "Image", skin: "common/pro_common_jindutiaodabg.png", x: LEFT - 4, y: 456, width: BAR + 8, height: 34 },
      { type: "Image", var: "imgProgress", skin: "common/pro_common_jindutiaoda.png", x: LEFT, y: 460, height: 26 },
      { ...text, var: "txtCharge", langCode: 778001, x: LEFT, y: 460, width: BAR, align: "center", fontSize: 20 },
      { ...text, text: "等待", langCode: 778002, x: 196, y: 506, color: "#b8bfc9" },
      { type: "Image", skin: "common/icon_zongzi_shijian.png", x: 252, y: 504, width: 30, height: 30 },
      { ...text, var: "txtTime", langCode: 778003, x: 290, y: 506, color: "#2be45c" },
      {
        type: "Button",
        var: "btnCharge",
        skin: "fuhua/ibtn_fh_qianwangchongzhi.png",
        stateNum: 1,
        x: 260,
        y: 548,
        width: 200,
        height: 74,
      },
    ],
  },
  { ...dialogClose, x: 610, y: -60, mouseEnabled: true },
  { ...dialogHint, text: "点击空白区域关闭", langCode: 778004, x: 160, y: 640, width: 400 },
]) {}
