/*
 * Moves the shared clock around the end of a sprint and compares what server and page say of the
 * same role. The role gains its place before the browser opens, ten minutes before the end. That
 * place, read once, must then turn up in the ranking window, in the closing announcement and in
 * the letter. The second leap goes past the end, after which the mounts' sprint is over and the
 * weapons' countdown runs.
 */
import { give, uses } from "../../../server/features/bag";
import { mailsOf } from "../../../server/features/mail";
import { growth } from "../../../server/features/player";
import { turnOf } from "../../../server/features/serverTurns";
import { standingsOf } from "../../../server/features/standings";
import { clock } from "../../../server/game/clock";
import { World } from "../../../server/game/World";
import { RankEmailCfg } from "../../../src/modules/config/RankEmailCfg";
import { endedSprint } from "../../../src/modules/sprint_rank/messages";
import { type Bench, SMALL } from "../client";
import { until } from "../until";

const NAME = "逐鹿";
const SERVER = 3;
const REACHED = 20;
const [RANKING, LETTER] = [2402, 2];
/** What a role of that level could wake lies over everything else. */
const NEW_LOOK = 252;
const [MOUNTS, WEAPONS, ENDED] = [181, 182, 397];
/** Each fills a star of the mount's rank. */
const [ADVANCER, STARS] = [21240001, 25];
const MINUTE = 60_000;

/** The last evening of a sprint, and the morning after: place, letter and reward agree, and the next one runs. */
export default async function sprint(bench: Bench): Promise<void> {
  const role = World.instance.store.create({ account: NAME, serverId: SERVER, name: NAME, sex: 1 });
  const runner = World.instance.take(role);
  // The end is read before the clock moves, so both leaps are measured from the same turn.
  const { end } = turnOf(runner);
  // A leap takes a distance, not a moment: with the end 100 minutes away, it goes 90 minutes
  // forward.
  bench.time.leap(end - 10 * MINUTE - clock.now());
  growth(runner).level = REACHED;
  give(runner, [[ADVANCER, STARS]], 0);
  // The items have to be in the bag first. All 25 are then used in one call.
  uses.get(ADVANCER)?.(runner, STARS);
  const place = standingsOf(RANKING, [SERVER]).find(({ person }) => person === runner)?.place ?? 0;

  const client = await bench.client(SMALL, NAME);
  await client.open();
  await client.enterGame();
  await client.seeText("自动倒斗");
  await client.openWindow(MOUNTS);
  await client.closeWindow(NEW_LOOK);
  await client.seeText(`第${place}名`);
  await client.seeText("活动倒计时");

  bench.time.leap(end + MINUTE - clock.now());
  await client.meet(endedSprint);
  await client.seeText(`恭喜你获得第${place}名`);
  await until("the letter", () => mailsOf(runner).some((mail) => mail[9] === LETTER));
  const [letter] = mailsOf(runner).filter((mail) => mail[9] === LETTER);
  // Each reward is widened to the four fields of the letter's own entries, as the two are compared
  // as text. A null becomes empty there, so item 5 taken twice reads "5,2,0,".
  const due = RankEmailCfg.instance.getRankItem(RANKING, place).map(([id, count]) => [id, count, 0, null]);
  // Field 10 joins place and sprint name with a comma: the first place gives "1,座驾冲榜".
  if (`${letter?.[10]}` !== `${place},座驾冲榜` || `${letter?.[6]}` !== `${due}`) {
    throw new Error(`the letter says ${letter?.[10]} and brings ${letter?.[6]}, not ${due}`);
  }

  await client.closeWindow(ENDED);
  await client.openWindow(MOUNTS);
  await client.seeText("活动已结束");
  await client.openWindow(WEAPONS);
  await client.seeText("活动倒计时");
}
