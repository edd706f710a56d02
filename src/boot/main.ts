/*
 * Starts the stage on the page's #game element and waits for it.
 */
import { Stage } from "../engine/stage/Stage";

await Stage.instance.start(document.querySelector("#game") as HTMLCanvasElement);
