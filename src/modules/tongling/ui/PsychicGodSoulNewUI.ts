/*
 * Lays out the soul page on top of CardPage: two columns of four slots, and below them a box for
 * the origin with its card, lock, level and three skills. Positions inside that box count from its
 * corner at 50, 962, so moving the box moves them all.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { CardPage } from "../../ride/skin/CardPage";
import { SkillIcon } from "../../skill/SkillIcon";
import { GodSoulCardItem } from "../soul/GodSoulCardItem";
import { GodSoulSlot } from "../soul/GodSoulSlot";

/**
 * With a slot 106 wide the right column ends at 700, as far from an edge at 720 as the left one is
 * from 0.
 */
const [LEFT, RIGHT] = [20, 594];
/**
 * The rows fall at 170, 284, 398 and 512.
 */
const [TOP, STEP] = [170, 114];

/**
 * Skills stand at 172, 310 and 448. The step must stay above the caption width of 120, or the
 * captions would overlap.
 */
const SKILL_STEP = 138;
const skill = { type: SkillIcon, y: 66, scaleX: 0.72, scaleY: 0.72 } as const;
/**
 * Each caption starts 21 left of its skill, so the two rows must be moved together.
 */
const caption = { type: "Text", y: 148, width: 120, align: "center", fontSize: 20, color: "#b8bfc9" } as const;

/** The souls of a skin stand on both sides of it, their origin lies below. */
export class PsychicGodSoulNewUI extends layout(CardPage, {}, [
  { type: GodSoulSlot, var: "box1", x: LEFT, y: TOP },
  { type: GodSoulSlot, var: "box2", x: LEFT, y: TOP + STEP },
  { type: GodSoulSlot, var: "box3", x: LEFT, y: TOP + 2 * STEP },
  { type: GodSoulSlot, var: "box4", x: LEFT, y: TOP + 3 * STEP },
  { type: GodSoulSlot, var: "box5", x: RIGHT, y: TOP },
  { type: GodSoulSlot, var: "box6", x: RIGHT, y: TOP + STEP },
  { type: GodSoulSlot, var: "box7", x: RIGHT, y: TOP + 2 * STEP },
  { type: GodSoulSlot, var: "box8", x: RIGHT, y: TOP + 3 * STEP },
  {
    type: "Box",
    var: "box",
    x: 50,
    y: 962,
    width: 620,
    height: 172,
    child: [
      { type: GodSoulCardItem, var: "card", scaleX: 0.78, scaleY: 0.78, mouseEnabled: false },
      {
        type: "Image",
        var: "stateImg",
        name: "stateImg",
        skin: "tongling/img_lingpo_suo.png",
        x: 20,
        y: 40,
        width: 78,
        height: 78,
      },
      { type: "Box", var: "btn", name: "btn", width: 118, height: 168, mouseEnabled: true },
      { ...redDot, var: "dot", name: "dot", x: 98, y: -6 },
      {
        type: "Text",
        var: "lvlTxt",
        name: "lvlTxt",
        text: "灵魄本源",
        x: 150,
        y: 6,
        width: 240,
        fontSize: 28,
        bold: true,
        color: "#ffd592",
      },
      { type: "Text", var: "hintTxt", x: 380, y: 11, width: 240, align: "right", fontSize: 20, color: "#b8bfc9" },
      { ...skill, var: "skill1", x: 172 },
      { ...skill, var: "skill2", x: 172 + SKILL_STEP },
      { ...skill, var: "skill3", x: 172 + 2 * SKILL_STEP },
      { ...caption, var: "step1", x: 151 },
      { ...caption, var: "step2", x: 151 + SKILL_STEP },
      { ...caption, var: "step3", x: 151 + 2 * SKILL_STEP },
    ],
  },
]) {}
