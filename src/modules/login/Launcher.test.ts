/*
 * Runs the launcher against a simulated server line and a clock moved by hand. Each test starts
 * from a fresh login request that has not been answered, then sends replies or ends the connection
 * and looks at the message box and the attempts. The launcher is a single shared instance, so the
 * setup clears its timers and counters before each test.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { LoadingCtrl } from "../loading/LoadingCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { Launcher } from "./Launcher";
import { LoginModel } from "./LoginModel";
import { authenticate, authenticated, kick } from "./messages";
import { ReconnectManager } from "./ReconnectManager";

const LOST = 10005;
const launcher = Launcher.instance;
/**
 * The whole method is replaced, so the reset that showLostInfo makes when a series ends does not
 * happen in these tests.
 */
const box = vi.spyOn(launcher, "showLostInfo").mockReturnValue();
let line: GameLine;

/** The next attempt finds a server. */
function openLine(): void {
  line = new GameLine();
  launcher.onChannelOpen();
}

beforeEach(() => {
  for (const way of ["log", "error"] as const) vi.spyOn(console, way).mockReturnValue();
  vi.spyOn(LoadingCtrl.instance, "showInfoLoading").mockReturnValue();
  vi.spyOn(LoadingCtrl.instance, "hideInfoLoading").mockReturnValue();
  vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  GlobalData.user = "a";
  LoginModel.instance.selectedServer = {
    server_id: 3,
    server_num: 3,
    server_name: "",
    channel_num: 1,
    login_host: "127.0.0.1",
    login_port: 1,
    open_time: 0,
    sign: "",
    tick: 0,
  };
  ReconnectManager.instance.resetAll();
  // Timers that the previous test left waiting would otherwise fire in this one.
  timer.clearOwner(launcher);
  new GameLine();
  launcher.reEnter("");
  // Has to follow reEnter, which sets it to false; with it true, opening the line sends the login
  // request.
  launcher.preloadOver = true;
  openLine();
  box.mockClear();
});

// These replies come to a first login, not a reconnect, so even the lost-login code ends in a
// message. A code without an entry in the table is shown as its number.
it.each([
  [[10007, 0], "您的账号已被永久封禁"],
  [[10008, new Date(2026, 0, 2, 3, 4).getTime()], "您的账号已被封禁至2026年1月2日03:04,如有疑问请联系客服"],
  [[33], "维护中请耐心等待"],
  [[LOST], "无效会话"],
  [[54321], "54321"],
] as const)("tells why a login is refused: %j", (reply, text) => {
  line.say(authenticated, reply);
  expect(box).toHaveBeenCalledWith(text);
});

it("does not come back after a kick", () => {
  line.say(kick, [9]);
  launcher.onChannelClose(null);
  // Well past the 1000 ms after which an ordinary close would start a new login.
  timer.advance(5000);
  expect(box.mock.calls).toEqual([["你的账号已经在其他地方登录，点击确认后可重新登录"]]);
  expect(launcher.isReconnecting).toBe(false);
});

it.each([LOST, 10004, 11014])(
  "logs in anew when the server has forgotten the login (%i), at most five times",
  (code) => {
    line.logIn();
    launcher.onChannelClose(null);
    timer.advance(1100);
    const resumes: unknown[] = [];
    // The bound of 20 keeps a failing launcher from looping forever.
    while (launcher.isReconnecting && resumes.length < 20) {
      openLine();
      // Place 8 of the request tells whether the old login should go on. Only the first attempt
      // asks for that; the refusal makes the later ones full logins.
      for (const request of line.askedFor(authenticate)) resumes.push(request[8]);
      line.say(authenticated, [code]);
      timer.advance(2100);
    }
    expect(resumes).toEqual([true, false, false, false, false]);
    expect(box.mock.calls).toEqual([["重连失败", true]]);
  },
);

it("tells of an address that the browser refuses", () => {
  globalThis.WebSocket = class {
    constructor() {
      // Throwing from the constructor takes the catch branch of openChannel, which treats it like
      // any failed attempt.
      throw new SyntaxError("no address");
    }
  } as unknown as typeof WebSocket;
  launcher.reEnter("nowhere");
  timer.advance(100);
  expect(box.mock.calls).toEqual([["连接服务器失败！", true]]);
});

it("tries for ten minutes, at once when the player taps, and no longer once he has left", () => {
  const attempts = vi.spyOn(Channel.instance, "open").mockReturnValue(0);
  const refuse = (): void => {
    const before = attempts.mock.calls.length;
    // Moves on in steps of 100 ms until the next attempt is made, then lets it fail.
    for (let ms = 0; attempts.mock.calls.length === before && ms < 60_000; ms += 100) timer.advance(100);
    launcher.onChannelError();
  };
  launcher.onChannelClose(null);
  timer.advance(1100);
  const start = timer.now;
  for (let i = 0; i < 100 && box.mock.calls.length === 0; i++) refuse();
  // The pauses before attempts 2 to 25 add up to about 602 seconds.
  expect((timer.now - start) / 60_000).toBeCloseTo(10, 0);
  expect(box.mock.calls).toEqual([["连接服务器失败！", true]]);

  launcher.reLoginHandler();
  // After eight failures the pause is 30 seconds, so 5 seconds later the launcher is still waiting
  // and a tap has something to cut short.
  for (let i = 0; i < 8; i++) refuse();
  timer.advance(5000);
  attempts.mockClear();
  launcher.tryAtOnce();
  timer.advance(100);
  expect(attempts).toHaveBeenCalledOnce();
  launcher.onChannelError();
  launcher.testClose();
  // Twice the longest pause, so a timer that outlived testClose would show up as a second attempt.
  timer.advance(60_000);
  expect([attempts.mock.calls.length, launcher.isReconnecting]).toEqual([1, false]);
});
