import { type Models, thing } from "../world/models";

/** What counts behind the bronze gate. */
export default {
  "partner/4041": thing("ding"),
  "partner/4042": thing("stele"),
  "partner/4043": thing("stoneLantern"),
  "partner/4044": thing("brokenPillar"),
} satisfies Models;
