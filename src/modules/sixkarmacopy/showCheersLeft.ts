import type { Text } from "../../engine/text/Text";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";

/** How often the player may still cheer today. */
export function showCheersLeft(text: Text): void {
  const [left, most] = SixKarmaCopyModel.instance.getSoulNumProgressInfo();
  text.text = `${left}/${most}`;
  text.color = left > 0 ? "#2be45c" : "#FF3e3e";
}
