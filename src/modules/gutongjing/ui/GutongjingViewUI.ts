/*
 * Arranges the main page of the mirror: an avatar with the best result in the upper half, and
 * below it a framed area with score, tries, rewards, the choice of a zone and the buttons to go
 * on. Fixed parts are written out, while the four zone buttons are generated from ZONES and spread
 * into the same list.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { ground, middle, text, well } from "./parts";

/**
 * The four items follow in steps of 108 from x 152.
 */
const item = { type: BaseItem, y: 806, scaleX: 0.9, scaleY: 0.9 } as const;
/**
 * The literal tuple lets the type of each generated name stay one of zone1 to zone4 instead of a
 * plain string, so the view's fields remain typed.
 */
const ZONES = [1, 2, 3, 4] as const;

/**
 * Zone buttons stand at 62, 214, 366 and 518; the last ends at 658, which leaves the same margin
 * of 62 at both sides. The button claimBtn covers 230 to 490 in that same row, so it and the zone
 * buttons must not be shown together. Each red dot has its own position and has to be moved along
 * with its button.
 */
export class GutongjingViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ground,
  { type: "Text", var: "titleTxt", text: "古铜镜", bold: true },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 640, y: 44, width: 56, height: 56 },
  { type: "Box", var: "conAvatar", x: 360, y: 560, mouseEnabled: false },
  { ...well, x: 190, y: 622, width: 340, height: 60 },
  { ...middle, var: "bestTxt", x: 190, y: 638, width: 340, fontSize: 26, bold: true, color: "#ffd592" },
  { ...well, x: 20, y: 700, width: 680, height: 430 },
  { ...text, var: "scoreTxt", x: 44, y: 722, width: 420 },
  { ...text, var: "triesTxt", x: 470, y: 722, width: 206, align: "right" },
  { ...middle, text: "通关奖励", x: 40, y: 766, width: 640, color: "#ffd592" },
  { ...item, var: "item1", x: 152 },
  { ...item, var: "item2", x: 260 },
  { ...item, var: "item3", x: 368 },
  { ...item, var: "item4", x: 476 },
  { ...middle, var: "choiceTxt", x: 40, y: 922, width: 640, fontSize: 22 },
  ...ZONES.map(
    (i) =>
      ({
        ...jadeButton,
        var: `zone${i}`,
        x: 62 + (i - 1) * 152,
        y: 956,
        width: 140,
        height: 58,
        labelSize: 24,
      }) as const,
  ),
  { ...goldButton, var: "claimBtn", label: "领取助威奖励", x: 230, y: 952, width: 260, height: 66, labelSize: 26 },
  { ...redDot, var: "claimRp", x: 474, y: 944 },
  { ...jadeButton, var: "skillBtn", label: "武器技能", x: 130, y: 1036 },
  { ...goldButton, var: "goBtn", label: "入镜", x: 390, y: 1036 },
  { ...redDot, var: "goRp", x: 574, y: 1028 },
]) {}
