import type { RedPoint } from "../../base/GameEvents";

/** The names of skin groups: those of their red points, and those on their tabs. */

const PREFIXES: Readonly<Record<number, string>> = {
  13: "ride",
  30: "magicweapon",
  33: "back",
  175: "outfit",
  178: "skyeye",
  317: "psychicRefine",
  321: "tattoo",
  402: "childSkin",
  404: "ringSkin",
};

/** Groups are numbered by their places among the `groups` of the system, from 1; one that is not there is number 0. */
export const skinGroupRpName = (skinFuncID: number, group: number, groups: readonly number[]): RedPoint =>
  `${PREFIXES[skinFuncID] ?? ""}_skinGroup${groups.indexOf(group) + 1}RP`;

/** Labels say which group they belong to: "3#珍品". */
export function skinGroupName(labels: readonly string[], group: number): string {
  const label = labels.map((each) => each.split("#")).find(([of]) => Number(of) === group);
  return label?.[1] ?? "";
}
