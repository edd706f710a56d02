/*
 * Pays a role the reward of an announced function once, as soon as that function is open to it.
 * The list of claimed ids kept with the role serves both the answer to the client and the check on
 * a claim.
 */
import { AcitonPreviewCfg } from "../../src/modules/config/AcitonPreviewCfg";
import {
  askPreviewRewards,
  claimPreviewReward,
  previewRewardClaimed,
  previewRewards,
} from "../../src/modules/preview/messages";
import { rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";

/** The functions whose rewards a role has claimed. */
const claimed = rolePart("previewRewards", (): number[] => []);

answer(askPreviewRewards, (player) => player.send(previewRewards, [claimed(player)]));

answer(claimPreviewReward, (player, [funcId]) => {
  const row = AcitonPreviewCfg.instance.getCfgById(funcId);
  if (!row || claimed(player).includes(funcId) || !isFunctionOpen(player, funcId)) {
    player.send(previewRewardClaimed, [REFUSED, funcId]);
    return;
  }
  // Once the id is in the list, a repeated request for it is refused above.
  claimed(player).push(funcId);
  give(player, row.reward, TOLD);
  player.send(previewRewardClaimed, [0, funcId]);
});
