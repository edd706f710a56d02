import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { pageGlobals } from "../../base/platform/pageGlobals";
import type { PayData } from "../../base/platform/sdk/records";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { Platform } from "../../engine/platform/Platform";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { TraceUtils } from "../../utils/TraceUtils";
import { alert } from "../common/alerts";
import { CopyText } from "../common/clipboard";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { LoginModel } from "../login/LoginModel";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { askOrder, type SignedOrder, type signedOrder } from "./messages";

const NOT_ON_ALIPAY = 998;
/** So long the player waits before he may order again. */
const WAIT_MS = 10_000;
/** What hasn't been answered by then never will be. */
const LOST_MS = 60_000;
const GAIN_PANEL = 212;
const JUST_PAID_MS = 1000;
/** Second edition of the game: there the recharge index is the product. */
const SECOND_EDITION = 1;
const WEB_KINDS_WITH_PRODUCTS = [1, 4];

interface Order {
  readonly index: number;
  readonly price: number;
  readonly time: number;
  readonly connection: number;
}

/** What the server is signing, the newest last. An answer names no order, but answers come in the order of the requests. */
let asked: readonly Order[] = [];

const notice = (text: string): void => SystemNoticeManager.instance.addNotice(text);

/** The one road of every purchase. What was bought arrives later, as pushes of the server. */
export function pay(index: number): void {
  const offer = RechargeCfg.instance.getRecharCfgByIndex(index);
  if (!offer) notice(`充值配置错误:${index}`);
  else if (Platform.isAlipay && offer.price === NOT_ON_ALIPAY) notice(`${offer.name}当前平台未支持`);
  else askPay(index, offer.price);
}

function unanswered(): readonly Order[] {
  const { connection } = Channel.instance;
  return asked.filter((order) => order.connection === connection && Date.now() - order.time < LOST_MS);
}

/** The order that an answer belongs to; null when the player has given it up for a newer one. */
function takeOrder(): Order | null {
  const [order = null, ...newer] = unanswered();
  asked = newer;
  return newer.length > 0 ? null : order;
}

function askPay(index: number, price: number): void {
  const time = Date.now();
  const orders = unanswered();
  if (index <= 0) TraceUtils.log("askPay error ", index);
  else if (DeviceInfoManager.isIOSShenhe()) notice("IOS提审时暂不支持充值");
  else if (Platform.isAlipay && DeviceInfoManager.onIOS()) notice("IOS未开放充值，请改用安卓充值");
  else if (orders.some((order) => time - order.time < WAIT_MS)) notice("正在下单，请稍候");
  else {
    asked = [...orders, { index, price, time, connection: Channel.instance.connection }];
    Channel.instance.publish(askOrder, [index, PlatParams.userIdPay]);
  }
}

const isSigned = (order: Replied<typeof signedOrder>): order is SignedOrder => order[0] === 0;

/** Only an order that is waited for is paid, or the price of one would be joined to the goods of another. */
export function getRechargeSignReply(order: Replied<typeof signedOrder>): void {
  if (!isSigned(order)) {
    refuseOrder(order);
    return;
  }
  const waiting = takeOrder();
  if (waiting) doPay(waiting.index, waiting.price, order);
  else TraceUtils.log("nobody waits for the order", order[2]);
}

/** The player hears why, and may order again at once. */
function refuseOrder([code]: readonly [code: number]): void {
  takeOrder();
  noticeError(code);
}

function doPay(index: number, price: number, order: SignedOrder): void {
  const { sdk } = PlatParams;
  const data = payFunction(index, price, order);
  if (Platform.isMeituan) Object.assign(pageGlobals, { lastId: index, lastTime: Date.now() });
  const trace = (road: string): void => TraceUtils.log(road, data.product_id, data.amount);
  if (!DeviceInfoManager.isOnMinigame()) {
    trace("pay app");
    sdk?.androidPay(data, showAnswer);
  } else if (DeviceInfoManager.onAndroid() || DeviceInfoManager.isWeixinPC() || DeviceInfoManager.onOHos()) {
    trace("pay android");
    if (Platform.isWeChat) sdk?.androidPay(data, showAnswer);
  } else if (DeviceInfoManager.onIOS()) {
    trace("pay ios");
    if (Platform.isWeChat) sdk?.customerPay(data, Platform.isQQ ? showLink : showAnswer);
  } else TraceUtils.log("pay error 当前平台不支持");
}

const showAnswer = (text: string): void => alert("温馨提示", escapeHtml(text));

/** There the player pays in his browser. */
const showLink = (link: string): void =>
  alert("充值教程", "充值链接已复制至剪切板，请到浏览器粘贴完成充值。", [() => CopyText(link), "前往粘贴"]);

function payFunction(index: number, price: number, [, time, orderCode, signature]: SignedOrder): PayData {
  const offer = RechargeCfg.instance.getRecharCfgByIndex(index);
  const { actorId, playerBaseAttr, ingot, fight } = PlayerModel.instance;
  const { serverId, selectedServer } = LoginModel.instance;
  const isIndexProduct = Platform.isWeChat && PlatParams.sdk?._type === SECOND_EDITION;
  const data = {
    uid: PlatParams.userIdPay,
    amount: price,
    currency: "CNY",
    role_id: actorId,
    product_id: isIndexProduct ? index : (offer?.productId ?? ""),
    product_name: offer?.productName ?? "",
    game_unique_code: orderCode,
    game_req_time: time,
    game_sign: signature,
    payNotifyUrl: "",
    productDesc: "",
    vip: vipFacts.vipLevel(),
    role_name: playerBaseAttr?.[0] ?? "",
    level: playerBaseAttr?.[4] ?? 0,
    server_id: serverId || (selectedServer?.server_id ?? 0),
    server_name: selectedServer?.server_name ?? "",
    coinNum: ingot,
    power: fight,
  } as const;
  return { ...data, extend: extensionOf(index, data) };
}

/** What each host's payment hands back to the server with the money. */
function extensionOf(index: number, data: Omit<PayData, "extend">): string {
  const { product_id, product_name, role_id, server_id } = data;
  const gift = { func_id: 0, gift_id: index };
  const op_id = `${DeviceInfoManager.os()}`;
  if (Platform.isQQ) return JSON.stringify({ ...gift, product_id });
  if (Platform.isApp) return toBase64({ ...gift, product_id, op_id, server_id, product_name, game_role_id: role_id });
  if (DeviceInfoManager.isOnMinigame() || !WEB_KINDS_WITH_PRODUCTS.includes(PlatParams.webKind)) {
    return JSON.stringify(gift);
  }
  return toBase64({
    ...gift,
    product_id: `${product_id}`,
    op_id,
    server_id: `${server_id}`,
    product_name,
    game_role_id: `${role_id}`,
  });
}

const toBase64 = (value: object): string =>
  btoa(String.fromCharCode(...new TextEncoder().encode(JSON.stringify(value))));

/** On Meituan a payment takes the connection away: what was bought shows when it is back. */
export function checkPayShowItem(): void {
  if (!Platform.isMeituan) return;
  const { lastTime = 0, lastId = 0 } = pageGlobals;
  pageGlobals.lastTime = pageGlobals.lastId = 0;
  if (lastId === 0 || lastTime <= 0 || Date.now() - lastTime >= JUST_PAID_MS) return;
  const rewards = RechargeCfg.instance.getRecharCfgByIndex(lastId)?.rewards ?? [];
  const items = rewards.map(([id, count]): ItemRecord => [id, count, 0, null]);
  if (items.length > 0) WindowManager.instance.open(GAIN_PANEL, [items]);
}
