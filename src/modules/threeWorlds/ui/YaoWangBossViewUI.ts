/*
 * Lays out the page for the single boss of the player's era, as the static part under
 * YaoWangBossPanel. Most of it comes from parts shared with other boss pages, placed by the
 * numbers handed to them. The reward list is not listed, since the panel creates and adds it; the
 * model belongs in conAvatar.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, namePlate, pageTitle, plateText } from "../../ride/ui/pageParts";
import {
  bossGround,
  bossTicks,
  bossTools,
  pageText,
  previewButton,
  sayBox,
  sidePlate,
  timesLeft,
} from "../../zongzi/ui/bossPageParts";
import { homeTabs } from "../../zongzi/ui/homeTabs";
import { healthParts } from "./healthParts";

/**
 * The plate on the left runs from y 250 to 400 and holds the first place: its heading, name,
 * damage and the rankBtn link, which ends at 358 + 34 = 392. That link is a plain text, so it has
 * to enable the mouse for the panel's click listener. The dot rpImg is a child of roleLight, so it
 * moves with the button and disappears when the panel hides it.
 */
export class YaoWangBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_kuafu.jpg" },
  { ...pageTitle, text: "跨服首领" },
  homeTabs,
  { type: "Image", var: "icon_jieshu", x: 285, y: 106, width: 150, height: 56 },
  { type: "Box", var: "conAvatar", x: 360, y: 650, mouseEnabled: false },
  { ...sidePlate, y: 250, height: 150 },
  { ...pageText, text: "伤害第一", x: 14, y: 260, width: 160, align: "center", fontSize: 20, color: "#ffd592" },
  { ...pageText, var: "player_name", x: 14, y: 292, width: 160, align: "center", color: "#ffffff" },
  { ...pageText, var: "player_harm", x: 14, y: 322, width: 160, align: "center", fontSize: 20, color: "#ff9c78" },
  {
    type: "Text",
    var: "rankBtn",
    text: "查看排行",
    x: 14,
    y: 358,
    width: 160,
    height: 34,
    align: "center",
    fontSize: 20,
    color: "#2be45c",
    underline: true,
    mouseEnabled: true,
  },
  {
    type: "Button",
    var: "roleLight",
    skin: "zongzi/btn_zongzi_guanghuan.png",
    x: 50,
    y: 420,
    width: 80,
    height: 92,
    child: [{ ...redDot, var: "rpImg", x: 60, y: -6 }],
  },
  ...bossTools(250),
  { ...previewButton, var: "Btnyulan", y: 550 },
  sayBox(190, 250),
  { ...namePlate, x: 195, y: 656 },
  { ...plateText, var: "nameTxt", x: 195, y: 656, width: 330 },
  { ...actionFrame, y: 716, height: 346 },
  ...healthParts(35, 734, 650),
  ...bossTicks(50, 974),
  { ...goldButton, var: "gotoBtn", label: "挑战", guideCompId: 65, x: 260, y: 976 },
  ...timesLeft("挑战次数", 976),
]) {}
