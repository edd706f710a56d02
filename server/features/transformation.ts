/*
 * Lets a player take the form of his spirit companion for 15 seconds, at the price of full energy.
 * Kills fill the energy while no form is on; the rite empties it and enters the form in `forms`.
 * Looks and the boost both read that map until the timer removes the entry, so it must be changed
 * before looks are told.
 */
import { TRANSFORMATION } from "../../content/spirits";
import { PsychicSkinCfg } from "../../src/modules/config/PsychicSkinCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { veteran } from "../game/veteran";
import { boosts } from "../scene/boosts";
import { Room } from "../scene/Room";
import { rites } from "../scene/rites";
import { looks } from "../scene/showRecord";
import { changeSpiritEnergy, FULL_ENERGY, spiritEnergyOf } from "./player";
import { tellLooks } from "./scene";
import { taught, tellSkills } from "./skills";
import { hasSpirit, onSpirit, spiritLook, spiritOf } from "./spirit";

const FORM_MS = 15_000;
const ENERGY_OF_KILL = 5;

/** Who has become his spirit companion, and until when. */
const forms = new Map<number, { readonly showId: number; readonly until: number }>();

/** The companion whose form a role has; 0 for its own. */
export const formOf = (player: Player): number => forms.get(player.id)?.showId ?? 0;

onSpirit.push((player) => {
  taught(player)[TRANSFORMATION.skill] = 1;
  tellSkills(player);
});

/** It takes all the energy there is. */
rites.set(TRANSFORMATION.skill, ({ player }) => {
  // Refusing while a form is on also keeps the timer of the first from cutting a second one short.
  if (!player || !hasSpirit(player) || formOf(player) > 0 || spiritEnergyOf(player) < FULL_ENERGY) return false;
  changeSpiritEnergy(player, -FULL_ENERGY);
  // The look is fixed now, so changing companions meanwhile does not change the form.
  forms.set(player.id, { showId: spiritLook(player), until: clock.now() + FORM_MS });
  tellLooks(player);
  clock.after(FORM_MS, () => {
    forms.delete(player.id);
    tellLooks(player);
  });
  return true;
});

looks.push((player) => {
  const form = forms.get(player.id);
  return form ? { psychicId: form.showId, psychicEndTime: form.until } : {};
});

/** Every form strengthens, and more so when its skin has learnt its art. */
boosts.push((person) => {
  const showId = formOf(person);
  if (showId === 0) return 0;
  const { star = 0 } = spiritOf(person).skins[showId] ?? {};
  const skins = PsychicSkinCfg.instance;
  // From form and star to the skin's row, from there to the skill it teaches; a missing art adds 0
  // below.
  const art = SkillCfg.instance.getCfgById(skins.getSkillIdByLevel(skins.getHuanhuaCfgByIdAndLev(showId, star), star));
  // Percent become a fraction: a share of 20 with a damage of 5 would give 0.25.
  return (TRANSFORMATION.share + (art?.damage ?? 0)) / 100;
});

Room.guests.push({
  killed: (_room, _beast, { player }) => {
    if (!player || !hasSpirit(player) || formOf(player) > 0 || spiritEnergyOf(player) >= FULL_ENERGY) return;
    changeSpiritEnergy(player, ENERGY_OF_KILL);
  },
});

veteran((player) => changeSpiritEnergy(player, FULL_ENERGY));
