/*
 * Carries what the server sends about copies and bosses into DungeonModel. takeCopyPushes ties
 * each message to its handler: some hand their rows to code that does the updating, the others
 * replace a field as a whole, and several of these then send an event. The model is written before
 * the event because listeners read it again instead of getting the data along. Answers to five
 * requests share one handler that passes their code to noticeError.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { noticeError } from "../notice/noticeError";
import { updateTimes } from "./copyTimes";
import { DungeonModel } from "./DungeonModel";
import * as messages from "./messages";

/** What the server says of copies and bosses for the model alone. */
const pushes = {
  times: ([rows]: Replied<typeof messages.times>): void => updateTimes(rows),

  // The message is kept whole, not unpacked as in the handlers that take `[list]`. No event goes
  // out from here, so readers find the result in the model when they need it.
  ownStatistics(units: Replied<typeof messages.ownStatistics>): void {
    DungeonModel.instance._PlayerAndMoreStatisticsRes = units;
  },

  waveComes(waves: Replied<typeof messages.waveComes>): void {
    // This too is the whole message. It stays until the next wave message replaces it or leaveCopy
    // sets it to null.
    DungeonModel.instance.broadcastCopyMonsterWare = waves;
    GlobalData.dispatcher.event("DUNGEON_BROADCAST_COPY_MONSTER_WARE");
  },

  starsLeft(stars: Replied<typeof messages.starsLeft>): void {
    DungeonModel.instance.broadcastCopyStar = stars;
    GlobalData.dispatcher.event("DUNGEON_BROADCAST_COPY_STAR");
  },

  inspirations([list]: Replied<typeof messages.inspirations>): void {
    // The list replaces the former one, so whatever is absent from it is gone. The inspire dialogs
    // and buttons redraw on the event below and must find the new list by then.
    DungeonModel.instance.inspires = list;
    GlobalData.dispatcher.event("DUNGEON_INSPIRE_UPDATE");
  },

  joinAwards([list]: Replied<typeof messages.joinAwards>): void {
    // leaveCopy empties this field as well, so the awards of one copy do not stay for the next.
    DungeonModel.instance.joinAward = list;
    GlobalData.dispatcher.event("DUNGEON_UPDATE_JOIN_AWARD");
  },

  sceneStates([list]: Replied<typeof messages.sceneStates>): void {
    // getCopySceneStateByType searches just this list: a type that the new one lacks gives null
    // from now on, even if its state was known before.
    DungeonModel.instance.sceneStates = list;
    GlobalData.dispatcher.event("DUNGEON_SCENE_STATE_UPDATE");
  },

  bosses: ([rows]: Replied<typeof messages.bosses>): void => DungeonModel.instance.bosses.updateBossInfos(rows),

  bossTimes([list]: Replied<typeof messages.bossTimes>): void {
    DungeonModel.instance.bosses.updateTimes(list);
  },

  followedBosses([list]: Replied<typeof messages.followedBosses>): void {
    // Entries pair an id with a flag, so a boss can be in the list without being followed;
    // checkAuto and checkBossRP both test the flag.
    DungeonModel.instance.bosses.follows = list;
    GlobalData.dispatcher.event("MULTI_BOSS_FOLLOWS_UPDATE");
  },

  foughtBosses([list]: Replied<typeof messages.foughtBosses>): void {
    DungeonModel.instance.bosses.autoFightBoss = list;
    GlobalData.dispatcher.event("BOSS_AUTO_FIGHT_UPDATE");
  },

  firstBoss([waits]: Replied<typeof messages.firstBoss>): void {
    DungeonModel.instance.firstBoss = waits;
  },

  ranking([list]: Replied<typeof messages.ranking>): void {
    // Holds the ranking of the running copy; leaveCopy clears it together with the last hit.
    DungeonModel.instance.ranking.ranksNew = list;
  },

  answered: ([code]: readonly [code: number]): void => noticeError(code),
};

/**
 * Every subscription names `pushes` as its owner, though no handler uses `this`; they reach the
 * model through its instance at the time of the message.
 */
export function takeCopyPushes(): void {
  const channel = Channel.instance;
  channel
    .subscribe(messages.times, pushes, pushes.times)
    .subscribe(messages.ownStatistics, pushes, pushes.ownStatistics)
    .subscribe(messages.waveComes, pushes, pushes.waveComes)
    .subscribe(messages.starsLeft, pushes, pushes.starsLeft)
    .subscribe(messages.inspirations, pushes, pushes.inspirations)
    .subscribe(messages.joinAwards, pushes, pushes.joinAwards)
    .subscribe(messages.sceneStates, pushes, pushes.sceneStates)
    .subscribe(messages.bosses, pushes, pushes.bosses)
    .subscribe(messages.bossTimes, pushes, pushes.bossTimes)
    .subscribe(messages.followedBosses, pushes, pushes.followedBosses)
    .subscribe(messages.foughtBosses, pushes, pushes.foughtBosses)
    .subscribe(messages.firstBoss, pushes, pushes.firstBoss)
    .subscribe(messages.ranking, pushes, pushes.ranking);
  const { swept, timesBought, inspired, awardClaimed, joinAwardClaimed } = messages;
  // These answers change nothing in the model here. New counts or inspirations arrive through
  // their own messages above, such as times and inspirations.
  for (const id of [swept, timesBought, inspired, awardClaimed, joinAwardClaimed]) {
    channel.subscribe(id, pushes, pushes.answered);
  }
}
