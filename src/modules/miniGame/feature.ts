/*
 * Registers the controller of the mini-games, whose instance is fetched only when the function is
 * called.
 */
import type { Feature } from "../core/Feature";
import { MiniGameCtrl } from "./MiniGameCtrl";

export default { controllers: [() => MiniGameCtrl.instance] } satisfies Feature;
