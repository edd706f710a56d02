import { layout } from "../../../engine/layout/layout";
import { CommonAttributeItem } from "../../common/CommonAttributeItem";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CompPower } from "../../widgets/CompPower";

export class MagicPetAttrAlertUI extends layout(BaseDialog, { width: 661, height: 525 }, [
  { ...dialogFrame, width: 661, height: 525 },
  { ...dialogTitle, langCode: 631001, x: 80, width: 501 },
  { ...dialogClose, x: 615, y: -12 },
  { type: CompPower, var: "powerNum", centerX: 0, y: 108 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 55,
    y: 190,
    width: 551,
    height: 284,
  },
  {
    type: "List",
    var: "attrList",
    x: 68,
    y: 216,
    width: 530,
    height: 236,
    repeatX: 2,
    // Two columns share the frame; each cell is wider than what it writes.
    spaceX: -92,
    spaceY: 28,
    vScrollBarSkin: "",
    cell: CommonAttributeItem,
  },
  { ...dialogHint, text: "点击空白处退出", langCode: 631002, x: 130, y: 548, width: 400 },
]) {}
