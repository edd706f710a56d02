import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { GutongjingBossSceneHead } from "../GutongjingBossSceneHead";
import { GutongjingSkillIcon } from "../GutongjingSkillIcon";

const head = { type: GutongjingBossSceneHead, scaleX: 0.8, scaleY: 0.8, visible: false } as const;
const skill = { type: GutongjingSkillIcon, y: 830, scaleX: 0.72, scaleY: 0.72, visible: false } as const;

export class GutongjingSceneUI extends layout(BaseView, { width: 720, height: 920, mouseThrough: true }, [
  { ...head, var: "head1", x: 10, y: 0 },
  { ...head, var: "head2", x: 330, y: 0 },
  { ...head, var: "head3", x: 456, y: 0 },
  { ...head, var: "head4", x: 582, y: 0 },
  { ...skill, var: "skill1", x: 60 },
  { ...skill, var: "skill2", x: 162 },
  { ...skill, var: "skill3", x: 264 },
  { ...skill, var: "skill4", x: 366 },
  { ...skill, var: "skill5", x: 468 },
  { ...skill, var: "skill6", x: 570 },
]) {}
