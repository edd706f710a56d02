/*
 * Lays out the page of the bosses at home: layers along the top between two arrows, bosses down
 * the left, the model in the middle and the rewards below. The lists themselves are created by the
 * panel, and listShow is only the place for one of them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, namePlate, pageTitle, plateText } from "../../ride/ui/pageParts";
import { CompPower } from "../../widgets/CompPower";
import { bossGround, bossTicks, bossTools, previewButton, reviveText, sayBox } from "./bossPageParts";
import { homeTabs } from "./homeTabs";
import { layerArrow } from "./layerArrow";

/**
 * One arrow picture serves both sides, mirrored by scaleX -1 on the left. The tools stand at 210,
 * 310 and 410, so the preview button at 510 is next in line. The name lies on its plate because
 * both have the same x and y.
 */
export class VIPBossHomeViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...bossGround, skin: "zongzi/bg_zongzi_zhijia.jpg" },
  { ...pageTitle, text: "首领之家" },
  homeTabs,
  { ...layerArrow, var: "preBtn", x: 78, y: 108, scaleX: -1 },
  { ...layerArrow, var: "nextBtn", x: 636, y: 108 },
  { type: "Box", var: "avatBox", x: 410, y: 640, mouseEnabled: false },
  { type: "Box", var: "listShow", x: 20, y: 204, width: 173, height: 805 },
  ...bossTools(210),
  { ...previewButton, var: "Btnyulan", y: 510 },
  sayBox(210, 214),
  { ...reviveText, var: "sjTxt", x: 245, y: 606, width: 330 },
  { ...namePlate, x: 245, y: 640 },
  { ...plateText, var: "bossName", x: 245, y: 640, width: 330 },
  { type: CompPower, var: "compPower", x: 380, y: 700 },
  { ...actionFrame, x: 206, y: 768, width: 500, height: 300 },
  ...bossTicks(226, 984),
  { ...goldButton, var: "goBtn", label: "前往", guideCompId: 67, x: 374, y: 1000, width: 160, height: 62 },
  { type: "HTMLDivElement", var: "svipNum", x: 540, y: 996, width: 164, height: 84, mouseEnabled: false },
]) {}
