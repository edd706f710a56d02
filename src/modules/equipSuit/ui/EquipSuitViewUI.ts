/*
 * Lays out the 720 by 1280 suit window and defines the small attribute row used in its list. From
 * top to bottom come the class list, the stars and part slots, the skill and reward, three grade
 * buttons, the texts with the attribute list, and the activate button. Numbered parts are
 * generated from PARTS and GRADES, so their names and positions follow from the number. Apart from
 * the attribute row, which fills itself from its data, nothing here sets changing content.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { SkillIcon } from "../../skill/SkillIcon";
import { EquipSuitTclassItem } from "../EquipSuitTclassItem";

/**
 * These are the same numbers as SUIT_PARTS in suitRules, and they name starImg1 to starImg8 and
 * item1 to item8. The const assertion keeps them as literal types, so the generated names stay
 * exact types instead of plain strings.
 */
const PARTS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/**
 * One button with icon, two labels, lock and red dot is made per number. The layout gives the
 * buttons no x, so their spread across btnCon isn't settled here.
 */
const GRADES = [1, 2, 3] as const;
/**
 * Shared text style, spread first into each entry so that the entry can add its own size, colour
 * and place.
 */
const small = {
  type: "Text",
  align: "center",
  bold: true,
  stroke: 3,
  strokeColor: "#0a1416",
  mouseEnabled: false,
} as const;

interface AttrRow {
  readonly name: string;
  readonly value: string;
  /** "" for none. */
  readonly gain: string;
}

/**
 * Two rows of 310 with a gap of 10 fill the list's width of 630, and two lines of 30 with a gap of
 * 2 take 62 of its 64 pixels. Four attributes therefore fit without scrolling; a change of size
 * here has to be matched in m_list.
 */
class SuitAttrUI extends layout(ItemRender<AttrRow>, { width: 310, height: 30 }, [
  { type: "Text", var: "attNameTxt_0", width: 80, fontSize: 22, color: "#b8bfc9" },
  { type: "Text", var: "attValueTxt_0", x: 84, width: 100, fontSize: 22, color: "#ffffff" },
  {
    type: "Box",
    var: "nextLightBox",
    x: 186,
    child: [
      { type: "Image", var: "arrImg_0", skin: "common/icon_zongzi_jiantougreen.png", y: 2, width: 22, height: 22 },
      { type: "Text", var: "attProValueTxt_0", x: 28, width: 90, fontSize: 22, color: "#2be45c" },
    ],
  },
]) {}

/** An attribute, and what the next lit part adds to it. */
class SuitAttr extends SuitAttrUI {
  override setData(row: AttrRow | null): void {
    super.setData(row);
    // A cell that is given null keeps its last texts, as only the base class is told.
    if (!row) return;
    this.attNameTxt_0.text = row.name;
    this.attValueTxt_0.text = row.value;
    this.attProValueTxt_0.text = row.gain;
    // Arrow and gain sit in one box, so an empty gain hides both.
    this.nextLightBox.visible = row.gain !== "";
  }
}

/**
 * Odd parts stand in the left column at x 40, even ones in the right at x 580, two to a line:
 * parts 1 and 2 at y 316, parts 7 and 8 at 316 + 3 * 114 = 658. The stars run in one row from x
 * 216 for part 1 to 216 + 7 * 36 = 468 for part 8.
 */
export class EquipSuitViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "equip_suit/bg_syc_taozhuang.jpg" },
  { type: "Text", var: "titleTxt", text: "套装", bold: true },
  {
    type: "Image",
    var: "aboutBtn",
    skin: "common/btn_common_wenhao.png",
    x: 640,
    y: 60,
    width: 44,
    height: 44,
    mouseEnabled: true,
  },
  {
    type: "Box",
    var: "itemPanel",
    x: 34,
    y: 112,
    width: 652,
    height: 150,
    child: [
      {
        type: "List",
        var: "classList",
        width: 652,
        height: 150,
        repeatY: 1,
        spaceX: 10,
        selectEnable: true,
        hScrollBarSkin: "",
        cell: EquipSuitTclassItem,
      },
    ],
  },
  ...PARTS.map(
    (i) =>
      ({
        type: "Image",
        var: `starImg${i}`,
        skin: "common/img_common_xingxing.png",
        x: 216 + (i - 1) * 36,
        y: 270,
        width: 34,
        height: 34,
      }) as const,
  ),
  { type: "Box", var: "content", x: 360, y: 700, mouseEnabled: false },
  ...PARTS.map(
    (i) => ({ type: "Box", var: `item${i}`, x: i % 2 ? 40 : 580, y: 316 + Math.floor((i - 1) / 2) * 114 }) as const,
  ),
  { type: "Image", var: "stateImg", skin: "common/img_common_yiwancheng.png", x: 296, y: 312, width: 128, height: 90 },
  { type: SkillIcon, var: "skill", x: 176, y: 660 },
  { type: BaseItem, var: "rewardIcon", x: 450, y: 660, scaleX: 0.9, scaleY: 0.9 },
  { type: "Image", var: "imgGot", skin: "common/img_common_yilingqu.png", x: 446, y: 670, width: 98, height: 70 },
  { type: "Image", var: "skilliconImg", x: 176, y: 660, visible: false, child: [{ ...redDot, var: "img_awardRP" }] },
  {
    type: "Box",
    var: "btnCon",
    y: 772,
    width: 720,
    height: 120,
    child: GRADES.map(
      (i) =>
        ({
          type: "Image",
          var: `btn${i}`,
          skin: "equip_suit/btn_syc_xingji.png",
          width: 120,
          height: 120,
          mouseEnabled: true,
          child: [
            { type: "Image", var: `imgBtn${i}`, x: 28, y: 8, width: 64, height: 64 },
            { ...small, var: `txtBtnLabel${i}`, y: 70, width: 120, fontSize: 18, color: "#ffffff" },
            { ...small, var: `txtBtnNum${i}`, y: 94, width: 120, fontSize: 18 },
            {
              type: "Image",
              var: `lockImg${i}`,
              skin: "common/icon_common_suo.png",
              x: 42,
              y: 22,
              width: 36,
              height: 40,
            },
            { ...redDot, var: `imgRp${i}`, x: 102, y: -8 },
          ],
        }) as const,
    ),
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 900,
    width: 660,
    height: 182,
  },
  { type: "HTMLDivElement", var: "txtDesc", x: 45, y: 910, width: 630, height: 32, mouseEnabled: false },
  { type: "HTMLDivElement", var: "requestTxt", x: 45, y: 944, width: 630, height: 32, mouseEnabled: false },
  { ...small, var: "attrcountTxt", y: 980, width: 720, fontSize: 22, color: "#ffd592" },
  {
    type: "List",
    var: "m_list",
    x: 52,
    y: 1010,
    width: 630,
    height: 64,
    repeatX: 2,
    spaceX: 10,
    spaceY: 2,
    vScrollBarSkin: "",
    cell: SuitAttr,
  },
  {
    ...goldButton,
    var: "getBtn",
    label: "一键激活",
    x: 260,
    y: 1088,
    child: [{ ...redDot, var: "activeRP", x: 182, y: -10 }],
  },
]) {}
