/*
 * Builds looks in two settings: alone for windows, and worn on an explorer. Weapons, wings and
 * beads are functions that take a place and a pose and return solids; `hovering` calls them
 * itself, while `held` and `onBack` hand them to `explorer`. A weapon or a pair of wings therefore
 * has two keys with the same number, as `still/5001` and `weapon/5001` both use `frostSword`.
 * Beads have only the window look, fashions only the worn one.
 */
import type { Model, Models } from "../world/models";
import { figure, stand } from "../world/motion";
import { wave } from "../world/paint";
import { type Dress, explorer, type Worn } from "../world/role";
import { join, move, size, turn } from "../world/shapes";
import { beads } from "../world/skins/beads";
import { fashions } from "../world/skins/fashions";
import { lineWeapons } from "../world/skins/lineWeapons";
import { lineWings } from "../world/skins/lineWings";

/** Windows look at their models from the side. */
const TO_THE_VIEWER = turn(0, -45);

/** A look by itself, with its middle on the ground point: `low` is how far that lies above the place it hangs from. */
const hovering = (build: Worn, low: number, grown: number, lean = 0): Model => ({
  // The solids lose their `layer` here, since this model stands alone and names none.
  figure: () =>
    figure({ stand: stand() }, (p) => {
      // The shift by `low` stands innermost, so the look leans and grows around its middle instead
      // of swinging about the place it hangs from. The bob lies outside `size`: it stays at twice
      // the wave however large `grown` is.
      const place = join(TO_THE_VIEWER, move(0, wave(p.beat) * 2, 0), size(grown), turn(0, 0, lean), move(0, -low, 0));
      return build(place, p).map(({ layer: _, ...solid }) => solid);
    }),
});

/**
 * With these numbers a weapon is let down by 32, tilted by -18 degrees and then enlarged 1.22
 * times.
 */
const drawn = (weapon: Worn): Model => hovering(weapon, 32, 1.22, -18);
/**
 * Each weapon is built on the male explorer only; `layer` tells which part the model is for.
 */
const held = (weapon: Worn): Model => ({ figure: () => explorer("male", { weapon }), layer: "weapon" });
/** Backs are turned to the viewer. */
const spread = (wings: Worn): Model => hovering((place, p) => wings(join(place, turn(0, 180)), p), 16, 1.3);
const onBack = (wings: Worn): Model => ({ figure: () => explorer("male", { wings }), layer: "wings" });
const afloat = (bead: Worn): Model => hovering(bead, 0, 1.3);
/**
 * Fashions have one entry for each sex: `role/39011` is the man's and `role/39012` the woman's.
 */
const man = (dress: Dress): Model => ({ figure: () => explorer("male", { dress }), layer: "body" });
const woman = (dress: Dress): Model => ({ figure: () => explorer("female", { dress }), layer: "body" });

/** What the growth lines show, large in their windows and on the roles in the world. */
export default {
  "still/5001": drawn(lineWeapons.frostSword),
  "weapon/5001": held(lineWeapons.frostSword),
  "still/5002": drawn(lineWeapons.warSaber),
  "weapon/5002": held(lineWeapons.warSaber),
  "still/5003": drawn(lineWeapons.cloudFan),
  "weapon/5003": held(lineWeapons.cloudFan),
  "still/5004": drawn(lineWeapons.dragonHalberd),
  "weapon/5004": held(lineWeapons.dragonHalberd),
  "still/5005": drawn(lineWeapons.emberSword),
  "weapon/5005": held(lineWeapons.emberSword),
  "still/5006": drawn(lineWeapons.sunMoonWheels),
  "weapon/5006": held(lineWeapons.sunMoonWheels),
  "still/37001": spread(lineWings.luan),
  "bag/37001": onBack(lineWings.luan),
  "still/37002": spread(lineWings.raven),
  "bag/37002": onBack(lineWings.raven),
  "still/37003": spread(lineWings.ice),
  "bag/37003": onBack(lineWings.ice),
  "still/37004": spread(lineWings.sunbird),
  "bag/37004": onBack(lineWings.sunbird),
  "still/37005": spread(lineWings.vermilion),
  "bag/37005": onBack(lineWings.vermilion),
  "still/37006": spread(lineWings.roc),
  "bag/37006": onBack(lineWings.roc),
  "still/38001": afloat(beads.jadeBead),
  "still/38002": afloat(beads.moonBead),
  "still/38003": afloat(beads.iceBead),
  "still/38004": afloat(beads.thunderBead),
  "still/38005": afloat(beads.dragonBead),
  "still/38006": afloat(beads.heavenBead),
  "role/39011": man(fashions.springWalk),
  "role/39012": woman(fashions.springWalk),
  "role/39021": man(fashions.nightWalk),
  "role/39022": woman(fashions.nightWalk),
  "role/39031": man(fashions.cloudRobe),
  "role/39032": woman(fashions.cloudRobe),
  "role/39041": man(fashions.silverMiao),
  "role/39042": woman(fashions.silverMiao),
  "role/39051": man(fashions.darkArmour),
  "role/39052": woman(fashions.darkArmour),
  "role/39061": man(fashions.peacockRobe),
  "role/39062": woman(fashions.peacockRobe),
} satisfies Models;
