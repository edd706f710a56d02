import { FightTalismanModel } from "./FightTalismanModel";

/** One of the talismans by its recharge id, or any. */
export const fightTalismanFacts = {
  isOwned: (rechargeId?: number): boolean => {
    const model = FightTalismanModel.instance;
    return rechargeId === undefined ? model.state : model.getState(rechargeId) !== null;
  },
};
