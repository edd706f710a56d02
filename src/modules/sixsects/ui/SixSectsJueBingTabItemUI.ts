import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { outlined } from "./parts";

/** A sect among the tabs. */
export class SixSectsJueBingTabItemUI extends layout(ItemRender<number>, { width: 96, height: 108 }, [
  {
    type: "Image",
    var: "iconImg",
    skin: "liuzhuanyangcheng/bg_circle_lzyc_jieyinpai.png",
    x: 8,
    width: 80,
    height: 80,
  },
  { type: "Image", var: "selectImg", skin: "liuzhuanyangcheng/img_lzyc_guangquan.png", y: -8, width: 96, height: 96 },
  { ...outlined, var: "nameTxt", text: "逐日派", y: 80, width: 96, align: "center" },
  { ...redDot, var: "redDot", x: 66, y: -4 },
]) {}
