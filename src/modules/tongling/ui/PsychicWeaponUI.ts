/*
 * Adds the artefact's owner, level, attributes and hint, and the two buttons with their dots, to
 * what CardPage brings. The card list, the look and the power display come from that base class.
 * PsychicWeaponPanel writes the texts and switches the dots.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { CardPage } from "../../ride/skin/CardPage";

const text = { type: "Text", fontSize: 24, color: "#ffffff" } as const;
/**
 * Spread ahead of a part's own keys, so those win: lvTex takes fontSize 34 over the 24 of text,
 * and ownerTxt its own colour.
 */
const outlined = { bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/** The artefacts of the spirits, and the formation that four of them make. */
export class PsychicWeaponUI extends layout(CardPage, {}, [
  { ...text, ...outlined, var: "ownerTxt", x: 160, y: 112, width: 400, align: "center", color: "#ffe9b8" },
  { ...text, ...outlined, var: "lvTex", x: 34, y: 250, width: 120, fontSize: 34, color: "#fff3b4" },
  {
    type: "Button",
    var: "fzBtn",
    skin: "tongling/btn_tongling_zhenfa.png",
    x: 590,
    y: 176,
    width: 104,
    height: 104,
    child: [{ ...redDot, var: "fzDot", x: 80, y: -4 }],
  },
  { ...text, ...outlined, var: "fzTex", x: 570, y: 282, width: 144, align: "center", fontSize: 20 },
  { ...text, var: "attr1", x: 56, y: 978, width: 380 },
  { ...text, var: "attr2", x: 56, y: 1014, width: 380 },
  {
    ...text,
    var: "hintTxt",
    x: 56,
    y: 1060,
    width: 380,
    height: 60,
    fontSize: 20,
    leading: 6,
    wordWrap: true,
    color: "#b8bfc9",
  },
  {
    ...goldButton,
    var: "upBtn",
    label: "培养神器",
    x: 460,
    y: 1006,
    child: [{ ...redDot, var: "upDot", x: 182, y: -8 }],
  },
]) {}
