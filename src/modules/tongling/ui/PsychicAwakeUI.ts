/*
 * Lays out the awakening dialog from top to bottom: the cards, the reward, what is asked for, and
 * the pieces to choose from. The boxes for rewards, targets and pieces are empty here and get
 * their cells at run time, so their sizes are the room those cells have.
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
 * Keys written after the spread win, so the larger cards stand at y 192 instead of 212.
 */
const card = { type: CardItem, y: 212, mouseEnabled: false } as const;
/**
 * Centred on the dialog: 160 plus half of 400 is 360, half of 720.
 */
const heading = {
  type: "Text",
  x: 160,
  width: 400,
  align: "center",
  fontSize: 24,
  bold: true,
  color: "#ffd592",
} as const;

/**
 * The third card starts hidden. It stands between the other two, at the same x as the light.
 */
export class PsychicAwakeUI extends layout(BaseDialog, { width: 720, height: 1280 }, [
  { ...dialogFrame, x: 30, y: 40, width: 660, height: 1180 },
  { ...dialogTitle, text: "觉醒", langCode: 804003, x: 160, y: 40, width: 400 },
  { ...dialogClose, x: 648, y: 30 },
  { type: "Image", skin: "partner_star/img_juexing_beijing.png", x: 60, y: 124, width: 600, height: 400 },
  { type: CompPower, var: "compPower", centerX: 0, y: 126 },
  { ...card, var: "cardItem1", x: 106 },
  { ...card, var: "cardItem2", x: 420, y: 192, scaleX: 1.15, scaleY: 1.15 },
  { ...card, var: "cardItem3", x: 270, y: 192, scaleX: 1.15, scaleY: 1.15, visible: false },
  {
    type: "Image",
    var: "lightImg",
    skin: "partner_star/img_juexing_guanxiao.png",
    x: 270,
    y: 250,
    width: 130,
    height: 130,
  },
  { ...heading, text: "觉醒奖励", y: 460 },
  { type: "Box", var: "rewardBox", x: 43, y: 496, width: 634, height: 100 },
  { ...actionFrame, x: 60, y: 612, width: 600, height: 470 },
  { ...heading, text: "觉醒所需", y: 622 },
  { type: "Box", var: "targetBox", x: 60, y: 660, width: 600, height: 114 },
  { ...heading, var: "tipTxt", text: "请选择通灵碎片放入", langCode: 804004, y: 790 },
  { type: "Box", var: "pieceBox", x: 80, y: 828, width: 560, height: 244 },
  { ...cinnabarButton, var: "btnCancel", langCode: 804002, x: 130, y: 1098, label: "取消" },
  { ...goldButton, var: "btnSure", langCode: 804001, x: 390, y: 1098, label: "确定" },
  { ...dialogHint, x: 160, y: 1230, width: 400 },
]) {}
