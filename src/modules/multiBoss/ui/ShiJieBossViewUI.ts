/*
 * Lays out a full page for a field boss around a large figure, with last round's first player at
 * the left, tools beside the figure, and the challenge button with its count below. Shared boss
 * parts come from helpers, and only the places and texts that differ are given here.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, namePlate, pageTitle, plateText } from "../../ride/ui/pageParts";
import { bossTabs } from "../../single_boss/ui/bossTabs";
import { CompHead } from "../../widgets/CompHead";
import {
  bossGround,
  bossTicks,
  bossTools,
  pageText,
  previewButton,
  reviveText,
  sayBox,
  sidePlate,
} from "../../zongzi/ui/bossPageParts";
import { layerArrow } from "../../zongzi/ui/layerArrow";

/**
 * In each entry the later keys win over the spread ones, so the order matters. player_head_icon
 * and compHead share the spot 38, 360, and compHead starts hidden, so that one can take the
 * other's place. conAvatar takes no mouse input, which keeps the figure from catching taps. The
 * red dot is a child of killBtn, so its x and y count from the button.
 */
export class ShiJieBossViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_yewai.jpg" },
  { ...pageTitle, text: "野外首领" },
  bossTabs,
  { ...layerArrow, var: "preBtn", x: 84, y: 214, scaleX: -1 },
  { ...layerArrow, var: "nextBtn", x: 636, y: 214 },
  { type: "Box", var: "conAvatar", x: 360, y: 650, mouseEnabled: false },
  { ...sidePlate, y: 316, height: 208 },
  { ...pageText, text: "上轮第一", x: 14, y: 324, width: 160, align: "center", fontSize: 20, color: "#ffd592" },
  { type: "Image", var: "player_head_icon", x: 38, y: 360, width: 112, height: 112 },
  { type: CompHead, var: "compHead", x: 38, y: 360, visible: false },
  {
    ...pageText,
    var: "lastFirstTxt",
    text: "虚位以待",
    x: 14,
    y: 484,
    width: 160,
    align: "center",
    fontSize: 20,
    color: "#ffffff",
  },
  ...bossTools(316),
  { ...previewButton, var: "Btnyulan", y: 616 },
  sayBox(180, 318),
  { ...namePlate, x: 195, y: 656 },
  { ...plateText, var: "bossName", x: 195, y: 656, width: 330 },
  { ...reviveText, var: "reviveTxt", x: 160, y: 620, width: 400 },
  { ...actionFrame, y: 716, height: 410 },
  ...bossTicks(50, 984),
  {
    ...goldButton,
    var: "killBtn",
    label: "挑战",
    guideCompId: 62,
    x: 260,
    y: 974,
    child: [{ ...redDot, var: "rpImg", x: 182, y: -8 }],
  },
  { ...pageText, var: "challengeTxt", text: "挑战次数", x: 264, y: 1056, width: 110 },
  { ...pageText, var: "timesTxt", x: 374, y: 1056, width: 90, fontSize: 24, bold: true },
  { ...pageText, var: "cdTxt", x: 210, y: 1086, width: 300, align: "center", fontSize: 20 },
]) {}
