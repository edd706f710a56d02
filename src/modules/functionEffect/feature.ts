/*
 * Registers FunctionEffectCtrl, whose setup subscribes to the effect replies.
 */
import type { Feature } from "../core/Feature";
import { FunctionEffectCtrl } from "./FunctionEffectCtrl";

export default {
  controllers: [() => FunctionEffectCtrl.instance],
} satisfies Feature;
