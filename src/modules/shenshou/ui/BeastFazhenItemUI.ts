import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { RefineEntry } from "../messages";
import { outlined } from "./parts";

/** A material of the formation with its level. */
export class BeastFazhenItemUI extends layout(ItemRender<RefineEntry>, { width: 124, height: 146 }, [
  {
    type: "Image",
    var: "selectImg",
    skin: "shenshouzhuangbei/img_sszb_djydi02.png",
    x: -8,
    y: -8,
    width: 140,
    height: 132,
  },
  { type: "Image", var: "bgImg", x: 11, y: 4, width: 110, height: 110 },
  {
    type: "Image",
    var: "iconImg",
    skin: "shenshouzhuangbei/icon_sszb_qinglongjiao.png",
    x: 20,
    y: 14,
    width: 84,
    height: 84,
  },
  { type: "Image", var: "lvBg", skin: "common/img_tongling_heidi1.png", x: 48, y: 82, width: 62, height: 24 },
  {
    ...outlined,
    var: "lvTxt",
    text: "暂无伴侣",
    langCode: 191002,
    x: 48,
    y: 84,
    width: 62,
    align: "center",
    fontSize: 18,
  },
  { type: "Image", skin: "shenshouzhuangbei/img_sszb_mzdi.png", x: 2, y: 114, width: 120, height: 30 },
  {
    ...outlined,
    var: "nameTxt",
    text: "白虎牙",
    langCode: 191001,
    x: 2,
    y: 118,
    width: 120,
    align: "center",
    fontSize: 20,
  },
  { ...redDot, var: "redDot", x: 98, y: -4 },
]) {}
