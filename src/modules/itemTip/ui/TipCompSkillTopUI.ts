/*
 * Lays out the head of a skill's tip, with a framed icon, the name and a badge for the kind of
 * skill. Everything but the background is inside one box, so it can be moved or hidden together.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { TITLE_COLOUR, topName } from "./tipNodes";

/**
 * The badge starts out as an active skill, so both its skin and its text must change for a passive
 * one. The icon of 96 is inset by 6 on each side to fit the frame of 108.
 */
export class TipCompSkillTopUI extends layout(ItemRender<readonly number[]>, { width: 608, height: 194 }, [
  { type: "Image", var: "bg", skin: "tips/bg_tipstop_red.png", width: 608, height: 194 },
  {
    type: "Box",
    var: "go",
    child: [
      {
        type: "Image",
        var: "iconFrame",
        skin: "common/frame_common_skill.png",
        x: 30,
        y: 43,
        width: 108,
        height: 108,
        child: [{ type: "Image", var: "iconImg", x: 6, y: 6, width: 96, height: 96 }],
      },
      { ...topName, var: "txtName", x: 160, y: 46, color: "#ffffff" },
      {
        type: "Image",
        var: "imgSkillType",
        skin: "tips/tips_zhudongjineng.png",
        x: 160,
        y: 102,
        width: 140,
        height: 40,
        child: [
          {
            type: "Text",
            var: "txtSkillType",
            text: "主动技能",
            langCode: 1061002,
            width: 140,
            height: 40,
            align: "center",
            valign: "middle",
            fontSize: 24,
            color: TITLE_COLOUR,
          },
        ],
      },
    ],
  },
]) {}
