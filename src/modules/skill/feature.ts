/*
 * Registers the skill controller and the entry for function 102.
 */
import type { Feature } from "../core/Feature";
import { SkillCtrl } from "./SkillCtrl";

/**
 * The arrow function puts off creating the controller until it is called.
 */
export default {
  controllers: [() => SkillCtrl.instance],
  entries: {
    102: { bar: { icon: "zhujiemian/icon_zjm_jineng.png" }, flyFuncs: [15, 102] },
  },
} satisfies Feature;
