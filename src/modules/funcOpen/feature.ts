/*
 * Registers FuncOpenCtrl as the only controller of this feature.
 */
import type { Feature } from "../core/Feature";
import { FuncOpenCtrl } from "./FuncOpenCtrl";

export default {
  controllers: [() => FuncOpenCtrl.instance],
} satisfies Feature;
