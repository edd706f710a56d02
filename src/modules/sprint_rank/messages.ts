import { none, reply, request } from "../../net/message";

/** [place, name, power, player, unused] */
export type RankNode = readonly [place: number, name: string, power: number, playerId: number, unused: number];

export type SprintState = readonly [openState: number, type: number, leftMs: number, firstName: string];
export const askSprint = request(2139553, none);
export const sprint = reply<SprintState>(16819617);

export type RankTuple = readonly [
  type: number,
  unused1: null,
  unused2: null,
  nodes: readonly RankNode[],
  unused4: number,
];
export const askSprintRanks = request(2139554, none);
/** Also when somebody has overtaken another. Types that aren't told stand as before. */
export const sprintRanks =
  reply<readonly [openState: number, type: number, ranks: readonly RankTuple[] | null]>(16819618);

/** The type that has ended, how strong the player was in it, and when. */
export type EndedSprint = readonly [type: number, power: number, time: number, nodes: readonly RankNode[] | null];
export const endedSprint = reply<EndedSprint>(16819619);

export type SprintTask = readonly [
  type: number,
  taskId: number,
  /** 0 under way, 1 to be claimed, 2 claimed. */
  state: number,
  progress: number,
  /** 1 while the type isn't ranked. */
  end: number,
  power: number,
];
type Tasks = readonly [type: number, tasks: readonly SprintTask[]];
export const askSprintTasks = request(2101052, none);
export const sprintTasks = reply<Tasks>(16781316);
export const sprintTasksChanged = reply<Tasks>(16781317);
export const claimSprintTask = request(2101053, none);
export const sprintTaskClaimed = reply<readonly [code: number]>(16781318);
