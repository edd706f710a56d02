import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { outlined } from "./realmParts";

/** A place of an array. */
export class FivewalkGroupItemUI extends layout(BaseView, { width: 140, height: 140, mouseEnabled: true }, [
  { type: "Image", var: "bgImg", width: 140, height: 140 },
  { type: "Image", var: "addImg", skin: "wuxingyangcheng/img_wxyc_kong.png", x: 26, y: 20, width: 88, height: 88 },
  { type: BaseItem, var: "item", x: 30, y: 22, scaleX: 0.8, scaleY: 0.8, mouseEnabled: false, mouseThrough: true },
  { ...outlined, var: "lvTex", text: "+33", x: 50, y: 76, width: 56, align: "right", fontSize: 20 },
  { type: "Image", skin: "common/img_common_heidi.png", x: -10, y: 108, width: 160, height: 30 },
  { ...outlined, var: "nameTex", text: "阵眼", x: -10, y: 107, width: 160, align: "center", fontSize: 18 },
  { ...redDot, var: "rp", x: 100, y: 10 },
]) {}
