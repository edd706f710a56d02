import {
  type ActivityRow,
  activities,
  askActivities,
  askFunctionEffect,
  functionEffect,
} from "../../src/modules/funcOpen/messages";
import { answer } from "../game/requests";

/** The activities that run now; their features add theirs. */
export const runningActivities = new Map<number, () => ActivityRow>();

answer(askActivities, (player) => player.send(activities, [[...runningActivities.values()].map((row) => row())]));

answer(askFunctionEffect, (player, [funcId]) => player.send(functionEffect, [funcId, []]));
