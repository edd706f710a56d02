import { AcitonPreviewCfg } from "../../src/modules/config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../../src/modules/config/ActionOpenCfg";
import {
  askPreviewRewards,
  claimPreviewReward,
  previewRewardClaimed,
  previewRewards,
} from "../../src/modules/preview/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { give } from "./bag";
import { growth } from "./player";

const REFUSED = 10001;
const LEVEL = 1;
/** Gains of this source are shown in the middle of the screen. */
const PREVIEW = 93;

/** The functions whose rewards a role has claimed. */
const claimed = rolePart("previewRewards", (): number[] => []);

answer(askPreviewRewards, (player) => player.send(previewRewards, [claimed(player)]));

answer(claimPreviewReward, (player, [funcId]) => {
  const row = AcitonPreviewCfg.instance.getCfgById(funcId);
  if (!row || claimed(player).includes(funcId) || !isOpen(player, funcId)) {
    player.send(previewRewardClaimed, [REFUSED, funcId]);
    return;
  }
  claimed(player).push(funcId);
  give(player, row.reward, PREVIEW);
  player.send(previewRewardClaimed, [0, funcId]);
});

/** Functions open with the role's level; other conditions are met elsewhere. */
function isOpen(player: Player, funcId: number): boolean {
  const groups = ActionOpenCfg.instance.getCfgById(funcId)?.openCond ?? [];
  const isMet = ([type, value = 0]: readonly number[]): boolean => type !== LEVEL || growth(player).level >= value;
  return groups.length === 0 || groups.some((group) => group.every(isMet));
}
