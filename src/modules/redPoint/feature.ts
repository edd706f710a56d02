/*
 * Plugs in RedPointCtrl through a function, so its instance is fetched when that is called.
 */
import type { Feature } from "../core/Feature";
import { RedPointCtrl } from "./RedPointCtrl";

export default {
  controllers: [() => RedPointCtrl.instance],
} satisfies Feature;
