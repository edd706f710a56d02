/*
 * Gives companions their looks in two ways, told apart by the first part of the key. Under
 * `companion/` a picture from `ui/companions` is turned into a model by `painted`, while `fellow/`
 * and `pet/` take figures from `world/companions`. Each of the twelve names has one entry on
 * either side.
 */
import { companion } from "../ui/companions";
import { partners, pets } from "../world/companions";
import type { Model, Models } from "../world/models";
import { painted } from "../world/painted";

/**
 * The drawing is handed over as a function, so `painted` decides when it runs, not the loading of
 * this table.
 */
const look = (name: string): Model => painted(() => companion(name));

export default {
  "companion/thief": look("thief"),
  "companion/general": look("general"),
  "companion/digger": look("digger"),
  "companion/jadePrincess": look("jadePrincess"),
  "companion/healer": look("healer"),
  "companion/seer": look("seer"),
  "companion/fox": look("fox"),
  "companion/wolf": look("wolf"),
  "companion/pangolin": look("pangolin"),
  "companion/tortoise": look("tortoise"),
  "companion/owl": look("owl"),
  "companion/deer": look("deer"),
  "fellow/thief": { figure: partners.thief },
  "fellow/general": { figure: partners.general },
  "fellow/digger": { figure: partners.digger },
  "fellow/jadePrincess": { figure: partners.jadePrincess },
  "fellow/healer": { figure: partners.healer },
  "fellow/seer": { figure: partners.seer },
  "pet/fox": { figure: pets.fox },
  "pet/wolf": { figure: pets.wolf },
  "pet/pangolin": { figure: pets.pangolin },
  "pet/tortoise": { figure: pets.tortoise },
  "pet/owl": { figure: pets.owl },
  "pet/deer": { figure: pets.deer },
} satisfies Models;
