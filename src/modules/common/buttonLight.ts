import type { Button } from "../../engine/ui/Button";
import { creatEff } from "./creatEff";

const LAST_LIGHT = 15;
/** How far the light reaches beyond the button, and its own size. */
const [BESIDE, ABOVE] = [10, 9];
const [WIDTH, HEIGHT] = [207, 94];

/** Light that runs round a button; answers how to switch it. */
export function buttonLight(button: Button): (isLit: boolean) => void {
  const light = creatEff(button, "btnLight", LAST_LIGHT);
  light.pos(-BESIDE, -ABOVE).scale((button.width + 2 * BESIDE) / WIDTH, (button.height + 2 * ABOVE) / HEIGHT);
  light.mouseEnabled = false;
  light.visible = false;
  return (isLit) => {
    light.visible = isLit;
    if (isLit) light.play();
    else light.stop();
  };
}
