/*
 * Registers the magicweapon system: its controller, windows, two tabs and the way to its skins.
 * Both tabs and the way use id 901440, and the controller is fetched only when its function is
 * called.
 */
import type { Feature } from "../core/Feature";
import { pagesOf, rankRedPoints, skinRedPoints, toSkins } from "../ride/pages";
import { systems } from "../ride/systems";
import { MagicWeaponCtrl } from "./MagicWeaponCtrl";

const system = systems.magicweapon;

export default {
  controllers: [() => MagicWeaponCtrl.instance],
  windows: pagesOf(system),
  tabs: [
    { enterFuncId: 901440, label: "神武", icon: "btn_shenwu", panels: [[901402, ...rankRedPoints(system)]] },
    { enterFuncId: 901440, label: "幻化", icon: "btn_shenwuhuanhua", panels: [[901403, ...skinRedPoints(system)]] },
  ],
  ways: {
    901440: toSkins(system),
  },
} satisfies Feature;
