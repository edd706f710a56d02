import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { outlined } from "./parts";

/** A sect. */
export class SixSectsCardItemUI extends layout(ItemRender<number>, { width: 134, height: 171 }, [
  {
    type: "Image",
    var: "imgIcon",
    skin: "liuzhuanyangcheng/bg_rect_lzyc_jieyinpai.png",
    width: 134,
    height: 171,
  },
  { type: "Image", skin: "liuzhuanyangcheng/img_lzyc_zhongdian.png", x: 6, y: 8, width: 32, height: 62 },
  {
    ...outlined,
    var: "txtMajor",
    text: "命中",
    x: 8,
    y: 12,
    width: 28,
    height: 54,
    align: "center",
    valign: "middle",
    fontSize: 20,
    wordWrap: true,
  },
  { type: "Image", skin: "liuzhuanyangcheng/img_lzyc_mingdi.png", x: 4, y: 132, width: 126, height: 34 },
  { ...outlined, var: "txtName", text: "逐日派", y: 136, width: 134, align: "center", fontSize: 24 },
  {
    type: "Box",
    var: "equipInfoBox",
    y: 176,
    width: 134,
    height: 26,
    visible: false,
    child: [
      { ...outlined, text: "已拥有魂装：", width: 108, fontSize: 18 },
      { ...outlined, var: "equipTxt", text: "10", x: 108, fontSize: 18, color: "#2be45c" },
    ],
  },
  { type: "Image", var: "imgJiazu", skin: "zudui/img_zudui_jiazumoshi.png", x: 86, y: 4, width: 44, height: 44 },
  {
    type: "Image",
    var: "imgLock",
    skin: "liuzhuanyangcheng/img_lzyc_zhezhao.png",
    width: 134,
    height: 171,
    child: [{ type: "Image", skin: "item/icon_common_suo.png", x: 42, y: 54, width: 50, height: 50 }],
  },
  {
    type: "Image",
    var: "selectBox",
    skin: "liuzhuanyangcheng/img_lzyc_xuanzhong.png",
    x: -4,
    y: -4,
    width: 142,
    height: 179,
    visible: false,
  },
]) {}
