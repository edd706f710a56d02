/*
 * Plays the guild module against the game's own server code, without a network. A `GameLine`
 * answers as a new player, so a request sent through `JiazuCtrl` changes the server's guild, and
 * its answer changes `JiazuModel` before the next line looks at either. Notices and opened windows
 * are caught in two lists in place of being shown. The tests cover joining and leaving, then a
 * leader's settings and applicants.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import "../../../server/game/features";
import { guildOf, guilds } from "../../../server/features/guilds";
import type { Player } from "../../../server/game/Player";
import { people } from "../../../server/game/people";
import { GameLine } from "../../../test/GameLine";
import { newRole } from "../../../test/serverAnswers";
import { loadRows } from "../../../tools/tables/build";
import { useTables } from "../../../tools/tables/useTables";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";

const [BAG, HALL, LIST] = [7, 2431, 2432];
let player: Player;
const notices: string[] = [];
const opened: number[] = [];

beforeEach(async () => {
  // A fixed noon keeps whatever depends on the time of day the same in each run. Months count from
  // 0, so 5 is June.
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 12) });
  // The tables have to be there before the role is made and logs in.
  await useTables(...(await loadRows()));
  vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation((text) => void notices.push(`${text}`));
  vi.spyOn(WindowManager.instance, "open").mockImplementation((id) => void opened.push(id) as never);
  // Emptied in place, since the mocks above push into these very arrays.
  notices.length = opened.length = 0;
  player = newRole();
  const line = new GameLine();
  line.answerAs(player);
  line.logIn();
  // Client and server must agree on who the player is, or questions such as whether he leads the
  // guild would be asked about someone else.
  vi.spyOn(PlayerModel.instance, "actorId", "get").mockReturnValue(player.id);
  JiazuCtrl.instance.setup();
});
afterEach(() => void vi.useRealTimers());

it("knows the own guild before it hears that it has one, and forgets all of it on leaving", () => {
  const model = JiazuModel.instance;
  expect([model.hasJiazu, notices, opened]).toEqual([false, [], []]);
  const [guild] = guilds.on(player.role.serverId);
  if (!guild) throw new Error("there is no guild");
  JiazuCtrl.instance.familyApplyReq([guild.id]);
  expect([model.myJiazuId, model.getJiazuName(), model.isSelfZuZhang()]).toEqual([guild.id, guild.name, false]);
  // Drops what joining has said, so that the last check sees the words of leaving alone.
  notices.length = 0;
  const { panelsStack } = BottomTabCtrl.instance;
  panelsStack.push(BAG, HALL);
  JiazuCtrl.instance.familyQuitReq();
  // The hall is for members, so leaving takes it off the stack, while the bag beneath it stays.
  expect(panelsStack).toEqual([BAG]);
  expect([model.hasJiazu, model.getJiazuName(), model.selfFamilyMembers]).toEqual([false, "", []]);
  expect(notices).toEqual(["你已退出帮会"]);
});

it("sends the leader's settings back unchanged, and says that it is done for another sect only", () => {
  const model = JiazuModel.instance;
  const guild = guilds.found(player, "试炼会", { power: 5000, sect: 2 });
  // Everyone on the server who has no guild applies; the check below counts on three of them.
  guild.applications = people(player.role.serverId)
    .filter((person) => !guildOf(person))
    .map(({ id }) => id);
  guilds.changed(guild);
  JiazuCtrl.instance.familySelfReq();
  expect([model.setFightValue, model.sixKarma, model.selfFamilyApplys.length]).toEqual([5000, 2, 3]);
  notices.length = 0;
  // The arguments are power, letting in by itself, closed, and sect. The sect is the same as
  // before, so the settings are saved without a notice.
  JiazuCtrl.instance.familySetReq(model.setFightValue, 1, 0, model.sixKarma);
  expect([guild.approves, guild.power, notices]).toEqual([true, 5000, []]);
  JiazuCtrl.instance.familySetReq(model.setFightValue, 1, 0, 4);
  expect([guild.sect, model.sixKarma, notices]).toEqual([4, 4, ["设置成功"]]);
  // Goes through a copy, because each refusal also takes the applicant out of the model's list.
  for (const [id] of [...model.selfFamilyApplys]) JiazuCtrl.instance.familyAcceptReq(id, false);
  expect([guild.applications, model.selfFamilyApplys]).toEqual([[], []]);
  // The list of all guilds is for players without one, so a leader must not be led there.
  expect(opened).not.toContain(LIST);
});
