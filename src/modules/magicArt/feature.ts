/*
 * Registers the arts with the game: their controller, three windows whose code is imported when a
 * window asks for it, and a tab that leads to window 43 and carries its red point.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import skill from "../skill/feature";
import { MagicArtCtrl } from "./MagicArtCtrl";

const ATLASES = ["common", "item", "magic_art"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => MagicArtCtrl.instance],
  after: [skill],
  windows: [
    [43, PANEL, () => import("./MagicArtPanel"), ATLASES, 1, 15],
    [901014, DIALOG, () => import("./MagicArtGetPanel"), ATLASES, 0, 0],
    [901015, DIALOG, () => import("./MagicArtAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 102, label: "秘术", icon: "btn_mishu", panels: [[43, "magicArtRP"]], place: 1 }],
  windowRules: { 901014: { rank: 11 } },
} satisfies Feature;
