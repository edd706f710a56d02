import { hidden, type Looks } from "../scene/showRecord";
import { isFunctionOpen } from "./functions";
import { tellLooks } from "./scene";
import { settingOf, watched } from "./settings";

const LOOKS_OPEN = 523;
/** Settings that keep a part of the role's looks from being seen. */
const hides: readonly (readonly [setting: number, look: keyof Looks])[] = [
  [41, "wing"],
  [42, "weapon"],
  [43, "tattoo"],
];

for (const [setting, look] of hides) {
  watched.set(setting, { mayChange: (player) => isFunctionOpen(player, LOOKS_OPEN), changed: tellLooks });
  hidden.push((player) => (settingOf(player, setting) === 1 ? { [look]: 0 } : {}));
}
