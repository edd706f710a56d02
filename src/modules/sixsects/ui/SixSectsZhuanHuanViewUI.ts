/*
 * Sets out the view that turns one sect into another, as two columns with an arrow between them.
 * Each column holds a heading, a card, an item and a button to pick another; below them stand the
 * cost and the button that starts the change.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { SixSectsCardItem } from "../SixSectsCardItem";
import { helpButton, outlined, plain, rowGround } from "./parts";

/**
 * The shared parts fix the height and leave `x` to each column. The right column is the left one
 * moved by 340, here from 60 to 400.
 */
const heading = { ...outlined, y: 246, width: 260, align: "center", fontSize: 26, color: "#ffe08a" } as const;
/**
 * Enlarged by half, so its place on the screen is 1.5 times its own size.
 */
const card = { type: SixSectsCardItem, y: 300, scaleX: 1.5, scaleY: 1.5 } as const;
const weapon = { type: BaseItem, y: 584 } as const;
/**
 * Its width of 160 at x 110 centres it on 190, as the heading of 260 at x 60 is.
 */
const pick = { ...jadeButton, y: 706, width: 160, height: 62, labelSize: 26 } as const;

/**
 * The arrow's centre, 324 + 36 = 360, is the middle of the view and of the two columns; moving one
 * column means moving the other and the arrow.
 */
export class SixSectsZhuanHuanViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "liuzhuanyangcheng/floor_lzyc_zhuanhuan.jpg" },
  { type: "Text", var: "titleTxt", text: "六派转换", bold: true },
  helpButton,
  { ...rowGround, x: 40, y: 220, width: 640, height: 580 },
  { ...heading, text: "当前门派", x: 60 },
  { ...heading, text: "转换为", x: 400 },
  { ...card, var: "leftCardItem", x: 90 },
  { ...card, var: "rightCardItem", x: 430 },
  { type: "Image", skin: "liuzhuanyangcheng/btn_lzyc_jiantou.png", x: 324, y: 392, width: 72, height: 72 },
  { ...weapon, var: "leftChangeItem", x: 140 },
  { ...weapon, var: "rightChangeItem", x: 480 },
  { ...pick, var: "btnChangeLeft", label: "更换", x: 110 },
  { ...pick, var: "btnChangeRight", label: "更换", x: 450 },
  { ...plain, text: "魂装、部位等级与技能等级全部转入目标门派", y: 830, width: 720, align: "center" },
  { type: BaseItem, var: "costItem", x: 310, y: 880 },
  { ...goldButton, var: "btnChange", label: "转换", x: 260, y: 1028 },
]) {}
