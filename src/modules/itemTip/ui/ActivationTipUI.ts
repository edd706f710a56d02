/*
 * Lays out the dialog that presents an appearance with its power, its attributes and a button to
 * go and activate it. The model part is 600 by 672, so at a scale of 0.78 it is 468 wide, centred
 * in 620 by x 76, and ends near 602, just above the power at 604.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";
import { TipCompAttri } from "../comp/TipCompAttri";
import { TipCompModelShow } from "../comp/TipCompModelShow";

export class ActivationTipUI extends layout(BaseDialog, { width: 620, height: 990 }, [
  { ...dialogFrame, width: 620, height: 990 },
  { ...dialogTitle, x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  { type: TipCompModelShow, var: "look", x: 76, y: 78, scaleX: 0.78, scaleY: 0.78 },
  { type: CompPower, var: "conPower", x: 260, y: 604 },
  { type: TipCompAttri, var: "attri", x: 10, y: 662 },
  { ...goldButton, var: "goBtn", label: "前往激活", x: 210, y: 898 },
  { ...dialogHint, x: 110, y: 1006, width: 400 },
]) {}
