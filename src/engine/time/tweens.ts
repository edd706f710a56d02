import { Group } from "@tweenjs/tween.js";
import { timer } from "./Timer";

/**
 * The group of all tweens that name no other. It runs on the engine's clock: start them with `tween.start(timer.now)`.
 */
export const tweens = new Group();

timer.eachFrame(tweens, () => tweens.update(timer.now));
