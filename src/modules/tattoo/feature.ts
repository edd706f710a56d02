/*
 * Registers the tattoo system's controller, windows, tabs and way. Pages and red points are
 * derived from the one system description, and both tabs open with function 323, which also leads
 * to the skins.
 */
import type { Feature } from "../core/Feature";
import { pagesOf, rankRedPoints, skinRedPoints, toSkins } from "../ride/pages";
import { systems } from "../ride/systems";
import { TattooCtrl } from "./TattooCtrl";

const system = systems.tattoo;

export default {
  controllers: [() => TattooCtrl.instance],
  windows: pagesOf(system),
  tabs: [
    { enterFuncId: 323, label: "纹身", icon: "btn_wenshen", panels: [[1013, ...rankRedPoints(system)]] },
    { enterFuncId: 323, label: "幻化", icon: "btn_wenshenhuanhua", panels: [[901408, ...skinRedPoints(system)]] },
  ],
  ways: {
    323: toSkins(system),
  },
} satisfies Feature;
