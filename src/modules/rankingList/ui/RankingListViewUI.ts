/*
 * Lays out the ranking page: a menu of categories on the left, and beside it the three best, the
 * list of places and the player's own standing. Several parts lie on the same spot and take turns,
 * so the view's logic has to switch their visibility together.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";
import { FamilyRankingItem } from "../FamilyRankingItem";
import { PlayerRankingItem } from "../PlayerRankingItem";
import { RankBox } from "../RankBox";
import { RankContrast } from "../RankContrast";
import { RankingListBtn } from "../RankingListBtn";

/**
 * Nine-slice ground, whose border of 24 stays unstretched at any size.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const note = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * The column begins 8 to the right of the menu, which ends at 160, and stops at 704, leaving the
 * same 16 as on the left.
 */
const [LEFT, WIDE] = [168, 536];

/**
 * contrastBox covers the area of the three boxes, familyPanel has the very rectangle of rankPanel,
 * and txtTipRankRefresh starts where goMyFight does; the first of each pair named here starts
 * hidden. The boxes stand 180 apart, with the first place in the middle and 40 higher.
 */
export class RankingListViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "ranking_list/bg_paihang.jpg" },
  { type: "Text", var: "titleTxt", text: "排行", bold: true },
  {
    type: CustomList,
    var: "menuPanel",
    x: 16,
    y: 124,
    width: 144,
    height: 1010,
    itemRender: RankingListBtn,
    spaceY: 8,
  },

  { type: RankBox, var: "rankBox2", x: 168, y: 164 },
  { type: RankBox, var: "rankBox3", x: 528, y: 164 },
  { type: RankBox, var: "rankBox1", x: 348, y: 124 },

  { type: RankContrast, var: "contrastBox", x: LEFT, y: 124, visible: false },

  {
    type: CustomList,
    var: "rankPanel",
    x: LEFT,
    y: 584,
    width: WIDE,
    height: 420,
    itemRender: PlayerRankingItem,
    spaceY: 6,
  },
  {
    type: CustomList,
    var: "familyPanel",
    x: LEFT,
    y: 584,
    width: WIDE,
    height: 420,
    itemRender: FamilyRankingItem,
    spaceY: 6,
    visible: false,
  },

  { ...well, x: LEFT, y: 1014, width: WIDE, height: 116 },
  { ...note, var: "myranktxt", x: 190, y: 1034, fontSize: 24, color: "#ffd592" },
  {
    type: "HBox",
    var: "goMyFight",
    x: 190,
    y: 1078,
    space: 12,
    child: [
      { ...note, var: "myTex", text: "我的战力", underline: true, color: "#2be45c", mouseEnabled: true },
      { ...note, var: "myValueTxt", color: "#ffffff" },
    ],
  },
  { ...note, var: "txtTipRankRefresh", text: "帮会排行每日刷新", x: 190, y: 1078, visible: false },
  { ...note, text: "剩余点赞", x: 490, y: 1034, width: 140, align: "right" },
  { ...note, var: "txtRemainedSignCount", x: 636, y: 1034, width: 46, align: "right", color: "#ffffff" },
  { ...goldButton, var: "btnDashen", label: "大神奖励", x: 532, y: 1066, width: 150, height: 54, labelSize: 22 },
  { ...redDot, var: "dashenDot", x: 664, y: 1058 },
]) {}
