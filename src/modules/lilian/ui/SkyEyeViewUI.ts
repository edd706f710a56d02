/*
 * Lays out the sky-eye trial on top of CopyEntrance, which it shares with the daily trials.
 * Difficulties are listed at the top, the first victor and the record surround the boss, and the
 * frame below compares fighting power and offers a team or a solo challenge. Attempts, privileges
 * and merging come from the common entrance parts, placed here by their y.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { CompHead } from "../../widgets/CompHead";
import { CopyEntrance } from "../CopyEntrance";
import { SkyEyeCell } from "../SkyEyeCell";
import { attempts, merging, privileges } from "./entranceParts";

/**
 * Holds the common look; captions such as the first victor's override size and colour.
 */
const line = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * One picture serves both the tall victor's plate and the flat record. Its borders of 24 pixels
 * leave just 2 in the middle at a height of 50, so a lower plate would squeeze them.
 */
const plate = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;

/**
 * Four cells of 150 and 3 gaps of 12 fill the list's 636 exactly. privileges(404) puts its buttons
 * at 404 and 508, below the help button, which ends at 386. Texts in fightBox count from its
 * corner, so fightTxt at 102 stands at 162 on the page.
 */
export class SkyEyeViewUI extends layout(CopyEntrance, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", var: "bgImg", skin: "big_tower/bg_skyeye.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "天眼试炼" },
  { type: "List", var: "m_list", x: 42, y: 146, width: 636, height: 160, spaceX: 12, cell: SkyEyeCell },
  { type: "Box", var: "m_spMode", x: 360, y: 640, mouseEnabled: false },
  { ...plate, x: 20, y: 330, width: 164, height: 214 },
  { ...line, text: "首通", x: 20, y: 338, width: 164, align: "center", fontSize: 20, color: "#ffd592" },
  { type: CompHead, var: "compHead", x: 46, y: 374 },
  { ...line, var: "m_playerName", x: 20, y: 500, width: 164, align: "center", fontSize: 20, color: "#ffffff" },
  { type: "Button", var: "m_btnHelp", skin: "common/btn_common_wenhao.png", x: 624, y: 330, width: 56, height: 56 },
  ...privileges(404),
  {
    type: "Box",
    var: "goMaxRecord",
    x: 240,
    y: 694,
    width: 240,
    height: 50,
    child: [
      { ...plate, width: 240, height: 50 },
      { ...line, text: "已击败瞳主", x: 34, y: 8 },
      { ...line, var: "m_maxRecordLv", x: 166, y: 8, width: 60, bold: true, color: "#ffd592" },
    ],
  },
  { ...actionFrame, y: 752, height: 374 },
  {
    type: "Box",
    var: "fightBox",
    x: 60,
    y: 768,
    child: [
      { ...line, text: "推荐战力" },
      { ...line, var: "fightTxt", x: 102, width: 180, bold: true },
      { ...line, text: "我的战力", x: 340 },
      { ...line, var: "myFightText", x: 442, width: 180, bold: true, color: "#ffffff" },
    ],
  },
  { type: "Box", var: "m_spAward", x: 40, y: 814, width: 640, height: 99 },
  ...attempts(932),
  { ...jadeButton, var: "m_btnTeam", label: "组队挑战", x: 130, y: 994 },
  { ...goldButton, var: "m_btnSingle", label: "单人挑战", x: 390, y: 994 },
  merging,
]) {}
