/*
 * Lays out the talent offer: a character and title picture, a discount badge, four reward slots
 * and one buy button. The button holds two sets of contents in the same place, priceTex for money
 * and needImg with needTex for an item. TalentAwardView shows one set at a time, together with or
 * without the badge and the struck old price.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * Keeps the old price readable on the background picture.
 */
const outlined = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The four slots share this row and stand 110 apart, from x 124 to 454.
 */
const slot = { type: BaseItem, y: 470 } as const;
/**
 * As high as the button, 74, so that the vertical middle of the text is that of the button.
 */
const price = { type: "Text", height: 74, valign: "middle", fontSize: 32, bold: true, color: "#382b25" } as const;

/**
 * The frame starts at -4 and is 8 larger both ways, so it stands 4 out on each side. strikeImg
 * comes after oldPriceTex to lie across it: the text is right-aligned up to x 220, and the line
 * runs from 140 to 230.
 */
export class TalentAwardViewUI extends layout(BaseDialog, { width: 680, height: 720 }, [
  { type: "Image", skin: "talentgift/bg_tianfulibao.jpg", width: 680, height: 720, mouseEnabled: true },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: -4,
    y: -4,
    width: 688,
    height: 728,
  },
  { type: "Image", var: "roleImg", x: 10, y: 20, width: 420, height: 460 },
  { type: "Image", var: "titleImg", x: 240, y: 60, width: 420, height: 90 },
  {
    type: "Image",
    var: "goDiscount",
    skin: "talentgift/img_zhekou.png",
    x: 516,
    y: 180,
    width: 110,
    height: 110,
    child: [
      {
        type: "Text",
        var: "txtDiscount",
        text: "1折",
        width: 110,
        height: 110,
        align: "center",
        valign: "middle",
        fontSize: 36,
        bold: true,
        color: "#fff3d6",
      },
    ],
  },
  { ...slot, var: "item1", x: 124 },
  { ...slot, var: "item2", x: 234 },
  { ...slot, var: "item3", x: 344 },
  { ...slot, var: "item4", x: 454 },
  {
    type: "Text",
    var: "oldPriceTex",
    x: 70,
    y: 626,
    width: 150,
    align: "right",
    fontSize: 26,
    color: "#b8bfc9",
    ...outlined,
  },
  { type: "Image", var: "strikeImg", skin: "common/line_common_red.png", x: 140, y: 640, width: 90, height: 3 },
  {
    type: "Image",
    var: "buyImg",
    skin: "common/btn_common_huang.png",
    x: 240,
    y: 602,
    width: 200,
    height: 74,
    mouseEnabled: true,
    child: [
      { ...price, var: "priceTex", width: 200, align: "center" },
      { type: "Image", var: "needImg", x: 40, y: 15, width: 44, height: 44 },
      { ...price, var: "needTex", x: 90, width: 100 },
    ],
  },
  { ...dialogClose, x: 640, y: -16, mouseEnabled: true },
]) {}
