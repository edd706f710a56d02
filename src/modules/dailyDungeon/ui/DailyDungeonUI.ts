/*
 * Lays out the window of the daily copies from top to bottom: title, a banner with its pay button,
 * the list of copies, and a bottom strip with the month card and the one-key buttons. It holds no
 * behaviour; a subclass reaches the elements through their names. Texts with a langCode also carry
 * a literal text.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

/**
 * Shared by the two lines beside the month card, which differ in text, height and colour.
 */
const label = { type: "Text", align: "center", fontSize: 20 } as const;

/**
 * Positions inside a box count from the box. In goTop, btnPay spans x 484 to 640 and imgHasPay 500
 * to 620, so they cover each other if both are shown. The list takes y 262 to 1052 and ends just
 * above the strip at 1064; with rows of 184 and gaps of 12, four whole rows need 772 of its 790. A
 * change in the height of the banner or the rows has to keep these sums. oneKeyTzBtn starts hidden
 * and appears only if code shows it.
 */
export class DailyDungeonUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "资源", langCode: 320001, bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: "Box",
    var: "goTop",
    x: 30,
    y: 136,
    width: 660,
    height: 112,
    child: [
      { type: "Image", var: "imgAd", skin: "lilian/img_ziyuan_mishu.png", width: 660, height: 112 },
      {
        ...goldButton,
        var: "btnPay",
        label: "前往激活",
        langCode: 320004,
        x: 484,
        y: 26,
        width: 156,
        height: 60,
        labelSize: 24,
      },
      { type: "Image", var: "imgHasPay", skin: "lilian/img_ziyuan_yijihuo.png", x: 500, y: 8, width: 120, height: 96 },
    ],
  },
  { type: "List", var: "list", x: 30, y: 262, width: 660, height: 790, repeatX: 1, spaceY: 12, vScrollBarSkin: "" },
  {
    type: "Box",
    x: 30,
    y: 1066,
    child: [
      { type: "Image", var: "btnMonthCard", skin: "common/icon_common_yueka.png", width: 64, height: 64 },
      { ...label, var: "txtAddBuff", text: "收益+20%", langCode: 320006, x: 64, y: 8, width: 110, color: "#2be45c" },
      { ...label, var: "txtKaitong", text: "已开通", langCode: 320007, x: 64, y: 36, width: 110, color: "#b8bfc9" },
    ],
  },
  { ...jadeButton, var: "oneKeyTzBtn", label: "一键挑战", langCode: 320002, x: 40, y: 1064, visible: false },
  { ...goldButton, var: "oneKeySdBtn", label: "一键扫荡", langCode: 320003, x: 260, y: 1064 },
  {
    type: "Text",
    var: "activeText",
    text: "激活专属秘书后可扫荡",
    langCode: 320005,
    x: 474,
    y: 1088,
    width: 220,
    fontSize: 20,
    color: "#2be45c",
    underline: true,
    mouseEnabled: true,
  },
]) {}
