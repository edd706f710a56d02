/*
 * Remembers by id which guides a role has completed, tells the client on request and adds the ones
 * it reports.
 */
import { GuideCfg } from "../../src/modules/config/GuideCfg";
import { askGuides, completedGuides, finishGuides, guidesFinished } from "../../src/modules/guide/messages";
import { rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";

/** The guides that a role has completed, so that they never start again. */
const guides = rolePart("guides", (): number[] => []);

veteran((player) => {
  // Completing a guide also covers the ids in its saves; the Set drops those named twice.
  guides(player).push(...new Set(GuideCfg.instance.cfgs.flatMap(({ id, saves }) => [id, ...saves])));
});

answer(askGuides, (player) => player.send(completedGuides, [guides(player)]));

const isKnown = (id: number): boolean => GuideCfg.instance.cfgs.some((row) => row.id === id || row.saves.includes(id));

answer(finishGuides, (player, [ids]) => {
  const done = guides(player);
  // Unknown ids are skipped, so a client can't fill the stored list with arbitrary numbers.
  for (const id of ids) if (!done.includes(id) && isKnown(id)) done.push(id);
  player.send(guidesFinished, [0, ids]);
});
