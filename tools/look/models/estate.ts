import { estateAnimals } from "../world/estateAnimals";
import { type Models, thing } from "../world/models";

/** The buildings of the estate, what turns up there, and its spirit animals. */
export default {
  "partner/4021": thing("stove"),
  "partner/4022": thing("herbBasin"),
  "partner/4023": thing("pillFurnace"),
  "partner/4024": thing("forge"),
  "partner/4025": thing("soulFurnace"),
  "partner/4026": thing("lingzhi"),
  "partner/4027": thing("treasureBox"),
  "animal/7901": { figure: estateAnimals.panda },
  "animal/7902": { figure: estateAnimals.rabbit },
  "animal/7903": { figure: estateAnimals.goat },
  "animal/7904": { figure: estateAnimals.cub },
} satisfies Models;
