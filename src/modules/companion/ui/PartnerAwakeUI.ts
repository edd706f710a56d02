/*
 * Lays out the awakening dialog: two cards over a backdrop with the power above them, a framed
 * area below a tip line, and a cancel and a confirm button. The cards take no mouse input, and the
 * framed area starts without content.
 */
import { layout } from "../../../engine/layout/layout";
import {
  cinnabarButton,
  dialogClose,
  dialogFrame,
  dialogHint,
  dialogTitle,
  goldButton,
} from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { actionFrame } from "../../ride/ui/pageParts";
import { CardItem } from "../../widgets/CardItem";
import { CompPower } from "../../widgets/CompPower";

/**
 * Centres the frame on the 720 wide dialog: 30 + 660 + 30.
 */
const [X, WIDTH] = [30, 660];

/**
 * The two flowers are mirror images. With scaleX -1 the second extends to the left of its x,
 * covering 524 to 624, while the first covers 96 to 196; both end 164 from the middle at 360.
 */
export class PartnerAwakeUI extends layout(BaseDialog, { width: 720, height: 1080 }, [
  { ...dialogFrame, x: X, width: WIDTH, height: 1040 },
  { ...dialogTitle, text: "觉醒", langCode: 751004, x: 160, width: 400 },
  { ...dialogClose, x: 648, y: -10 },
  { type: "Image", skin: "partner_star/img_juexing_beijing.png", x: 60, y: 84, width: 600, height: 400 },
  { type: "Image", skin: "partner_star/img_juexing_guanxiao.png", x: 262, y: 200, width: 130, height: 130 },
  { type: CompPower, var: "compPower", centerX: 0, y: 96 },
  { type: CardItem, var: "cardItem1", x: 100, y: 184, mouseEnabled: false },
  { type: CardItem, var: "cardItem2", x: 412, y: 162, scaleX: 1.25, scaleY: 1.25, mouseEnabled: false },
  { ...actionFrame, x: 60, y: 540, width: 600, height: 340 },
  { type: "Image", skin: "partner_star/img_juexing_huawen.png", x: 96, y: 506, width: 100, height: 20 },
  { type: "Image", skin: "partner_star/img_juexing_huawen.png", x: 624, y: 506, width: 100, height: 20, scaleX: -1 },
  {
    type: "Text",
    var: "tipTxt",
    text: "请选择伙伴碎片放入",
    langCode: 751005,
    x: 160,
    y: 502,
    width: 400,
    align: "center",
    fontSize: 24,
    bold: true,
    color: "#ffd592",
  },
  { ...cinnabarButton, var: "btnCancel", langCode: 751003, x: 130, y: 910, label: "取消" },
  { ...goldButton, var: "btnSure", langCode: 751002, x: 390, y: 910, label: "确定" },
  { ...dialogHint, langCode: 751001, x: 160, y: 1052, width: 400 },
]) {}
