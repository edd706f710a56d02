import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { outlined } from "./parts";

/** An elixir of the sects. */
export class SixSectsFaXiangItemUI extends layout(ItemRender<number>, { width: 100, height: 166 }, [
  { type: "Image", var: "bgImg", width: 110, height: 110 },
  { type: "Image", var: "iconImg", x: 9, y: 9, width: 84, height: 84 },
  { type: "Image", var: "lvBg", skin: "common/img_tongling_heidi1.png", x: 38, y: 76, width: 60, height: 24 },
  {
    ...outlined,
    var: "lvTxt",
    text: "暂无伴侣",
    langCode: 191002,
    x: 38,
    y: 78,
    width: 60,
    align: "center",
    fontSize: 18,
  },
  { type: "Image", skin: "liuzhuanyangcheng/img_lzyc_mingdi.png", x: -10, y: 108, width: 122, height: 32 },
  {
    ...outlined,
    var: "nameTxt",
    text: "白虎牙",
    langCode: 191001,
    x: -10,
    y: 112,
    width: 122,
    align: "center",
    fontSize: 22,
  },
  {
    type: "Image",
    var: "selectImg",
    skin: "liuzhuanyangcheng/img_lzyc_xuanzhong.png",
    x: -5,
    y: -5,
    width: 112,
    height: 112,
    visible: false,
  },
  { ...redDot, var: "redDot", x: 82, y: -8 },
]) {}
