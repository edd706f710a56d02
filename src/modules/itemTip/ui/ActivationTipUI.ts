import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";
import { TipCompAttri } from "../comp/TipCompAttri";

export class ActivationTipUI extends layout(BaseDialog, { width: 598, height: 870 }, [
  { ...dialogFrame, width: 598, height: 870 },
  { ...dialogTitle, text: "可激活新外观", x: 99, width: 400 },
  { ...dialogClose, x: 552, y: -12 },
  { type: "Box", var: "lookBox", x: 299, y: 400, mouseEnabled: false },
  {
    type: "Text",
    var: "nameTxt",
    x: 99,
    y: 420,
    width: 400,
    align: "center",
    fontSize: 30,
    bold: true,
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: CompPower, var: "conPower", x: 240, y: 468 },
  { type: TipCompAttri, var: "attri", y: 540 },
  { ...goldButton, var: "goBtn", label: "前往激活", x: 199, y: 766 },
  { ...dialogHint, x: 99, y: 890, width: 400 },
]) {}
