/*
 * Lays out what the great tower adds to the challenge panel: two reward boxes on the right, the
 * floor number in a centred row, and the button to fight. One builder makes both boxes from an
 * index, a background number and a y, so a change there reaches both. The picture of a finished
 * tower covers the button's place and starts hidden.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ChallengePanel } from "../ChallengePanel";
import { CopyAwardItem } from "../CopyAwardItem";

/**
 * Spread first in an element, so the element's own fields win: nameTex gets size 20 instead of 22.
 */
const text = { type: "Text", height: 32, align: "center", valign: "middle", fontSize: 22 } as const;

/** What the nearest reward of a kind is, and where it waits. */
const award = <I extends 0 | 1, B extends 1 | 2>(index: I, behind: B, y: number) =>
  ({
    type: "Box",
    var: `awardBox_${index}`,
    x: 540,
    y,
    width: 164,
    height: 244,
    child: [
      {
        type: "Image",
        var: `propBg${behind}`,
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        width: 164,
        height: 244,
      },
      { type: "Image", var: `awardNameImg_${index}`, x: 7, y: 10, width: 150, height: 40 },
      { type: CopyAwardItem, var: `awardItem_${index}`, x: 32, y: 62 },
      {
        type: "Image",
        var: `needLvImg_${index}`,
        skin: "big_tower/img_need_lv.png",
        x: 7,
        y: 194,
        width: 150,
        height: 36,
      },
      { ...text, var: `needLvTxt_${index}`, y: 196, width: 164 },
      { ...redDot, var: `m_imgRedDot${index}`, x: 146, y: -8 },
    ],
  }) as const;

/**
 * The boxes are 244 high: the first spans 214 to 458 and the second starts 16 below, at 474. Their
 * parts are told apart by var name, where the index counts from 0 but the backgrounds from 1, so
 * awardBox_0 holds propBg1.
 */
export class BigTowerViewUI extends layout(ChallengePanel, { width: 720, height: 1280 }, [
  { ...text, var: "nameTex", x: 20, y: 380, width: 164, fontSize: 20, color: "#ffffff" },
  award(0, 1, 214),
  award(1, 2, 474),
  {
    type: "HBox",
    x: 0,
    y: 768,
    height: 48,
    space: 6,
    align: "middle",
    centerX: 0,
    child: [
      { type: "Image", skin: "common/zi_shengli_di.png", width: 40, height: 44 },
      {
        type: "FontClip",
        var: "fcLv",
        skin: "common/zi_shengli_shuzi.png",
        sheet: "0123456789",
        width: 60,
        align: "center",
      },
      { type: "Image", skin: "common/zi_shengli_ceng.png", width: 40, height: 44 },
    ],
  },
  { ...goldButton, var: "challengeBtn", label: "挑战", x: 260, y: 1012 },
  {
    type: "Image",
    var: "finishLevelImg",
    skin: "big_tower/img_finish_level.png",
    x: 230,
    y: 988,
    width: 260,
    height: 120,
    visible: false,
  },
]) {}
