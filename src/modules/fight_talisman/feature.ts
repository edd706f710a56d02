/*
 * Registers the talisman controller, its windows and its entries. Four window ids share one alert
 * and differ in their last number, which is also the key of their entry. All four entries are over
 * once the first pay state is 0.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { firstPayFacts } from "../firstPay/facts";
import { FightTalismanCtrl } from "./FightTalismanCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/faxiang.atlas"];
/**
 * A function, so the state is read at each call and not once on loading.
 */
const isOver = (): boolean => firstPayFacts.giveState() === 0;
/**
 * Imports on demand, which keeps the alert's code out of the first load.
 */
const view = () => import("./FightTalismanAlert");

export default {
  controllers: [() => FightTalismanCtrl.instance],
  windows: [
    [379, DIALOG, view, ATLASES, 0, 240],
    [901017, DIALOG, view, ATLASES, 0, 24010],
    [901018, DIALOG, view, ATLASES, 0, 24020],
    [901019, DIALOG, view, ATLASES, 0, 24030],
    [3781, DIALOG, () => import("./OtherTalismansAlert"), ATLASES, 0, 0],
  ],
  entries: { 240: { isOver }, 24010: { isOver }, 24020: { isOver }, 24030: { isOver } },
} satisfies Feature;
