/*
 * Feeds the card a chat sender, then the details that arrive later, and checks what shows and what
 * a tap does for players of the own zone and of others.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { type ChatSender, chatFacts } from "../chat/facts";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { CompPlayerOpr } from "./CompPlayerOpr";

const open = vi.spyOn(WindowManager.instance, "open");
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");
/**
 * The sender's id is 7, and `zone` stands at index 15, where the card looks for it.
 */
const from = (zone: number): ChatSender => [7, 0, "苏九娘", 2, 0, 0, 0, 0, 0, 0, 3, 0, 0, 0, 0, zone, 0];
let card: CompPlayerOpr;

beforeEach(() => {
  for (const spy of [open, notice]) spy.mockReset().mockImplementation(() => {});
  // With the window always allowed, only the zone decides whether the info button shows.
  vi.spyOn(WindowManager.instance, "canOpen").mockReturnValue(true);
  vi.spyOn(chatFacts, "askPlayer").mockClear();
  chatFacts.player = null;
  Stage.instance.removeChildren();
  card = Stage.instance.addChild(CompPlayerOpr.create());
  timer.advance(20);
});

/**
 * Plays both steps in order: the card asks for player 7, then the answer is stored and announced
 * by the event.
 */
function show(zone: number): void {
  card.setChatPlayerInfo(from(zone));
  expect(chatFacts.askPlayer).toHaveBeenLastCalledWith(7);
  chatFacts.player = { guildName: "", partnerName: "霁月", power: 120_000, isOnline: true, isMarked: false };
  GlobalData.dispatcher.event("OTHER_PLAYER_INFO");
}

it("shows details once they have come, and leads to the player's card", () => {
  show(PlayerModel.instance.crossId);
  // `txtGuild` carries the partner and `txtLvl` the guild; the empty guild name turns into 无.
  expect([card.txtGuild, card.txtLvl, card.txtOnline].map(({ text }) => text)).toEqual([
    "情缘：霁月",
    "帮会：无",
    "在线",
  ]);
  expect([card.clipPower.value, card.btnJoinTeam.visible]).toEqual(["12.00万", false]);
  tap(card.btnShowInfo);
  expect([open.mock.calls, card.visible]).toEqual([[[154]], false]);
});

it("keeps players of other zones to themselves", () => {
  // No details have come yet, so the button still shows and the tap is answered with a notice.
  card.setChatPlayerInfo(from(99));
  tap(card.btnShowInfo);
  expect([open.mock.calls, notice.mock.lastCall]).toEqual([[], ["跨区玩家无法查看"]]);
  // Once details are there, the card hides the button and shows the cross-zone text instead.
  show(99);
  expect([card.infoBox.visible, card.btnShowInfo.visible, card.crossTxt.visible]).toEqual([false, false, true]);
});
