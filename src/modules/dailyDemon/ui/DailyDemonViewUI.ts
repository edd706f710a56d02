/*
 * Lays out the demon panel as two blocks of the same build, minor monsters above and bosses below.
 * Shared pieces are spread into both, and their heights are offsets from the top of the block, so
 * moving a block takes one number. DailyDemonPanel extends the class and reaches the widgets by
 * their var names.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { NamedItem } from "../../item/NamedItem";

/**
 * The literal types matter: they turn the template below into itemLeft1 to itemLeft4 instead of a
 * plain string, and the panel reads the slots under those names.
 */
const SLOTS = [1, 2, 3, 4] as const;
const frame = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  x: 30,
  width: 660,
  height: 470,
} as const;
const heading = {
  type: "Text",
  x: 200,
  width: 320,
  align: "center",
  fontSize: 30,
  bold: true,
  color: "#ffd592",
  stroke: 3,
  strokeColor: "#2a1608",
} as const;
/**
 * Takes mouse input although it is an Image, because the panel listens for clicks on it.
 */
const help = {
  type: "Image",
  skin: "common/btn_common_wenhao.png",
  x: 628,
  width: 48,
  height: 48,
  mouseEnabled: true,
} as const;
const picture = { type: "Image", x: 46, width: 628, height: 170 } as const;
const line = { type: "HTMLDivElement", x: 60, width: 600, height: 34, mouseEnabled: false } as const;
/**
 * A frame is 470 high, so the upper block ends at 126 + 470 = 596 and leaves 24 before the lower
 * one at 620.
 */
const [MINOR, BOSS] = [126, 620];

/**
 * The slots get x 104, 242, 380 and 518 here, but DailyDemonPanel sets x again to centre as many
 * as there are rewards. In spread entries a later key wins, so own values must follow the spread.
 */
export class DailyDemonViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "daily_demon/bg_fumo.jpg" },
  { type: "Text", var: "titleTxt", text: "每日伏魔", bold: true },
  { ...frame, y: MINOR },
  { ...picture, skin: "daily_demon/banner_fumo_xiaoyao.png", y: MINOR + 14 },
  { ...heading, text: "降服小妖", y: MINOR + 24 },
  { ...help, var: "dailyRulerBtn", y: MINOR + 14 },
  { ...line, var: "killNumberTxt", x: 160, y: MINOR + 192 },
  { ...line, var: "txtdescTarget", y: MINOR + 226 },
  ...SLOTS.map(
    (i) =>
      ({ type: NamedItem, var: `itemLeft${i}`, x: 104 + (i - 1) * 138, y: MINOR + 258, nameVisible: true }) as const,
  ),
  {
    ...goldButton,
    var: "getBtn",
    label: "领取",
    x: 260,
    y: MINOR + 394,
    height: 66,
    child: [{ ...redDot, var: "minorRP", x: 182, y: -10 }],
  },
  { ...frame, y: BOSS },
  { ...picture, skin: "daily_demon/banner_fumo_yaowang.png", y: BOSS + 14 },
  { ...heading, text: "诛灭妖王", y: BOSS + 24 },
  { ...help, var: "bossRulerBtn", y: BOSS + 14 },
  { ...line, var: "killNumberTxtBoss", x: 160, y: BOSS + 192 },
  { ...line, var: "txtdescTargetBoss", y: BOSS + 226 },
  ...SLOTS.map(
    (i) =>
      ({ type: NamedItem, var: `itemRight${i}`, x: 104 + (i - 1) * 138, y: BOSS + 258, nameVisible: true }) as const,
  ),
  {
    ...goldButton,
    var: "getBossBtn",
    label: "领取",
    x: 260,
    y: BOSS + 394,
    height: 66,
    child: [{ ...redDot, var: "bossRP", x: 182, y: -10 }],
  },
]) {}
