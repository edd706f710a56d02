/*
 * Lays out the entrance to the wave copy on top of CopyEntrance, taking the parts for privileges,
 * attempts and merging from the layout shared with other entrances. Children are drawn in the
 * order listed, so the background must stay first and merging lies over the rest.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { CopyEntrance } from "../../lilian/CopyEntrance";
import { RankBox } from "../../lilian/RankBox";
import { attempts, merging, privileges } from "../../lilian/ui/entranceParts";
import { CommonAdWidget } from "../../ride/CommonAdWidget";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { teamRow, teamText } from "./teamParts";

/**
 * The lower half is stacked by fixed heights: the record box ends at 740, the frame spans 752 to
 * 1126, and the rewards end at 911, above the attempts placed at 932. The avatar box sits at 360,
 * the middle of the 720 width, and takes no mouse input, so it doesn't block what lies beneath.
 */
export class TeamBattleViewUI extends layout(CopyEntrance, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { type: "Image", var: "bgImg", skin: "team/bg_shichao.jpg", width: 720, height: 1280, mouseEnabled: true },
  { ...pageTitle, text: "尸潮古道" },
  { type: CommonAdWidget, var: "commonAd", x: 24, y: 120 },
  { type: "Box", var: "avatarBox", x: 360, y: 570, mouseEnabled: false },
  { type: RankBox, var: "rankBox", x: 539, y: 82 },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 24, y: 40, width: 56, height: 56 },
  {
    type: "Button",
    var: "moreBtn",
    skin: "team/btn_zudui_gengduo.png",
    stateNum: 1,
    x: 24,
    y: 330,
    width: 88,
    height: 88,
  },
  ...privileges(320),
  {
    type: "Box",
    var: "goMaxRecord",
    x: 230,
    y: 690,
    width: 260,
    height: 50,
    child: [
      { ...teamRow, width: 260, height: 50 },
      { ...teamText, var: "maxRecordText", y: 8, width: 260, align: "center", color: "#ffd592" },
    ],
  },
  { ...actionFrame, y: 752, height: 374 },
  { ...teamText, text: "每波奖励", x: 260, y: 768, width: 200, align: "center", color: "#ffd592" },
  { type: "Box", var: "spAward", x: 40, y: 812, width: 640, height: 99 },
  ...attempts(932),
  { ...jadeButton, var: "createRoomBtn", label: "创建房间", x: 130, y: 994 },
  { ...goldButton, var: "matchBtn", label: "快速匹配", x: 400, y: 994, guideCompId: 56 },
  merging,
]) {}
