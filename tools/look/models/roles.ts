import type { Models } from "../world/models";
import { mounts } from "../world/mounts";
import { explorer } from "../world/role";

const man = () => explorer("male");
const woman = () => explorer("female");

/** What roles wear and ride. */
export default {
  "role/1": { figure: man, layer: "body" },
  "role/2": { figure: woman, layer: "body" },
  "role/*": [{ figure: man, layer: "body" }, { figure: woman, layer: "body" }],
  "weapon/101": { figure: man, layer: "weapon" },
  "weapon/102": { figure: woman, layer: "weapon" },
  "weapon/103": { figure: () => explorer("male", { weapon: "staff" }), layer: "weapon" },
  "weapon/104": { figure: () => explorer("female", { weapon: "staff" }), layer: "weapon" },
  "weapon/*": { figure: man, layer: "weapon" },
  "bag/201": { figure: () => explorer("male", { wings: true }), layer: "wings" },
  "bag/202": { figure: () => explorer("female", { wings: true }), layer: "wings" },
  "bag/*": { figure: () => explorer("male", { wings: true }), layer: "wings" },
  "vehicle/301": { figure: mounts.horse, layer: "front" },
  "vehicle_back/301": { figure: mounts.horse },
  "vehicle/302": { figure: mounts.woodenOx, layer: "front" },
  "vehicle_back/302": { figure: mounts.woodenOx },
  "vehicle/*": { figure: mounts.horse, layer: "front" },
  "vehicle_back/*": { figure: mounts.horse },
} satisfies Models;
