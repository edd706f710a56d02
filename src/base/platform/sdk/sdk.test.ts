import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Platform } from "../../../engine/platform/Platform";
import { ReportManager } from "../../report/ReportManager";
import { AppConfig } from "../AppConfig";
import { AppPlatform, type AppShell } from "../AppPlatform";
import { pageGlobals } from "../pageGlobals";
import { creatSdk, shellCallbacks } from "./creatSdk";
import type { PayData, RoleReport } from "./records";
import { superSdk } from "./superSdk";
import { VIRUZ } from "./VIRUZ";

const settings = { app: { operators: { 7001: 3424 }, logCollector: "/logs", gameId: "55" } };
const account = { appID: "7001", userId: "u1", token: "secret", lastLoginTime: 99 };
const role: RoleReport = {
  server_id: 1234567890,
  role_id: "5",
  role_name: "阿青",
  level: 3,
  server_name: "一服",
  create_time: 0,
  coinNum: 0,
};

/** What the stand-in shell was asked, in order. */
let asked: unknown[][];
let turnToLogin: ReturnType<typeof vi.fn<() => void>>;

beforeEach(() => {
  asked = [];
  const market = (what: string) => (json: string) => void asked.push([what, JSON.parse(json)]);
  const shell: Partial<AppShell> = {
    system: "android",
    nativeClass: () => ({ call: (name, ...args) => void asked.push([name, ...args]) }),
    market: { login: market("login"), logout: market("logout"), pay: market("pay") },
  };
  AppPlatform.shell = shell as AppShell;
  Platform.isApp = true;
  AppPlatform.connect();
  turnToLogin = vi.fn();
  Object.assign(globalThis, shellCallbacks(turnToLogin));
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockReturnValue();
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  Platform.isApp = false;
  AppPlatform.shell = null;
  AppPlatform.connect();
  Object.assign(AppConfig, { isGameStep: false, versionType: "online" });
  pageGlobals.sdk = undefined;
  pageGlobals.GSDKInited = false;
});

function appSdk(): VIRUZ {
  creatSdk(settings, "online", "");
  if (!(pageGlobals.sdk instanceof VIRUZ)) throw new Error("not the app's SDK");
  return pageGlobals.sdk;
}

const answer = (data: object): void =>
  (globalThis as never as { onVIRUZCallBack(data: object): void }).onVIRUZCallBack(data);

test("the app's player logs in once, and again after a logout", () => {
  const sdk = appSdk();
  const loggedIn = vi.fn();
  sdk.adLogin({ ...role });
  sdk.loginSdk(loggedIn);
  expect(asked).toEqual([["login", {}]]);

  answer({ type: 1, result: account });
  sdk.loginSdk(loggedIn);
  expect([asked.length, loggedIn.mock.calls]).toEqual([1, [[account], [account]]]);
  expect([sdk.getLoginUserID(), sdk.getTokenSign(), sdk.getTimeTick(), sdk.getGSDKString(), sdk._opid]).toEqual([
    "u1",
    "secret",
    99,
    "7001",
    3424,
  ]);

  sdk.clearData();
  answer({ type: 1, result: { ...account, appID: 1 } });
  expect([loggedIn.mock.calls.length, sdk._opid]).toEqual([2, 3424]);
  answer({ type: 5 });
  expect(turnToLogin).not.toHaveBeenCalled();
  AppConfig.isGameStep = true;
  answer({ type: 3 });
  expect(turnToLogin).toHaveBeenCalledOnce();
  sdk.loginSdk(loggedIn);
  expect(asked).toEqual([
    ["login", {}],
    ["login", {}],
  ]);
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain("secret");
});

test("the app hears of the role only after a login, with the short server id", () => {
  const sdk = appSdk();
  sdk.onloginCallBack(account);
  sdk.adCreateRole({ ...role });
  sdk.adUpgradeRole({ ...role, server_id: 123456 });
  const sent = asked.map(([name, json]) => [name, JSON.parse(`${json}`)]);
  expect(sent).toEqual([
    ["submitExtraData", { ...role, dataType: 2, server_id: 12347890 }],
    ["submitExtraData", { ...role, dataType: 4, server_id: 1234 }],
  ]);
});

test("prices go to the market in fen or in yuan", () => {
  const order = { amount: 6, server_id: 1234567890, vip: 2, game_unique_code: "o1" } as PayData;
  const sdk = appSdk();
  sdk.androidPay(order);
  sdk.customerPay(order);
  const told = { serverID: 12347890, vip: "2", cpOrderID: "o1" };
  expect(asked).toMatchObject([
    ["pay", { ...told, price: 600 }],
    ["pay", { ...told, price: 6 }],
  ]);
});

test("a host with tickets: the account comes from the ticket of this login", () => {
  const sdk = new superSdk(1);
  const loggedIn = vi.fn();
  const ticket = { osdk_user_id: "名", user_id: 8, sign: "s", time: 7, extend: "3414|1", ip: "1.2.3.4" };
  const osdk_ticket = Buffer.from(JSON.stringify(ticket)).toString("base64");
  sdk.loginSdk(loggedIn);
  sdk.onloginCallBack(null);
  sdk.onloginCallBack({ data: { osdk_ticket } });
  expect(loggedIn).toHaveBeenCalledWith({ osdk_ticket, sdkinfo: { user_id: 8, extend: "3414|1", ip: "1.2.3.4" } });
  expect([sdk.getLoginUserID(), sdk.getPayUserID(), sdk.getTokenSign(), sdk.getTimeTick()]).toEqual([
    "名",
    "8",
    "s",
    7,
  ]);
  expect(sdk.getGSDKString()).toBe(
    "account_system_id=&channel_id=&country=&extend=3414|1&ip=1.2.3.4&login_sdk_name=&osdk_game_id=&user_id=8",
  );

  sdk.onloginCallBack({ data: { userinfo: {} } });
  sdk.onloginCallBack({ data: { osdk_ticket: "broken" } });
  expect([loggedIn.mock.calls.length, sdk.getLoginUserID()]).toEqual([1, ""]);
});

test.each<[type: string, id: number, msg: string | undefined, told: unknown[] | null]>([
  ["online", 10050, undefined, ['"服务器数据返回"', '"online"']],
  ["online", 10060, '第一\n"行"', ['"第一<n>\\"行\\""', '"online"']],
  ["online", 10082, undefined, [undefined, '"online"']],
  ["online", 50000, "stack", null],
  ["sn", 50000, "stack", ['"error"', '"2"']],
])("in a build of type %s the collector hears of step %d", (type, id, msg, told) => {
  const sent: Record<string, unknown>[] = [];
  vi.stubGlobal("fetch", async (url: string, { body }: { body: string }) => {
    if (url === "/logs/custom/") sent.push(JSON.parse(body));
  });
  AppConfig.versionType = type;
  const sdk = appSdk();
  const report = (): void => ReportManager.report(id, msg, { role_name: "C:\\new\trole", level: 3 }, "/a");
  report();
  sdk.initSdk(report);
  expect(sent.map(({ extra_1, extra_3, ...rest }) => [extra_1, extra_3, rest.event_id, rest.role_name])).toEqual(
    told ? [[...told, `${id}`, "C:\\new<t>role"]] : [],
  );
});
