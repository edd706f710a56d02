/*
 * Serves roles, weapons and wings from the same explorers, and mounts from one horse; `layer`
 * names the part an entry is for.
 */
import type { Models } from "../world/models";
import { mounts } from "../world/mounts";
import { explorer } from "../world/role";

/**
 * `explorer` takes the sex as an argument, so these two wrap it into figures that take none.
 */
const man = () => explorer("male");
const woman = () => explorer("female");

/** What roles wear and ride. */
export default {
  "role/1": { figure: man, layer: "body" },
  "role/2": { figure: woman, layer: "body" },
  "role/*": [{ figure: man, layer: "body" }, { figure: woman, layer: "body" }],
  "weapon/101": { figure: man, layer: "weapon" },
  "weapon/102": { figure: woman, layer: "weapon" },
  "weapon/*": { figure: man, layer: "weapon" },
  "bag/*": { figure: () => explorer("male", { wings: true }), layer: "wings" },
  "vehicle/*": { figure: mounts.horse, layer: "front" },
  "vehicle_back/*": { figure: mounts.horse },
} satisfies Models;
