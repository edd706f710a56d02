/*
 * Stacks a cost slot above a gold button. The image for the full level starts hidden and overlaps
 * both, centred in the width (20 + 160 + 20 = 200).
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { CostSlot } from "../CostSlot";

export class GrowthStepUI extends layout(BaseView, { width: 200, height: 196 }, [
  { type: CostSlot, var: "costSlot", x: 60, scaleX: 0.8, scaleY: 0.8 },
  { ...goldButton, var: "goBtn", y: 116 },
  {
    type: "Image",
    var: "fullLevelImg",
    skin: "common/img_common_yimanji.png",
    x: 20,
    y: 56,
    width: 160,
    height: 92,
    visible: false,
  },
]) {}
