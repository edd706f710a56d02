/*
 * Levels the artefacts and formations of a player's spirit and runs the trials that let artefacts
 * grow. The raise functions change the record that spiritOf hands out and return a code, which
 * goes through finish before the reply is sent with the state as it then stands. Winning a trial
 * adds a tier to the artefact, and raiseArtefact keeps the level below that tier, so a trial has
 * to be won before the first level can be bought.
 */
import {
  PsychicArtifactCfg,
  PsychicFormationCfg,
  ScenePsychicArtifactCfg,
} from "../../src/modules/config/psychicTables";
import * as messages from "../../src/modules/tongling/messages";
import { ArtefactFight } from "../fights/ArtefactFight";
import type { Player } from "../game/Player";
import { NOT_OPEN } from "../game/refusals";
import { answer } from "../game/requests";
import { spend } from "./bag";
import { copy } from "./copies";
import { REFUSED, SHORT } from "./skinGrowth";
import { type Artefact, artefactRecord, finish, mayUse, spiritOf, tellSpirit } from "./spirit";

const ARTEFACTS = 3183;
/** Formations take four skins. */
const CIRCLE = 4;
const SCENE_TYPE = 59;
const FIGHT_MS = 90_000;

const skinStar = (player: Player, showId: number): number => spiritOf(player).skins[showId]?.star ?? 0;
const fresh = (): Artefact => ({ tier: 1, level: 0 });

/** An artefact grows no further than its skin, and than its trials have been passed. */
function raiseArtefact(player: Player, id: number): number {
  const { artefacts } = spiritOf(player);
  const row = PsychicArtifactCfg.instance.getCfg(id);
  const own = artefacts[id] ?? fresh();
  if (!row || !mayUse(player, ARTEFACTS)) return REFUSED;
  // With tier 3, skin star 5 and a levelLimit of 10 the level may reach 2. A fresh artefact is
  // refused here, since 0 >= 1 - 1, so past this line own is a stored record and the level isn't
  // raised on a temporary one.
  if (own.level >= Math.min(skinStar(player, row.psyhic), own.tier - 1, row.levelLimit)) return REFUSED;
  const [itemId = 0, count = 0] = row.items;
  if (!spend(player, [[itemId, count]])) return SHORT;
  own.level++;
  return 0;
}

answer(messages.raiseArtefact, (player, [id]) => {
  const code = finish(player, raiseArtefact(player, id));
  const own = spiritOf(player).artefacts[id];
  player.send(messages.artefactRaised, [code, own ? artefactRecord(player, id, own) : null]);
});

function raiseFormation(player: Player, id: number): number {
  const { formations } = spiritOf(player);
  // The row is that of the next level; where there is none, the formation has reached its end and
  // is refused.
  const row = PsychicFormationCfg.instance.getCfg(id, (formations[id] ?? 0) + 1);
  const ready = row?.occ.filter((showId) => skinStar(player, showId) >= row.needStar) ?? [];
  if (!row || ready.length !== CIRCLE || !mayUse(player, ARTEFACTS)) return REFUSED;
  formations[id] = row.level;
  return 0;
}

answer(messages.raiseFormation, (player, [id]) => {
  const code = finish(player, raiseFormation(player, id));
  player.send(messages.formationRaised, [code, [id, spiritOf(player).formations[id] ?? 0]]);
});

// ---- the trials of their spirits

const trialAt = (mapId: number) => ScenePsychicArtifactCfg.instance.getCfgByMap(mapId);
const artefactOf = (skinId: number): number => PsychicArtifactCfg.instance.getCfgByPsyhic(skinId)?.showId ?? 0;

copy([SCENE_TYPE], {
  ms: FIGHT_MS,
  mayEnter(player, { mapId }) {
    const trial = trialAt(mapId);
    if (!trial || !mayUse(player, ARTEFACTS) || skinStar(player, trial.psyhic) < trial.condition) return NOT_OPEN;
    const { tier } = spiritOf(player).artefacts[artefactOf(trial.psyhic)] ?? fresh();
    // Tier and trial level must be equal: at tier 2 only a trial of level 2 opens, and one already
    // won stays shut.
    return tier === trial.level ? 0 : NOT_OPEN;
  },
  course(run) {
    const trial = trialAt(run.room.sceneId);
    if (!trial) throw new Error(`map ${run.room.sceneId} belongs to no artefact`);
    return new ArtefactFight(run, trial);
  },
  won(player, { room }) {
    const trial = trialAt(room.sceneId);
    if (!trial) return { rewards: [] };
    // The first win finds no record, stores a fresh one and leaves it at tier 2.
    (spiritOf(player).artefacts[artefactOf(trial.psyhic)] ??= fresh()).tier++;
    tellSpirit(player);
    return { rewards: trial.award };
  },
});
