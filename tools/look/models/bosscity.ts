import { type Models, thing } from "../world/models";

/** What grows in the ancient cities. */
export default {
  "partner/4031": thing("crystal"),
  "partner/4032": thing("dragonCrystal"),
} satisfies Models;
