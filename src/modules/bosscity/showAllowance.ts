import type { Text } from "../../engine/text/Text";
import { BossCityModel } from "./BossCityModel";

const [SOME, NONE] = ["#6bda8a", "#ec7171"];

/** How often something can still be won: green while it can. */
export function showAllowance(text: Text, type: number): void {
  const left = BossCityModel.instance.getScore(type);
  text.text = `${left}/${BossCityModel.instance.getTotal(type)}`;
  text.color = left > 0 ? SOME : NONE;
}
