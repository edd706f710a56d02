import { visitOf } from "../../../server/features/scene";
import { showRecord } from "../../../server/scene/showRecord";
import { type Human, humansShown, SHOWN, type ShowRecord } from "../../../src/game/scene/messages";
import { calm } from "./calm";
import type { GameInPage } from "./GameInPage";

const ROLES = 200;
const SPEED = 120;
const DRESSING_MS = 6000;
const TURNS = 5;
const TURN_MS = 2000;
const FIRST_ID = 900_000_000;
const FRAMES = 60;
/** In the first rounds the browser still finds out what is worth compiling. */
const WARM_UP = 10;
const ROUNDS = WARM_UP + 41;

/** Sends many players to stand around the own one, and waits until they are dressed. */
export async function gather({ player }: GameInPage, count = ROLES): Promise<number[]> {
  calm();
  const visit = visitOf(player);
  if (!visit) throw new Error("the player is nowhere");
  const humans = Array.from({ length: count }, (_, i): Human => {
    const show = [...showRecord(player)];
    show[0] = FIRST_ID + i;
    show[SHOWN.name] = `路人${i}`;
    const { x, y } = visit.room.grid.around(visit.fighter.cell, 0, 350);
    return [SPEED, 500, 500, [x, y], [x, y], show as unknown as ShowRecord, 90, 0, 0];
  });
  player.send(humansShown, [humans, [], []]);
  // Their pictures take a while.
  await new Promise((later) => setTimeout(later, DRESSING_MS));
  return humans.map((_, i) => FIRST_ID + i);
}

/** What a frame costs while they walk. */
export async function measureCrowd(game: GameInPage): Promise<void> {
  await gather(game);
  const walk = (): Promise<unknown> => inCrowd(game, "walk");
  // Every direction has pictures of its own, and those are fetched now.
  for (let i = 0; i < TURNS; i++) {
    await walk();
    await new Promise((later) => setTimeout(later, TURN_MS));
  }
  await compare(game, `${ROLES} walking roles`, walk);
}

const inCrowd = (
  { client: { page } }: GameInPage,
  what: keyof typeof import("../pages/crowd"),
  frames = 0,
): Promise<unknown> =>
  page.evaluate(
    async ([path, name, count]) => {
      const crowd = (await import(path)) as typeof import("../pages/crowd");
      return crowd[name](count);
    },
    ["/tools/bench/pages/crowd.ts", what, frames] as const,
  );

/** The game's frames beside the same pictures in bare PixiJS. Each round begins with what `begin` sets off. */
export async function compare(game: GameInPage, name: string, begin: () => Promise<unknown>): Promise<void> {
  const { page } = game.client;
  const tools = await page.context().newCDPSession(page);
  await tools.send("Performance.enable");
  /** What the page's thread has worked, however much else the machine had to do. */
  const worked = async (): Promise<number> => {
    const { metrics } = await tools.send("Performance.getMetrics");
    return (metrics.find(({ name }) => name === "ThreadTime")?.value ?? 0) * 1000;
  };
  const run = (what: Parameters<typeof inCrowd>[1], frames = 0): Promise<unknown> => inCrowd(game, what, frames);
  const frameTime = async (what: "ownFrames" | "bareFrames"): Promise<number> => {
    const start = await worked();
    await run(what, FRAMES);
    return ((await worked()) - start) / FRAMES;
  };
  /** The frame in which all turn at once is like no other. */
  const setOff = async (): Promise<void> => {
    await begin();
    await run("ownFrames", 1);
  };
  await run("prepare");
  let pictures: unknown;
  const [own, bare]: [number[], number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    await setOff();
    own.push(await frameTime("ownFrames"));
    await setOff();
    pictures = await run("record", FRAMES);
    // The first time they would also pay for what the record has left behind.
    await run("bareFrames");
    bare.push(await frameTime("bareFrames"));
  }
  const [ownMs, bareMs] = [own, bare].map((times) => median(times.slice(WARM_UP))) as [number, number];
  console.log(
    `${name}: ${ownMs.toFixed(2)} ms of work a frame; the same ${pictures} pictures in bare PixiJS ${bareMs.toFixed(2)} ms (${(ownMs / bareMs).toFixed(2)} times)`,
  );
}

const median = (times: number[]): number => times.sort((a, b) => a - b)[times.length >> 1] ?? 0;
