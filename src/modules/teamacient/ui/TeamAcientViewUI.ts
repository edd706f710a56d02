/*
 * Lays out the entrance page on top of CopyEntrance: the two ranking lists on the left, round
 * buttons on the right, and the player's own results, rewards and ways in at the bottom. Children
 * are drawn in order, so the background comes first and each plate comes before the list that
 * stands on it. TeamAcientPanel fills the parts by their `var` names.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { CopyEntrance } from "../../lilian/CopyEntrance";
import { attempts, merging, privileges } from "../../lilian/ui/entranceParts";
import { CommonAdWidget } from "../../ride/CommonAdWidget";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { TombRankRow } from "../TombRankRow";

/**
 * Spread first in each entry, so that properties written after it, such as fontSize or color,
 * override these.
 */
const text = { type: "Text", height: 30, valign: "middle", fontSize: 20, color: "#b8bfc9" } as const;
const plate = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const round = { type: "Button", width: 88, height: 88 } as const;

/**
 * Each list is 272 high, enough for the eight places the panel asks for: eight rows of 32 and
 * seven gaps of 2 make 270. The guild block repeats the player block 320 lower, so move the plate,
 * heading and list of a block together. The place of matchBtn is set again by TeamAcientPanel on
 * every opening, so a change of x here must be made there too.
 */
export class TeamAcientViewUI extends layout(CopyEntrance, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", var: "bgImg", skin: "teamacient/bg_gumu.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "组队古墓" },
  { type: CommonAdWidget, var: "commonAd", x: 24, y: 120, visible: false },
  { type: "Box", var: "avatarBox", x: 450, y: 600, mouseEnabled: false },
  { ...plate, x: 14, y: 112, width: 270, height: 312 },
  { ...text, text: "通关榜", x: 14, y: 116, width: 270, align: "center", fontSize: 22, color: "#ffd592" },
  {
    type: "List",
    var: "listRankLayer",
    x: 20,
    y: 146,
    width: 258,
    height: 272,
    repeatX: 1,
    spaceY: 2,
    cell: TombRankRow,
  },
  { ...plate, x: 14, y: 432, width: 270, height: 312 },
  { ...text, text: "帮会榜", x: 14, y: 436, width: 270, align: "center", fontSize: 22, color: "#ffd592" },
  {
    type: "List",
    var: "listRankJiazu",
    x: 20,
    y: 466,
    width: 258,
    height: 272,
    repeatX: 1,
    spaceY: 2,
    cell: TombRankRow,
  },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 640, y: 44, width: 56, height: 56 },
  { ...round, var: "btnRank", skin: "teamacient/btn_gumu_paihang.png", x: 612, y: 120 },
  {
    ...round,
    var: "btnAchievent",
    skin: "teamacient/btn_gumu_chengjiu.png",
    x: 612,
    y: 220,
    child: [{ ...redDot, var: "rpAchievemt", x: 66, y: -4 }],
  },
  ...privileges(320),
  { ...actionFrame, y: 752, height: 374 },
  { ...text, var: "txtMyRankLayer", x: 50, y: 768, width: 220 },
  { ...text, var: "txtMyRankJiazu1", x: 270, y: 768, width: 220 },
  { ...text, var: "txtMyRankJiazu2", x: 490, y: 768, width: 190 },
  { type: "Box", var: "spAward", x: 40, y: 812, width: 640, height: 99 },
  ...attempts(932),
  { ...jadeButton, var: "createRoomBtn", label: "组队房间", x: 130, y: 994 },
  { ...goldButton, var: "matchBtn", label: "快速匹配", x: 390, y: 994 },
  merging,
]) {}
