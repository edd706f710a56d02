/*
 * Offers the buff controller through a function, so importing this creates no instance.
 */
import type { Feature } from "../core/Feature";
import { BuffCtrl } from "./BuffCtrl";

export default { controllers: [() => BuffCtrl.instance] } satisfies Feature;
