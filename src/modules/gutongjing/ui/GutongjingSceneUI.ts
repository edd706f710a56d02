/*
 * Arranges the overlay for a fight, with four heads in a row at the top and six skills in a column
 * at the left; mouseThrough lets touches on its empty area reach what lies beneath.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { GutongjingBossSceneHead } from "../GutongjingBossSceneHead";
import { GutongjingSkillIcon } from "../GutongjingSkillIcon";

/**
 * Heads start hidden, so unused places stay blank until code shows them.
 */
const head = { type: GutongjingBossSceneHead, scaleX: 0.8, scaleY: 0.8, visible: false } as const;
/**
 * Skills start hidden too, and stand 84 apart from y 150 to 570.
 */
const skill = { type: GutongjingSkillIcon, x: 8, scaleX: 0.66, scaleY: 0.66, visible: false } as const;

export class GutongjingSceneUI extends layout(BaseView, { width: 720, height: 920, mouseThrough: true }, [
  { ...head, var: "head1", x: 204, y: 0 },
  { ...head, var: "head2", x: 330, y: 0 },
  { ...head, var: "head3", x: 456, y: 0 },
  { ...head, var: "head4", x: 582, y: 0 },
  { ...skill, var: "skill1", y: 150 },
  { ...skill, var: "skill2", y: 234 },
  { ...skill, var: "skill3", y: 318 },
  { ...skill, var: "skill4", y: 402 },
  { ...skill, var: "skill5", y: 486 },
  { ...skill, var: "skill6", y: 570 },
]) {}
