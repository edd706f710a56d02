import type { Figure } from "../motion.js";
import { explorer, type Sex, type Worn } from "../role.js";
import { backs, rankWings } from "./backs.js";
import { mounts, rankMount } from "./mounts.js";
import { outfits, rankRobe } from "./outfits.js";
import { rankEye, skyEyes } from "./skyEyes.js";
import { alone, enlarged } from "./still.js";
import { rankTattoo, tattoos } from "./tattoos.js";
import { rankSword, weapons } from "./weapons.js";

type Make = (path: string) => Figure;

/** Folders are named as the shapes here: "vehicle/skin_tiger", "weapon/skin_saber_male". */
const partOf = (path: string, place: number): string => (path.split("/")[1] ?? "").split("_")[place] ?? "";

function shapeOf<T>(shapes: Readonly<Record<string, T>>, path: string): T {
  const shape = shapes[partOf(path, 1)];
  if (!shape) throw new Error(`${path} has no shape: there are ${Object.keys(shapes)}`);
  return shape;
}
const sexOf = (path: string): Sex => (partOf(path, 2) === "female" ? "female" : "male");

/** What roles wear and lead. */
export const mounted: Make = (path) => shapeOf(mounts, path)();
export const armed: Make = (path) => explorer(sexOf(path), { weapon: shapeOf(weapons, path) });
export const dressed: Make = (path) => explorer(sexOf(path), { dress: shapeOf(outfits, path) });
export const winged: Make = (path) => explorer(sexOf(path), { wings: shapeOf(backs, path) });
export const watched: Make = (path) => shapeOf(skyEyes, path)();
export const tattooed: Make = (path) => shapeOf(tattoos, path)();

/** A role in a whole suit: shapes of clothes, weapon and back. */
export const suited = (outfit: string, weapon: string, back: string, sex: Sex): Figure =>
  explorer(sex, {
    dress: shapeOf(outfits, `/_${outfit}`),
    weapon: shapeOf(weapons, `/_${weapon}`),
    wings: shapeOf(backs, `/_${back}`),
  });

/** The same by themselves, for windows. */
const weaponAlone = (weapon: Worn): Figure => alone(weapon, 46, 1.25, -34)();
const backAlone = (back: Worn): Figure => alone(back, 40, 1.12)();
export const stillWeapon: Make = (path) => weaponAlone(shapeOf(weapons, path));
export const stillBack: Make = (path) => backAlone(shapeOf(backs, path));
export const stillEye: Make = (path) => enlarged(shapeOf(skyEyes, path)());

const rankOf = (path: string): number => Number(partOf(path, 2));
export const rankModels: Readonly<Record<string, (rank: number) => Figure>> = {
  mount: (rank) => rankMount(rank)(),
  weapon: (rank) => weaponAlone(rankSword(rank)),
  outfit: (rank) => explorer("male", { dress: rankRobe(rank) }),
  back: (rank) => backAlone(rankWings(rank)),
  skyeye: (rank) => enlarged(rankEye(rank)()),
  tattoo: (rank) => rankTattoo(rank)(),
};
export const ranked: Make = (path) => shapeOf(rankModels, path)(rankOf(path));
