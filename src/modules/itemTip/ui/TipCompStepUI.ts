/*
 * Lays out a 590 by 164 strip of a tip with a cost slot, an action button, a dot and an image, and
 * adds no behaviour of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { CostSlot } from "../../widgets/CostSlot";

export class TipCompStepUI extends layout(BaseView, { width: 590, height: 164 }, [
  { type: CostSlot, var: "itemBottom", x: 96, y: 18 },
  { ...goldButton, var: "btnActive", y: 44 },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", y: 36, width: 28, height: 28 },
  { type: "Image", var: "imgFull", skin: "common/img_tips_yijihuo.png", x: 205, y: 30, width: 180, height: 104 },
]) {}
