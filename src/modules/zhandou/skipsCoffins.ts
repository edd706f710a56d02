import { LocalData } from "../../base/LocalData";
import { zhizunFacts } from "../shangyehua/facts";

/** What this device remembers: "1" when the player wants his role to leave treasures alone. */
export const SKIPS = "jumpGrathers";

export const skipsCoffins = (): boolean =>
  Number.parseInt(LocalData.get(SKIPS) ?? "0", 10) === 1 && zhizunFacts.isActive();
