/*
 * Plays the login screen through from `open` to the hand-over, against a stubbed `fetch` and a
 * mocked loader. A new screen is built for each case, and two answers are held back until the case
 * releases them: the backend's server through `recommend` and the game's code through
 * `bundleLoaded`. The results are read from `entered` and `told`. `login.open()` has to come
 * before `recommend`, because only the request made there gives `recommend` something to answer.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { FileCache } from "../../base/background/FileCache";
import { deviceStorage } from "../../base/deviceStorage";
import { loader } from "../../engine/loader/LoaderManager";
import { Platform } from "../../engine/platform/Platform";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { AppInfo } from "./AppInfo";
import type { RecommendedServer, ServerRecord } from "./backend";
import type { DetailUI } from "./DetailUI";
import { type LaunchParams, LoginUI } from "./LoginUI";

/**
 * Seconds, like the backend's times; the clock in `LoginServers` goes on from here as `timer`
 * advances.
 */
const NOW = 1_700_000_000;
/**
 * Passes both gates of a press: the status isn't 0 and the opening lies 1000 seconds back. The
 * cases change single fields to close one gate.
 */
const server: ServerRecord = {
  dc_server_id: 3001,
  server_id: 3,
  channel_num: 1,
  name: "沙海迷城",
  zone: 2,
  open_time: NOW - 1000,
  status: 1,
  is_recommand: 1,
  login_host: "127.0.0.1",
  login_port: 8080,
  sign: "signed",
};

let login: LoginUI;
/** Lets the backend answer which server is recommended. */
let recommend: (more?: Partial<ServerRecord>, list?: Partial<RecommendedServer["list"]>) => Promise<void>;
/**
 * Is assigned when the screen runs `loadGame`, so it can't be called before `open`.
 */
let bundleLoaded: () => void;
/**
 * The arguments of each `initserver` call; an empty list means that nobody has got in.
 */
let entered: [LaunchParams, boolean][];
/**
 * The texts given to `showErro`, in order.
 */
let told: string[];

beforeEach(() => {
  for (const way of ["log", "warn", "error"] as const) vi.spyOn(console, way).mockReturnValue();
  vi.mocked(loader.load).mockImplementation(((_: unknown, done: (file: object) => void) => done({})) as never);
  // Agreed beforehand, so that presses aren't stopped by the question. `open` reads it, so a case
  // that wants otherwise sets it before that.
  deviceStorage.set("zv_agreeCheck", "1");
  deviceStorage.set("zvaccount", "旧友");
  let answer: (body: object) => void = () => {};
  vi.stubGlobal("fetch", async (url: string) => {
    // Other requests get an empty object at once; for the version table that is an empty map,
    // which is enough to unlock the detail view.
    const body = url.includes("recentlyLogin") ? await new Promise((known) => (answer = known)) : {};
    return { ok: true, json: async () => body };
  });
  recommend = async (more = {}, list = {}) => {
    // The maintenance ends in 3725 seconds, that is 1 hour, 2 minutes and 5 seconds.
    const data = { NowTime: NOW, EndTime: NOW + 3725, list: { new_register: 0, is_submission: 0, ...list } };
    answer({ code: 0, data: { ...data, list: { server: { ...server, ...more }, ...data.list } } });
    // The name appears in the same run that also calls `welcome`, so the screen has dealt with the
    // whole answer after this.
    await vi.waitFor(() => expect(login.selectTex.text).toBe(more.name ?? server.name));
  };
  entered = [];
  told = [];
  login = LoginUI.create();
  login.info = new AppInfo({ type: "online", version: "1" }, { atlasPath: "", string: [], cdnHttps: "" } as never);
  login.loadGame = () => new Promise((loaded) => (bundleLoaded = loaded));
  login.initserver = (...launch) => void entered.push(launch);
  vi.spyOn(login, "showErro").mockImplementation((text) => void told.push(text));
  Stage.instance.addChild(login);
});

afterEach(() => {
  login.destroy();
  // The timer is shared by all cases; a notice still waiting would otherwise fire in the next one.
  timer.clearOwner(login);
  Platform.isMeituan = false;
  vi.unstubAllGlobals();
});

it("enters with the typed account as soon as press, server and game's code are there", async () => {
  login.open();
  login.accountInput.text = " 新人 ";
  tap(login.loginBtn);
  expect(told).toEqual(["正在获取服务器，请稍候"]);
  await recommend();
  // The press made before the answer has been repeated, but without the game's code it gets only
  // as far as the bar.
  expect([entered, login.loadTitle.text]).toEqual([[], "正在加载包体......( 50% ) "]);
  bundleLoaded();
  await vi.waitFor(() => expect(entered).toHaveLength(1));
  const selectedServer = { server_num: 3, server_id: 3001, sign: "signed", tick: server.open_time };
  const account = { userId: "新人", userIdPay: "新人", osdk_user_id: "新人" };
  expect(entered[0]).toMatchObject([{ ...account, selectedServer }, false]);
  expect(deviceStorage.get("zvaccount")).toBe("新人");
});

/** The game's code is there, and the player presses so many times. */
async function press(times = 1): Promise<void> {
  bundleLoaded();
  // Lets the promises behind `loadGame` settle first, so that the presses find the code loaded.
  await new Promise((settled) => setTimeout(settled));
  for (let i = 0; i < times; i++) login.loginBtnClick();
}

it("keeps players out of a maintenance for five presses, then lets the server decide", async () => {
  login.open();
  await recommend({ status: 0 });
  await press(5);
  expect([told, entered]).toEqual([Array(5).fill("服务器正在进行维护,剩余时间1小时2分钟"), []]);
  // Choosing a server sets the count back, so five more presses are stopped and only the sixth
  // gets in.
  login.selectServerByDetail({ ...server, status: 0 });
  await press(5);
  expect(entered).toEqual([]);
  await press();
  expect(entered).toHaveLength(1);
});

it("waits for a server's opening, and signs only the one that was recommended", async () => {
  login.open();
  await recommend({ open_time: NOW + 60 });
  await press();
  expect([told, entered]).toEqual([["开服时间未到敬请期待"], []]);
  // The backend's clock now stands at exactly `NOW + 60`, and an opening at that very second
  // counts as open.
  timer.advance(60_000, 1000);
  login.selectServerByDetail({ ...server, open_time: NOW + 60 });
  await press();
  expect(entered[0]?.[0].selectedServer).toMatchObject({ sign: "", tick: NOW + 60 });
});

it("asks who has not agreed yet", async () => {
  deviceStorage.set("zv_agreeCheck", "0");
  login.open();
  await recommend();
  await press();
  expect(entered).toEqual([]);
  tap((login.getChildAt(login.numChildren - 1) as DetailUI).checkImg);
  await press();
  // The second `press` resolves the bundle once more, which a settled promise ignores.
  expect([entered.length, deviceStorage.get("zv_agreeCheck")]).toEqual([1, "1"]);
});

it.each([
  ["清理完成", async () => {}],
  ["清理失败，请重试", () => Promise.reject(new Error("held"))],
])("says %s as the files are gone or not", async (words, deleteAll) => {
  vi.spyOn(FileCache, "deleteAll").mockImplementation(deleteAll);
  login.open();
  await recommend();
  tap(login.btnClear);
  tap((login.getChildAt(login.numChildren - 1) as DetailUI).btnClearOk);
  timer.advance(2000, 500);
  await vi.waitFor(() => expect(told).toEqual(["清理中", words]));
});

it("lets in by itself who has just registered", async () => {
  deviceStorage.set("zv_agreeCheck", "0");
  login.open();
  await recommend({}, { new_register: 1 });
  // No press at all: the answer alone takes the player in, past the question he hasn't agreed to.
  await press(0);
  expect([entered.length, login.imgNewRegisterBanner.visible]).toEqual([1, true]);
});

it("lets Meituan's players in by itself, once", async () => {
  Platform.isMeituan = true;
  login.open();
  await recommend();
  await press(0);
  // The second call below comes while 3 seconds are left and must not start the countdown again.
  login.timeEnterGame();
  timer.advance(2000, 500);
  login.timeEnterGame();
  expect([login.timeTex.text, entered]).toEqual(["3秒后进入游戏", []]);
  timer.advance(3000, 500);
  expect(entered).toHaveLength(1);
});
