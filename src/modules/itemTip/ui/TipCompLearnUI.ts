import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { CostSlot } from "../../widgets/CostSlot";

/** What a skill costs beside the button that learns it, or the button that awakens its partner. */
export class TipCompLearnUI extends layout(BaseView, { width: 590, height: 164 }, [
  { type: CostSlot, var: "itemBottom", x: 96, y: 18 },
  { ...goldButton, var: "btnActive", x: 300, y: 44 },
  { ...goldButton, var: "activeBtn", x: 195, y: 44, label: "觉醒" },
]) {}
