/*
 * Lays out a row of 648 by 80 with two captioned icons on the left and two buttons on the right.
 * The red dot is a child of the lock button, so it moves and hides with it, and its position
 * counts from the button's corner.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { SkillIcon } from "../../skill/SkillIcon";

/**
 * Both captions share this y, so an entry adds only its x and its words.
 */
const text = { type: "Text", stroke: 3, strokeColor: "#14100c", fontSize: 20, color: "#ffe9b8", y: 26 } as const;

/** What a god has besides the prizes: his art, his artefact, and a lock. */
export class GodExtrasUI extends layout(BaseView, { width: 648, height: 80 }, [
  { type: SkillIcon, var: "skill", x: 6, y: 2, scaleX: 0.76, scaleY: 0.76 },
  { ...text, text: "天神技", x: 90 },
  { type: BaseItem, var: "artefact", x: 178, y: 2, scaleX: 0.76, scaleY: 0.76 },
  { ...text, text: "大奖神器", x: 262 },
  { ...jadeButton, var: "ownBtn", label: "我的记录", x: 370, y: 14, width: 130, height: 52, labelSize: 22 },
  {
    ...jadeButton,
    var: "lockBtn",
    label: "天机锁",
    x: 512,
    y: 14,
    width: 130,
    height: 52,
    labelSize: 22,
    child: [{ ...redDot, var: "lockRp", x: 112, y: -8 }],
  },
]) {}
