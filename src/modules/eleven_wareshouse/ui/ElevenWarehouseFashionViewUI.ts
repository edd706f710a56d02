/*
 * Lays out the wardrobe: shelves at the top, up to five suit buttons below, then an avatar with
 * three suit pieces around it, and the suit's power, attributes, demands, cost and button at the
 * bottom. Lines and lamps join the pieces to the avatar, and all of them are placed from the same
 * four coordinates.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { CostSlot } from "../../widgets/CostSlot";
import { SuitButton } from "../SuitButton";
import { SuitMember } from "../SuitMember";

/**
 * A member is 120 wide, so both columns keep a margin of 24: 576 + 120 = 696 of 720.
 */
const [LEFT, RIGHT] = [24, 576];
const [UPPER, LOWER] = [424, 630];
/**
 * On the left a line runs from 148 to 244 and its lamp starts at 236, covering the end. Both are
 * centred on the same height, for the upper row 479.
 */
const line = { type: "Image", skin: "elevenWarehouse/img_xian.png", width: 96, height: 10 } as const;
const lamp = { type: "Image", skin: "elevenWarehouse/img_dian.png", width: 34, height: 34 } as const;
/**
 * The suit buttons start hidden and without an x, so the panel must place and show as many as a
 * shelf has suits.
 */
const buttons = { type: SuitButton, visible: false } as const;

/**
 * The avatar box covers the area of the shelves and suit buttons listed before it, which is why it
 * takes no mouse input.
 */
export class ElevenWarehouseFashionViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "elevenWarehouse/bg_yigui.jpg" },
  { type: "Text", var: "titleTxt", text: "衣柜", bold: true },
  { type: "Box", var: "itemPanel", x: 20, y: 132, width: 680, height: 100 },
  {
    type: "Box",
    var: "btnCon",
    x: 20,
    y: 246,
    width: 680,
    height: 150,
    child: [
      { ...buttons, var: "btn1" },
      { ...buttons, var: "btn2" },
      { ...buttons, var: "btn3" },
      { ...buttons, var: "btn4" },
      { ...buttons, var: "btn5" },
    ],
  },
  { type: "Box", var: "conAvatar", width: 720, height: 860, mouseEnabled: false },
  { ...line, var: "lineImg1", x: LEFT + 124, y: UPPER + 50 },
  { ...line, var: "lineImg2", x: LEFT + 124, y: LOWER + 50 },
  { ...line, var: "lineImg3", x: RIGHT - 100, y: UPPER + 50 },
  { ...lamp, var: "dianImg1", x: LEFT + 212, y: UPPER + 38 },
  { ...lamp, var: "dianImg2", x: LEFT + 212, y: LOWER + 38 },
  { ...lamp, var: "dianImg3", x: RIGHT - 126, y: UPPER + 38 },
  { type: SuitMember, var: "member1", x: LEFT, y: UPPER },
  { type: SuitMember, var: "member2", x: LEFT, y: LOWER },
  { type: SuitMember, var: "member3", x: RIGHT, y: UPPER },
  { type: "Image", var: "stateImg", skin: "elevenWarehouse/img_weijihuo.png", x: 566, y: 660, width: 140, height: 80 },
  { type: CompPower, var: "compPower", centerX: 0, y: 818 },
  { type: AttrLines, var: "attrLines", x: 40, y: 884 },
  { type: "HTMLDivElement", var: "requestTxt", x: 44, y: 1016, width: 360, height: 34, mouseEnabled: false },
  { type: "HTMLDivElement", var: "proTxt", x: 44, y: 1060, width: 360, height: 34, mouseEnabled: false },
  { type: CostSlot, var: "costSlot", x: 414, y: 1010, scaleX: 0.8, scaleY: 0.8 },
  { ...goldButton, var: "getBtn", label: "激活", x: 508, y: 1022, width: 176, height: 70 },
]) {}
