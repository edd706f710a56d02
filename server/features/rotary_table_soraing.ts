/*
 * Sets up the wheel that is turned for bound ingots and counts by the week. Its score is also what
 * the ranking goes by, and paysPlaces is given that ranking with the same kind of period.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DuobaoRewardCfg } from "../../src/modules/config/duobaoTables";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { soaring } from "../../src/modules/rotary_table_soraing/messages";
import { eachPerson } from "../game/people";
import { weeks } from "../game/periods";
import { veteran } from "../game/veteran";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";
import { rotaryTable } from "./rotaryTables";
import { editionOf } from "./schedule";

const PRICES = 902501;
const RANKING = 902600;
const PARAM = 1;

/** Paid with bound ingots, for a week. A young server has its first face. */
const part = rotaryTable({
  name: "soaringTable",
  title: "冲榜夺宝",
  funcId: 195,
  messages: soaring,
  currency: BOUND_INGOT,
  period: weeks(),
  prices() {
    const [one = 0, ten = 0] = BlendCfg.instance.getIntParam(PRICES) ?? [];
    return [one, ten];
  },
  // The tables number the editions one lower than editionOf does; the milestones below take off
  // the same 1, and the two have to stay together.
  edition: (player) => [editionOf(player) - 1, PARAM],
  // The row's score becomes the need that rotaryTable compares with. Without rows there are no
  // milestones.
  milestones: (player) =>
    (DuobaoRewardCfg.instance.getDateArr(editionOf(player) - 1, PARAM) ?? []).map(({ grade, score, rewards }) => ({
      grade,
      rewards,
      need: score,
    })),
});

rankings.set(RANKING, (player) => part(player).score);
paysPlaces({ rankType: RANKING, period: weeks() });
eachPerson((person, place) => {
  // Place 0 has 900 points, place 10 has 600, and from place 30 on it is 0.
  part(person).score = 10 * Math.max(0, 90 - 3 * place);
});

/** One reward is claimed, one waits, the others are still to come. */
veteran((player) => {
  Object.assign(part(player), {
    score: 260,
    claimed: [1],
    notes: [
      [31850001, 1, 3],
      [20130001, 3, 1],
      [10120001, 30, 2],
      [17330001, 10, 5],
      [20230001, 3, 4],
    ],
  });
});
