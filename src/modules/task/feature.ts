/*
 * Registers the task controller through a function, so its instance is fetched only when that is
 * called.
 */
import type { Feature } from "../core/Feature";
import { TaskCtrl } from "./TaskCtrl";

export default {
  controllers: [() => TaskCtrl.instance],
} satisfies Feature;
