/*
 * Lays out a won result that is graded by up to three stars, with rewards, two rows about the
 * weekly card and a hint below the rest. The common frame stacks the blocks, and LeavingResult
 * supplies the behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { CompItemList } from "../comp/CompItemList";
import { CompTitleItem } from "../comp/CompTitleItem";
import { LeavingResult } from "../LeavingResult";
import { resultEntry, resultFrame } from "./resultFrame";
import { resultLine } from "./resultParts";

/** By their middle, so that they can come down on their places. */
const star = { type: "Image", y: 84, width: 104, height: 104, anchorX: 0.5, anchorY: 0.5 } as const;
/**
 * The dark and the lit stars differ only in their skin, so a lit one covers its dark one
 * completely.
 */
const dark = { ...star, skin: "lilian/icon_shilian_nandu2.png" } as const;
const lit = { ...star, skin: "lilian/icon_shilian_nandu1.png" } as const;
/**
 * Spread after the star, these win over its fields: the middle star gets y 66 instead of 84 and
 * stands 18 higher than its neighbours.
 */
const [LEFT, MIDDLE, RIGHT] = [{ x: 220 }, { x: 360, y: 66 }, { x: 500 }] as const;

/**
 * The dark stars come first and have no var: they always stay, and hiding star1 to star3 uncovers
 * them. goMonth, which offers the card, and lblMonthActive, which tells that it is active, both
 * start hidden, so neither appears until the view has decided which one applies. The box around
 * tip keeps 78 units of room below them.
 */
export class PetWinViewUI extends layout(
  LeavingResult,
  { width: 720, height: 1280 },
  [
    ...resultFrame([
      { type: CompTitleItem, var: "gradeTitle" },
      {
        type: "Box",
        var: "starBox",
        width: 720,
        height: 150,
        child: [
          { ...dark, ...LEFT },
          { ...dark, ...MIDDLE },
          { ...dark, ...RIGHT },
          { ...lit, ...LEFT, var: "star1" },
          { ...lit, ...MIDDLE, var: "star2" },
          { ...lit, ...RIGHT, var: "star3" },
        ],
      },
      { type: CompTitleItem, var: "rewardTitle" },
      { type: CompItemList, var: "spAward" },
      {
        type: "Box",
        var: "goMonth",
        width: 720,
        height: 76,
        visible: false,
        child: [
          {
            type: "Image",
            var: "btnMonthCard",
            skin: "common/icon_common_yueka.png",
            x: 130,
            y: 6,
            width: 64,
            height: 64,
          },
          { ...resultLine, text: "激活周卡可额外获得奖励", x: 206, y: 24, fontSize: 24 },
          {
            ...resultLine,
            var: "lblMonthCard",
            text: "前往激活",
            x: 494,
            y: 24,
            fontSize: 24,
            color: "#2be45c",
            underline: true,
          },
        ],
      },
      {
        ...resultLine,
        var: "lblMonthActive",
        text: "已激活周卡奖励",
        width: 720,
        height: 44,
        align: "center",
        fontSize: 24,
        color: "#2be45c",
        visible: false,
      },
      { type: "Box", width: 720, height: 78, child: [{ ...dialogHint, var: "tip", y: 12, width: 720 }] },
    ]),
  ],
  [resultEntry],
) {}
