import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

const action = { ...goldButton, x: 506, y: 212, width: 160, height: 66 } as const;

export class ElevenWarehouseSuitItemUI extends layout(ItemRender<number>, { width: 680, height: 328 }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 680,
    height: 328,
  },
  { type: "HTMLDivElement", var: "nameTxt", x: 20, y: 12, width: 420, height: 36, mouseEnabled: false },
  { type: "Image", skin: "common/txt_common_zl.png", x: 440, y: 6, width: 72, height: 42 },
  {
    type: "FontClip",
    var: "scoreTxt",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 516,
    y: 6,
  },
  { type: "Box", var: "itemPanel", x: 16, y: 56, width: 474, height: 226 },
  { type: "HTMLDivElement", var: "attrTxt", x: 20, y: 290, width: 640, height: 30, mouseEnabled: false },
  {
    type: "Button",
    var: "prewBtn",
    skin: "elevenWarehouse/btn_jiangli.png",
    stateNum: 1,
    x: 536,
    y: 72,
    width: 100,
    height: 100,
  },
  { type: "Image", var: "complete", skin: "common/img_common_yimanji.png", x: 500, y: 196, width: 170, height: 98 },
  { ...action, var: "activeBtn", label: "激活", langCode: 373001 },
  { ...redDot, var: "activeRP", x: 650, y: 204 },
  {
    ...action,
    var: "rewardBtn",
    label: "领取奖励",
    langCode: 373002,
    child: [{ ...redDot, x: 144, y: -8, visible: true }],
  },
]) {}
