/*
 * Registers the pass controller with the game as this feature's only one.
 */
import type { Feature } from "../core/Feature";
import { PassTokenCtrl } from "./PassTokenCtrl";

export default { controllers: [() => PassTokenCtrl.instance] } satisfies Feature;
