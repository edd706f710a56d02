/*
 * Lays out the page with the strip of bosses, as the static part under ThreeWorldsPanel. The
 * strip, the boss model and the four ranking slots are not listed, because the panel creates them
 * and adds them itself, the last two into conAvatar and rankBox. Parts shared with other pages are
 * spread in first and then given their own place and text.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { namePlate, pageTitle, plateText } from "../../ride/ui/pageParts";
import { bossGround, pageText } from "../../zongzi/ui/bossPageParts";
import { homeTabs } from "../../zongzi/ui/homeTabs";
import { layerArrow } from "../../zongzi/ui/layerArrow";
import { healthParts } from "./healthParts";

/**
 * Dark bold text for use on the light paper; the attempts in the panel return to this same colour
 * while some are left.
 */
const inked = { ...pageText, color: "#4c5e8a", bold: true } as const;
/**
 * Its type is a class and not a name, so the layout creates a whole BaseItem for each reward.
 */
const slot = { type: BaseItem, nameVisible: false } as const;

/**
 * Both arrows use one picture, and the left one is mirrored by scaleX -1. The rankBox is 204 wide,
 * two slot steps of 102, and shrinks by 0.78 to about 159. The text rankTxt serves as a link, so
 * it enables the mouse, while conAvatar turns it off to keep the model from taking clicks.
 */
export class ThreeWorldsViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_kuafu.jpg" },
  { ...pageTitle, text: "跨服首领" },
  homeTabs,
  { ...layerArrow, var: "preBtn", x: 84, y: 146, scaleX: -1 },
  { ...layerArrow, var: "nextBtn", x: 636, y: 146 },
  { type: "Box", var: "conAvatar", x: 360, y: 650, mouseEnabled: false },
  { ...namePlate, x: 195, y: 650 },
  { ...plateText, var: "nameTxt", x: 195, y: 650, width: 330 },
  ...healthParts(230, 706, 260),
  { type: "Image", skin: "zongzi/img_zongzi_paper.png", x: 30, y: 746, width: 660, height: 226 },
  { ...inked, text: "参与奖励", x: 56, y: 762, width: 100, align: "center" },
  { ...slot, var: "_joinAward", x: 56, y: 806 },
  { ...inked, text: "击杀奖励", x: 186, y: 762, width: 100, align: "center" },
  { ...slot, var: "_killAward", x: 186, y: 806 },
  { ...inked, text: "排名奖励", x: 330, y: 762, width: 100 },
  {
    type: "Text",
    var: "rankTxt",
    text: "查看排行",
    x: 560,
    y: 764,
    width: 100,
    height: 30,
    fontSize: 22,
    color: "#1f7a2c",
    underline: true,
    mouseEnabled: true,
  },
  { type: "Box", var: "rankBox", x: 330, y: 800, width: 204, height: 160, scaleX: 0.78, scaleY: 0.78 },
  { ...inked, text: "挑战次数", x: 556, y: 850, width: 110 },
  { ...inked, var: "timesTxt", x: 556, y: 884, width: 70, fontSize: 26 },
  { type: "Button", var: "addBtn", skin: "common/btn_common_jiahao.png", x: 626, y: 880, width: 38, height: 38 },
  { ...goldButton, var: "gotoBtn", label: "挑战", guideCompId: 65, x: 260, y: 986 },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 44, width: 56, height: 56 },
]) {}
