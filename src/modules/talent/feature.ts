/*
 * Registers the talent controller and its dialog 1277, which loads on demand and is tied to
 * function 78000.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { TalentAwardCtrl } from "./TalentAwardCtrl";

const ATLASES = ["common", "item", "talentgift"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => TalentAwardCtrl.instance],
  windows: [[1277, DIALOG, () => import("./TalentAwardView"), ATLASES, 0, 78000]],
} satisfies Feature;
