/*
 * Arranges one row of the skill dialog: the icon, a description and a text that acts as a link.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { SkillIcon } from "../../skill/SkillIcon";
import type { SkillEntry } from "../messages";
import { text, well } from "./parts";

/**
 * The text txtGo enables the mouse explicitly because it is meant to be touched; it starts at 494,
 * just past the description's end at 490.
 */
export class GutongjingSkillAlertItemUI extends layout(ItemRender<SkillEntry>, { width: 596, height: 136 }, [
  { ...well, width: 596, height: 132 },
  { type: SkillIcon, var: "skillIcon", x: 18, y: 18 },
  { type: "HTMLDivElement", var: "htmlSkillDesc", x: 130, y: 14, width: 360, height: 108 },
  { ...text, var: "txtGo", x: 494, y: 50, width: 86, align: "center", color: "#2be45c", mouseEnabled: true },
]) {}
