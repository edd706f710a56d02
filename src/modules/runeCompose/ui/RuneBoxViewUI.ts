/*
 * Lays out the screen of the rune box: five rune slots in a ring around the box picture, and below
 * them the stage, power, attributes and rise button. The slots are generated from PLACES, and at()
 * turns a place number into the corner of its slot.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { RuneInlayItemUI } from "../../rune/ui/RuneInlayItemUI";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";

/**
 * These numbers also make the names place1 to place5; as const keeps them literal, so the names
 * stay typed.
 */
const PLACES = [1, 2, 3, 4, 5] as const;
/**
 * The centre is that of the box picture: 220 + 280 / 2 = 360 and 290 + 280 / 2 = 430. HALF turns a
 * slot's centre into its top left corner.
 */
const [CENTRE_X, CENTRE_Y, RADIUS, HALF] = [360, 430, 216, 50];
const text = { type: "Text", fontSize: 24, color: "#b8bfc9", mouseEnabled: false } as const;
/**
 * Place 1 stands at the top and the rest follow clockwise, 72 degrees apart. Place 1 gives x 360 -
 * 50 = 310 and y 430 - 216 - 50 = 164; place 2 gives 515 and 313.
 */
const at = (place: number) => {
  const angle = ((place - 1) / PLACES.length) * 2 * Math.PI - Math.PI / 2;
  return {
    x: Math.round(CENTRE_X + RADIUS * Math.cos(angle)) - HALF,
    y: Math.round(CENTRE_Y + RADIUS * Math.sin(angle)) - HALF,
  };
};

/** A box that grows with the forged runes that are melted into it. */
export class RuneBoxViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "fuwen/bg_fuwen.jpg" },
  { type: "Text", var: "titleTxt", text: "灵宝宝匣", bold: true },
  { type: "Image", skin: "fuwen/img_fuwen_xia.png", x: 220, y: 290, width: 280, height: 280 },
  ...PLACES.map((place) => ({ type: RuneInlayItemUI, var: `place${place}`, ...at(place) }) as const),
  { ...text, var: "stageTxt", y: 570, width: 720, align: "center", fontSize: 32, bold: true, color: "#ffd592" },
  {
    type: "Image",
    var: "desBtn",
    skin: "common/btn_common_wenhao.png",
    x: 650,
    y: 126,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 720 },
  { type: AttrLines, var: "attrLines", x: 40, y: 800 },
  { ...text, var: "tipTxt", y: 976, width: 720, align: "center", fontSize: 22 },
  { ...goldButton, var: "riseBtn", label: "宝匣升阶", x: 260, y: 1016 },
]) {}
