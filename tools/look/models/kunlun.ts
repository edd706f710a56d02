/*
 * Dresses both explorers with one robe function that picks colours and hair by sex.
 */
import type { Models } from "../world/models";
import { bone, hex, jade, teal } from "../world/palette";
import { clothes, headOf } from "../world/people";
import { cropped, type Dress, explorer, longHair } from "../world/role";

/**
 * Shirt, trousers and boots below take this colour, so that whatever the coat leaves open looks
 * like bare skin.
 */
const skin = hex("#f0c39a");

/** A light robe, barefoot. */
const robe: Dress = (j, p, sex) => [
  ...headOf(j, sex === "male" ? teal : jade),
  ...(sex === "male" ? cropped(j.head, hex("#4a2f26")) : longHair(j.head, p, hex("#54323a"))),
  ...clothes(j, { coat: bone, trim: sex === "male" ? teal : jade, shirt: skin, trousers: skin, boots: skin, length: 24 }),
];

/** What players wear at the party. */
export default {
  "role/bath_1": { figure: () => explorer("male", { dress: robe }), layer: "body" },
  "role/bath_2": { figure: () => explorer("female", { dress: robe }), layer: "body" },
} satisfies Models;
