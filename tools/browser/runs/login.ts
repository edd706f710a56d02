import { authenticate } from "../../../src/modules/login/messages";
import { type Bench, type Client, SMALL } from "../client";
import { until } from "../until";

const SERVERS = { full: "青铜古门", closed: "云顶天宫", notOpen: "幽冥鬼船" };
const PRESSES_BLOCKED = 5;
const LATE_MS = 10_000;

/** Picks a server by its name from the list, which may not have come yet at the first press. */
async function choose(client: Client, zone: string, server: string): Promise<void> {
  let tapped = 0;
  await until("the list of servers", async () => {
    if ((await client.texts()).includes(zone)) return true;
    // Another tap would close a list that is only late.
    if (Date.now() - tapped > LATE_MS) {
      await client.tap("LoginUI.selectBtn");
      tapped = Date.now();
    }
    return false;
  });
  await client.tapText(zone);
  await client.tapText(server);
}

/** A new player gets a role and finds it again; closed doors are explained; a second tab takes over. */
export default async function login(bench: Bench): Promise<void> {
  const client = await bench.client(SMALL);
  await client.open();
  await client.seeText("公告");
  await client.enterGame();

  await client.page.reload();
  await client.enterGame(false);
  if ((await client.messages(authenticate)).length !== 1) throw new Error("one login has to do");

  const second = await client.secondTab();
  await second.enterGame(false);
  await client.seeText("你的账号已经在其他地方登录");

  const other = await bench.client(SMALL);
  await other.open();
  await other.tap("DetailUI.closeAnnouncementBtn");
  await other.tap("LoginUI.seleIcon");
  await other.typeAccount("");
  await other.tap("LoginUI.loginBtn");
  await other.seeText("请输入账号");
  await other.typeAccount("second");
  await choose(other, "昆仑古道", SERVERS.closed);
  for (let press = 0; press < PRESSES_BLOCKED; press++) await other.tap("LoginUI.loginBtn");
  await other.seeText("服务器正在进行维护,剩余时间");
  await other.tap("LoginUI.loginBtn");
  await other.seeText("维护中请耐心等待");

  await other.page.reload();
  await choose(other, "楼兰秘境", SERVERS.notOpen);
  await other.tap("LoginUI.loginBtn");
  await other.seeText("开服时间未到敬请期待");
  await choose(other, "昆仑古道", SERVERS.full);
  await other.tap("LoginUI.loginBtn");
  await other.seeText("在线人数已满");
  const errors = [...client.errors, ...second.errors, ...other.errors];
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
