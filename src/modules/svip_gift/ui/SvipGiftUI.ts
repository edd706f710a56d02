/*
 * Lays out the gift window at 720 by 1280: the stage with the figure on top, then the list of
 * packs, the rewards and the buy buttons. Each var becomes a member that SvipGiftPanel fills, so
 * renaming one here breaks the panel. Later children lie over earlier ones, which is why the texts
 * and skill icons follow the stage picture, its frame and conAvatar. Numbered members such as
 * item1 to item6 come from mapped tuples, whose literal types keep the names known to the
 * compiler.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { SkillIcon } from "../../skill/SkillIcon";
import { CompPower } from "../../widgets/CompPower";
import { PageStrip } from "../../widgets/PageStrip";
import { SvipDhftItem } from "../SvipDhftItem";

/**
 * Spread first in each text, so that keys written after it win: nameTxt ends up with fontSize 32
 * instead of 24.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * An outline for texts that lie on the stage picture.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The line beside a skill icon. It steps by 92 like the icons and starts 20 lower: the first icon
 * is at y 276, its text at 296.
 */
const condition = { ...text, ...onPicture, width: 120, fontSize: 20, color: "#ffd592" } as const;
/**
 * With x 30 and the width of 660 given at its use, the margins on both sides of the 720 are equal.
 */
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 30 } as const;
/**
 * Shared by the picture, conAvatar and the panel, which clips and centres the figure by it. The
 * frame reaches 4 further on each side, so it measures 656 by 478 at (32, 168).
 */
export const STAGE = { x: 36, y: 172, width: 648, height: 470 } as const;

/** One pack large, with the look that it brings, and the others of its type below. */
export class SvipGiftUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "SVIP礼包", bold: true },
  { type: PageStrip, var: "strip", x: 30, y: 104, width: 660 },
  { type: "Image", skin: "vip/bg_vip_stage.jpg", ...STAGE },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: STAGE.x - 4,
    y: STAGE.y - 4,
    width: STAGE.width + 8,
    height: STAGE.height + 8,
  },
  { type: "Box", var: "conAvatar", ...STAGE, mouseEnabled: false },
  { ...text, ...onPicture, var: "nameTxt", x: 60, y: 186, width: 400, fontSize: 32, bold: true, color: "#ffd592" },
  { ...text, ...onPicture, var: "describeTxt", x: 60, y: 230, width: 600, color: "#ffffff" },
  { ...text, ...onPicture, var: "timeTxt", x: 460, y: 186, width: 200, align: "right", color: "#2be45c" },
  ...([1, 2, 3, 4, 5] as const).map(
    (place) =>
      ({ type: SkillIcon, var: `sitem${place}`, x: 60, y: 184 + place * 92, scaleX: 0.7, scaleY: 0.7 }) as const,
  ),
  ...([1, 2, 3, 4, 5] as const).map(
    (place) => ({ ...condition, var: `scondition${place}`, x: 142, y: 204 + place * 92 }) as const,
  ),
  { type: CompPower, var: "compPower", x: 330, y: 572 },
  { ...jadeButton, var: "showBtn", label: "展示", x: 564, y: 570, width: 104, height: 54, labelSize: 24 },
  {
    type: "List",
    var: "list",
    y: 656,
    height: 140,
    repeatY: 1,
    spaceX: 10,
    selectEnable: true,
    hScrollBarSkin: "",
    cell: SvipDhftItem,
  },
  { ...ground, y: 806, width: 660, height: 132 },
  ...([1, 2, 3, 4, 5, 6] as const).map(
    (place) =>
      ({ type: BaseItem, var: `item${place}`, x: 48 + (place - 1) * 106, y: 824, scaleX: 0.95, scaleY: 0.95 }) as const,
  ),
  { ...text, var: "sviplimitTxt", x: 30, y: 948, width: 660, align: "center" },
  { ...goldButton, var: "buyBtn", x: 260, y: 1034 },
  {
    type: "Box",
    var: "groupBox",
    x: 390,
    y: 992,
    width: 240,
    height: 116,
    child: [
      { ...text, var: "priceTxt", width: 240, align: "center", fontSize: 20, color: "#ffd592" },
      { ...jadeButton, var: "buyGroupBtn", y: 42, width: 240 },
    ],
  },
]) {}
