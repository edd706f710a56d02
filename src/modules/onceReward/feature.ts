/*
 * Registers the controller behind a function, so importing this doesn't create it.
 */
import type { Feature } from "../core/Feature";
import { OnceRewardCtrl } from "./OnceRewardCtrl";

export default {
  controllers: [() => OnceRewardCtrl.instance],
} satisfies Feature;
