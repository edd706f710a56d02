/*
 * Drives purchases through pay() and checks what reaches the server, the payment SDK and the
 * toasts. Before each test a new line logs in, and an SDK is put in place whose two payment
 * methods only note their arguments in paid. A call of pay() sends askOrder, a spoken signedOrder
 * lets the purchase go on, and the SDK then gets the signed data. The Platform flags and page
 * globals are shared by the tests, so they are put back after each one.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { pageGlobals } from "../../base/platform/pageGlobals";
import type { PayData } from "../../base/platform/sdk/records";
import { superSdk } from "../../base/platform/sdk/superSdk";
import { Platform } from "../../engine/platform/Platform";
import { WindowManager } from "../core/WindowManager";
import { FirstPayCtrl } from "../firstPay/FirstPayCtrl";
import { authenticated, type BaseTuple } from "../login/messages";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { askOrder, exchanged, signedOrder } from "./messages";
import { checkPayShowItem, pay } from "./pay";

type Flags = Partial<typeof Platform>;

const ROLE: BaseTuple = ["霁月", 1, 0, 0, 12, 340, 100, 30, 500, 7, 0, 3, 3, 0, 0, 0, "一服", 9, 0, 0];
/**
 * Copied before a test can change a flag; afterEach writes it back over the shared object.
 */
const browser = { ...Platform };
const paid: [road: string, data: PayData, tell: ((text: string) => void) | undefined][] = [];
let line: GameLine;
let toasts: unknown[];

beforeEach(async () => {
  await useTables({
    recharge: [
      { index: 3, name: "60元宝", productId: "ingot_6", productName: "60元宝", price: 6, rewards: [[90140001, 60]] },
      { index: 9, name: "大礼包", productId: "big", productName: "大礼包", price: 998 },
    ],
  });
  // Only Date is faked, so timers and promises run as usual. It stands still until a test moves
  // it, which makes the age of an order or a payment exact to the millisecond.
  vi.useFakeTimers({ toFake: ["Date"] });
  vi.spyOn(console, "log").mockReturnValue();
  toasts = [];
  vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation((text) => void toasts.push(text));
  vi.spyOn(WindowManager.instance, "open").mockReturnValue();
  vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue();
  paid.length = 0;
  useSdk("online", 0);
  PlatParams.userIdPay = "payer";
  FirstPayCtrl.instance.setup();
  line = new GameLine();
  line.say(authenticated, [0, 0, ROLE, null, 0, 0, 0]);
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  Object.assign(Platform, browser);
  Object.assign(miniGameHost, { device: undefined });
  // The defaults in checkPayShowItem turn undefined into 0, so no payment is left over for the
  // next test.
  Object.assign(pageGlobals, { sdk: undefined, lastId: undefined, lastTime: undefined });
});

/**
 * Puts in an SDK that records instead of paying. The type decides whether WeChat gets the recharge
 * index as product, the web kind which extend a page sends.
 */
function useSdk(type: string | number, webKind: number): void {
  const sdk = new superSdk(type);
  sdk._h5 = webKind;
  sdk.androidPay = (data, tell) => void paid.push(["androidPay", data, tell]);
  sdk.customerPay = (data, tell) => void paid.push(["customerPay", data, tell]);
  pageGlobals.sdk = sdk;
}

function runOn(flags: Flags, system: string): void {
  Object.assign(Platform, flags);
  Object.assign(miniGameHost, { device: { system } });
}

/**
 * The answer carries code 0, time, order code and signature but no recharge index, so the goods
 * have to come from the order that waits.
 */
const sign = (): void => line.say(signedOrder, [0, 111, "order", "signature"]);
/**
 * An extend is plain JSON or base64 of its UTF-8 bytes. Base64 has no "{", so the first character
 * tells them apart.
 */
const read = (text: string): unknown =>
  JSON.parse(text.startsWith("{") ? text : Buffer.from(text, "base64").toString("utf8"));

const weChat: Flags = { isWeChat: true, isRealWeChat: true };
const gift = { func_id: 0, gift_id: 3 };
const asTexts = {
  ...gift,
  product_id: "ingot_6",
  op_id: "0",
  server_id: "0",
  product_name: "60元宝",
  game_role_id: "0",
};
/**
 * The app keeps server and role as numbers, while op_id is text in both forms.
 */
const asNumbers = { ...asTexts, op_id: "61", server_id: 0, game_role_id: 0 };

test.each<
  [
    host: string,
    Flags,
    system: string,
    sdkType: string | number,
    kind: number,
    road: string,
    product: unknown,
    extend: object,
  ]
>([
  ["a page", {}, "", "online", 0, "androidPay", "ingot_6", gift],
  ["a page with products", {}, "", "online", 4, "androidPay", "ingot_6", asTexts],
  ["the app on iOS", { isApp: true }, "", "online", 0, "androidPay", "ingot_6", asNumbers],
  ["WeChat on Android", weChat, "Android 13", 0, 0, "androidPay", "ingot_6", gift],
  ["the second edition", weChat, "Android 13", 1, 0, "androidPay", 3, gift],
  ["WeChat on a desktop", weChat, "Windows 10", 0, 0, "androidPay", "ingot_6", gift],
  ["WeChat on iOS", weChat, "iOS 17.0", 0, 0, "customerPay", "ingot_6", gift],
  [
    "QQ",
    { isWeChat: true, isQQ: true },
    "Android 13",
    0,
    0,
    "androidPay",
    "ingot_6",
    { ...gift, product_id: "ingot_6" },
  ],
])("%s gets the signed order in its own form", (_, flags, system, sdkType, kind, road, product_id, extend) => {
  runOn(flags, system);
  useSdk(sdkType, kind);
  pay(3);
  expect(line.askedFor(askOrder)).toEqual([[3, "payer"]]);
  sign();
  const [[used, data] = []] = paid;
  const signed = { game_unique_code: "order", game_req_time: 111, game_sign: "signature" };
  // Only the named fields are compared here; the extend is checked in full below.
  expect([paid.length, used, data]).toMatchObject([1, road, { ...signed, product_id, amount: 6 }]);
  expect(read(data?.extend ?? "")).toEqual(extend);
});

test("one order at a time: the price of one never meets the goods of another", () => {
  pay(3);
  pay(9);
  expect([line.askedFor(askOrder).length, toasts]).toEqual([1, ["正在下单，请稍候"]]);
  sign();
  // The first answer took the order off the list, so this one finds nobody waiting and pays
  // nothing.
  sign();
  expect(paid.map(([, { amount }]) => amount)).toEqual([6]);

  pay(9);
  line.say(signedOrder, [10001]);
  // The refusal has already removed the order, so a signature that comes after it is dropped.
  sign();
  pay(9);
  // An error in this other answer is shown as the third toast but leaves the order waiting, so the
  // next signature pays the 998.
  line.say(exchanged, [10001]);
  sign();
  expect([paid.length, toasts.length]).toEqual([2, 3]);
  pay(9);
  // One millisecond past the wait of 10,000 lets a new order in, yet the old one is far from the
  // 60,000 at which it counts as lost. Both stay listed, 9 before 3.
  vi.setSystemTime(Date.now() + 10_001);
  pay(3);
  expect(line.askedFor(askOrder).map(([index]) => index)).toEqual([3, 9, 9, 9, 3]);
  // The first answer is that to the order that was given up.
  sign();
  expect(paid).toHaveLength(2);
  // Now only the order for index 3 is left, so the second answer pays its price of 6.
  sign();
  expect(paid.map(([, { amount }]) => amount)).toEqual([6, 998, 6]);
});

// Each row stops at another check: no such offer, the price of 998 on Alipay, and Alipay under
// iOS, where the price of 6 has passed the check before.
test.each<[Flags, system: string, index: number, toast: string]>([
  [{}, "", 77, "充值配置错误:77"],
  [{ isWeChat: true, isAlipay: true }, "Android 13", 9, "大礼包当前平台未支持"],
  [{ isWeChat: true, isAlipay: true }, "iOS 17.0", 3, "IOS未开放充值，请改用安卓充值"],
])("%o on %s refuses offer %d in words", (flags, system, index, toast) => {
  runOn(flags, system);
  pay(index);
  expect([toasts, line.askedFor(askOrder)]).toEqual([[toast], []]);
});

test("an app under review sells nothing", () => {
  vi.spyOn(DeviceInfoManager, "isIOSShenhe").mockReturnValue(true);
  pay(3);
  expect([toasts, line.askedFor(askOrder)]).toEqual([["IOS提审时暂不支持充值"], []]);
});

test("on Meituan what was just paid shows once when the connection is back", () => {
  const open = vi.mocked(WindowManager.instance.open);
  const paidAgo = (ms: number): void => {
    Object.assign(pageGlobals, { lastId: 3, lastTime: Date.now() - ms });
    checkPayShowItem();
  };
  // Without the Meituan flag the check returns at once, however fresh the payment is.
  paidAgo(500);
  Platform.isMeituan = true;
  paidAgo(1000);
  expect(open).not.toHaveBeenCalled();
  // 999 ms is just inside the limit, as 1000 is already too old. The check clears the globals
  // before it opens the panel, so the second call shows nothing.
  paidAgo(999);
  checkPayShowItem();
  expect(open.mock.calls).toEqual([[212, [[[90140001, 60, 0, null]]]]]);
});
