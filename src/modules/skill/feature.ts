import type { Feature } from "../core/Feature";
import { SkillCtrl } from "./SkillCtrl";

export default {
  controllers: [() => SkillCtrl.instance],
} satisfies Feature;
