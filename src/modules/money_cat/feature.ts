/*
 * Registers the lucky cat with its controller, its two dialogs and its entry. Both dialogs load on
 * demand and share the same atlases.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { firstPayFacts } from "../firstPay/facts";
import { moneyCatFacts } from "./facts";
import { MoneyCatCtrl } from "./MoneyCatCtrl";
import { MoneyCatModel } from "./MoneyCatModel";

const ATLASES = ["common", "item", "guixi"].map((name) => `res/atlas/${name}.atlas`);
const [OFFER, STAGES] = [381, 902145];

/**
 * A request for the offer is led to the stages once actived is 0 or more. The entry is over while
 * giveState is 0, and again once the cat is owned.
 */
export default {
  controllers: [() => MoneyCatCtrl.instance],
  windows: [
    [OFFER, DIALOG, () => import("./MoneyCatBuyAlert"), ATLASES, 0, 73010],
    [STAGES, DIALOG, () => import("./MoneyCatAlert"), ATLASES, 0, 0],
  ],
  windowRules: { [OFFER]: { way: () => (MoneyCatModel.instance.actived >= 0 ? STAGES : OFFER) } },
  entries: {
    73010: { isOver: () => firstPayFacts.giveState() === 0 || moneyCatFacts.isOwned() },
  },
} satisfies Feature;
