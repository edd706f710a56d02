/*
 * Builds a sender tuple from the player's own models, in the order that `ChatSender` fixes.
 */
import { ExerciseModel } from "../exercise/ExerciseModel";
import { MagicPositionModel } from "../magicPosition/MagicPositionModel";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerTitleModel } from "../player_title/PlayerTitleModel";
import { vipFacts } from "../vip/facts";
import { vipNewFacts } from "../vip_new/facts";
import type { ChatSender } from "./messages";

/** The player as a sender that only he himself sees. */
export function ownSender(): ChatSender {
  const { actorId, roleName, occ, level, fight, serverPgId } = PlayerModel.instance;
  const { position } = MagicPositionModel.Instance;
  // Spread below into the places of svip, rank title and cultivation, so their order matters.
  const ranks = [vipFacts.vipLevel(), position, ExerciseModel.instance.currLev] as const;
  const title = PlayerTitleModel.instance.curWearId;
  // The five zeros cover head icon, both frames, an unused place and the zone.
  return [actorId, "", roleName, occ, level, ...ranks, fight, serverPgId, vipNewFacts.vipLevel(), 0, 0, 0, 0, 0, title];
}
