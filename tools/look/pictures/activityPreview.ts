/*
 * Gives each numbered activity preview a function icon: the number in the name is the key, and the
 * drawing itself is left to functionOf.
 */
import { type Drawings, functionOf } from "../ui/drawing";

export default {
  "assets/icon/activity_preview/14": functionOf("gate"),
  "assets/icon/activity_preview/16": functionOf("ladder"),
  "assets/icon/activity_preview/17": functionOf("chest"),
  "assets/icon/activity_preview/21": functionOf("pearl"),
  "assets/icon/activity_preview/22": functionOf("drum"),
  "assets/icon/activity_preview/40": functionOf("crown"),
  "assets/icon/activity_preview/48": functionOf("crystal"),
  "assets/icon/activity_preview/60": functionOf("book"),
  "assets/icon/activity_preview/61": functionOf("swords"),
} satisfies Drawings;
