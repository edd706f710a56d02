import { needsBag } from "../../src/modules/bag/room";
import { isDanYao } from "../../src/modules/common/itemIds";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { HumanCfg } from "../../src/modules/config/HumanCfg";
import {
  BOUND_INGOT,
  COPPER,
  EXPERIENCE,
  INGOT,
  incomeOfItem,
  LADDER_HONOUR,
  SCORE_KEY,
  SKILL_CURRENCY,
  STAR_GLOW,
} from "../../src/modules/player/currencies";
import {
  experience,
  honour,
  incomes,
  itemScore,
  money,
  skillCurrency,
  starGlow,
} from "../../src/modules/player/messages";
import { type Player, rolePart } from "../game/Player";
import { onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { tellAttributes } from "./attributes";
import { growth } from "./player";
import { tellSkills } from "./skills";

type Amounts = readonly (readonly [currency: number, amount: number])[];
type Own = "ingot" | "boundIngot" | "copper" | "skillCurrency" | "ladderHonour" | "starGlow";

const PLAYERS = 1;
const OWN: Readonly<Record<number, Own>> = {
  [INGOT]: "ingot",
  [BOUND_INGOT]: "boundIngot",
  [COPPER]: "copper",
  [SKILL_CURRENCY]: "skillCurrency",
  [LADDER_HONOUR]: "ladderHonour",
  [STAR_GLOW]: "starGlow",
};
const MONEY = [INGOT, BOUND_INGOT, COPPER];

/** Currencies without a place of their own, by item id. */
const scores = rolePart("scores", (): Record<number, number> => ({}));

veteran((player) => {
  const ids = DataCfg.rows("item_material").map(({ id }) => id);
  for (const id of ids) {
    if (!needsBag(id) && !isDanYao(id) && !OWN[id] && id !== EXPERIENCE) scores(player)[id] = 20_000;
  }
});

/** How much the role can pay; free ingots also pay what costs bound ones. */
export function amountOf(player: Player, currency: number): number {
  const own = OWN[currency];
  const amount = own ? growth(player)[own] : (scores(player)[currency] ?? 0);
  return currency === BOUND_INGOT ? amount + growth(player).ingot : amount;
}

/** Gives currencies and experience. The source tells the client how to announce them. */
export function earn(player: Player, gains: Amounts, source: number): void {
  const exp = gains.reduce((sum, [currency, amount]) => (currency === EXPERIENCE ? sum + amount : sum), 0);
  const rest = gains.filter(([currency]) => currency !== EXPERIENCE);
  for (const [currency, amount] of rest) change(player, currency, amount);
  tell(player, rest, source);
  const others = rest.filter(
    ([currency]) => (!OWN[currency] || currency === LADDER_HONOUR) && !announcedByTotal.has(currency),
  );
  if (others.length > 0) player.send(incomes, [others.map(([id, amount]) => incomeOfItem(id, amount)), source]);
  if (exp > 0) learn(player, exp, source);
}

/** Hears what has left a role for good when it paid with currencies or items, each as what it really was. */
export const onSpent: ((player: Player, spent: Amounts) => void)[] = [];

/** Pays everything or, when something is short, nothing. */
export function pay(player: Player, costs: Amounts): boolean {
  const sums = new Map<number, number>();
  for (const [currency, amount] of costs) sums.set(currency, (sums.get(currency) ?? 0) + amount);
  // Both kinds of ingots come out of one purse in the end.
  const ingots = (sums.get(INGOT) ?? 0) + (sums.get(BOUND_INGOT) ?? 0);
  if (ingots > amountOf(player, BOUND_INGOT)) return false;
  if ([...sums].some(([currency, amount]) => amount < 0 || amount > amountOf(player, currency))) return false;
  const spent = [...sums].flatMap(([currency, amount]): Amounts => {
    const bound = currency === BOUND_INGOT ? Math.min(amount, growth(player).boundIngot) : amount;
    const parts: Amounts = [
      [currency, bound],
      [INGOT, amount - bound],
    ];
    return parts.filter(([, part]) => part > 0);
  });
  for (const [currency, amount] of spent) change(player, currency, -amount);
  tell(player, costs, 0);
  for (const hear of onSpent) hear(player, spent);
  return true;
}

function change(player: Player, currency: number, by: number): void {
  const own = OWN[currency];
  if (own) growth(player)[own] += by;
  else scores(player)[currency] = (scores(player)[currency] ?? 0) + by;
}

/** What players hear of once their new total comes: it would be announced twice. */
export const announcedByTotal = new Set<number>();

/** Features whose items lie here tell the client of them themselves, and answer that they have. */
export const ownTotals: ((player: Player, itemId: number) => boolean)[] = [];

/** The client learns new totals. */
function tell(player: Player, changed: Amounts, source: number): void {
  const purse = growth(player);
  const ids = new Set(changed.map(([currency]) => currency));
  if (MONEY.some((id) => ids.has(id))) player.send(money, [purse.ingot, purse.boundIngot, purse.copper, source]);
  if (ids.has(SKILL_CURRENCY)) player.send(skillCurrency, [purse.skillCurrency, source]);
  if (ids.has(LADDER_HONOUR)) player.send(honour, [purse.ladderHonour]);
  if (ids.has(STAR_GLOW)) player.send(starGlow, [purse.starGlow, source]);
  for (const id of ids) if (!OWN[id]) tellScore(player, id, source);
}

function tellScore(player: Player, id: number, source: number): void {
  if (ownTotals.some((told) => told(player, id))) return;
  player.send(itemScore, [SCORE_KEY[id] ?? id, amountOf(player, id), source]);
}

function learn(player: Player, added: number, source: number): void {
  const role = growth(player);
  const before = role.level;
  const needed = (): number => HumanCfg.instance.getHumanCfgByAiIdAndLv(PLAYERS, role.level)?.exp ?? 0;
  role.exp += added;
  while (role.level < HumanCfg.instance.getMaxLvByAiId(PLAYERS) && role.exp >= needed()) {
    role.exp -= needed();
    role.level++;
  }
  role.exp = Math.min(role.exp, needed());
  player.send(experience, [role.exp, added, source, role.level]);
  if (role.level === before) return;
  tellSkills(player);
  tellAttributes(player);
}

onEntry((player) => {
  for (const [id, amount] of Object.entries(scores(player))) if (amount !== 0) tellScore(player, Number(id), 0);
});
