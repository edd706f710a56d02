/**
 * Turns numbers into short Chinese texts, either with a unit such as 万 or 亿 or spelled out in
 * numerals. The short forms go through `shorten`, which picks a band from a table and cuts the
 * value down to it; the writer for power has its own limits and rounds instead. Spelling out
 * splits the number into groups of four digits, which `fourDigits` writes one by one.
 */
const TEN_THOUSAND = 10_000;
const HUNDRED_MILLION = 100_000_000;
const GOOGOL = 1_000_000_000_000;

/**
 * One row of a table that `shorten` searches from the top, so rows must stand in ascending order
 * of `to`. With divisor 1 the value is returned as it is and `decimals` isn't read.
 */
interface Band {
  /** The largest number of the band. */
  readonly to: number;
  readonly divisor: number;
  readonly decimals: number;
  readonly unit: string;
}

const LARGE: readonly Band[] = [
  { to: 99_999_999_999, divisor: HUNDRED_MILLION, decimals: 2, unit: "亿" },
  { to: Number.POSITIVE_INFINITY, divisor: 100_000_000_000, decimals: 2, unit: "千亿" },
];
/**
 * The limit of 100,000,000 belongs to the 万 band here, giving 10000万, while `WORTH` stops one
 * short of it and gives 1亿.
 */
const BIG: readonly Band[] = [
  { to: 99_999, divisor: 1, decimals: 20, unit: "" },
  { to: 999_999, divisor: TEN_THOUSAND, decimals: 2, unit: "万" },
  { to: HUNDRED_MILLION, divisor: TEN_THOUSAND, decimals: 1, unit: "万" },
  ...LARGE,
];
const WORTH: readonly Band[] = [
  { to: 9999, divisor: 1, decimals: 20, unit: "" },
  { to: HUNDRED_MILLION - 1, divisor: TEN_THOUSAND, decimals: 1, unit: "万" },
  ...LARGE,
];
const COUNT: readonly Band[] = [
  { to: 999, divisor: 1, decimals: 20, unit: "" },
  { to: 9999, divisor: 1000, decimals: 1, unit: "千" },
  { to: 999_999, divisor: TEN_THOUSAND, decimals: 2, unit: "万" },
  { to: HUNDRED_MILLION, divisor: TEN_THOUSAND, decimals: 1, unit: "万" },
  ...LARGE,
];

/**
 * The first band whose limit isn't below the value wins; the last one is open-ended, so only NaN
 * finds none. Negative numbers land in the first band and stay unshortened.
 */
function shorten(value: number, bands: readonly Band[]): readonly [value: number, unit: string] {
  const band = bands.find(({ to }) => value <= to) ?? (bands.at(-1) as Band);
  if (band.divisor === 1) return [value, band.unit];
  // Dividing last keeps whole steps whole: 1.1 × 10 is not 11.
  const step = 10 ** band.decimals;
  // Cuts, never rounds up: 123456 with divisor 10000 and two decimals is 123456 / 100 = 1234.56,
  // then 1234, then 12.34.
  return [Math.floor(value / (band.divisor / step)) / step, band.unit];
}

/** Power: 123456 is 12.35万. */
export function pownerNumToString(value: number | null | undefined): string {
  if (!value) return "0";
  if (value < 100_000) return `${value}`;
  // `toFixed` rounds, so the top of this band, 99,999,999, reads 10000.00万 and not 1.00亿.
  if (value < HUNDRED_MILLION) return `${(value / TEN_THOUSAND).toFixed(2)}万`;
  if (value < GOOGOL) return `${(value / HUNDRED_MILLION).toFixed(2)}亿`;
  return `${(value / GOOGOL).toFixed(4)}古戈尔`;
}

/** Rounds down: 123456 is 12万, with decimals 12.3万. */
export function bigNumToString(value: number | null | undefined, decimals = false, places = 1): string {
  if (!value) return "0";
  const [short, unit] = shorten(value, BIG);
  if (!decimals) return Math.floor(short) + unit;
  const step = 10 ** places;
  // Rounds half up what `shorten` has already cut: 12.34 with one place is 123.4 + 0.5, floored to
  // 123, so 12.3.
  return (Math.floor(short * step + 0.5) / step).toFixed(places) + unit;
}

/** Wealth: 15000 is 1.5万. */
export function bigNumToStringShenjia(value: number | null | undefined): string {
  // Joining the bare number leaves no trailing zeros: 20000 is 2万, not 2.0万.
  return value ? shorten(value, WORTH).join("") : "0";
}

/** Item counts: 1500 is 1.5千. */
export function bigNumToStringItemCount(value: number | null | undefined): string {
  return value ? shorten(value, COUNT).join("") : "0";
}

const DIGITS = ["", "一", "二", "三", "四", "五", "六", "七", "八", "九"];
const PLACES = ["", "十", "百", "千"];
const GROUPS = ["", "万", "亿"];

/** A whole number in Chinese numerals, as far as nine digits. */
export function numToUpperCase(value: number): string {
  // Nine digits fill at most three groups, which is as far as `GROUPS` goes.
  if (value < 0 || value > 999_999_999) return "超出范围";
  const groups: string[] = [];
  let rest = value;
  for (let index = 0; rest > 0; index++, rest = Math.floor(rest / TEN_THOUSAND)) {
    const group = rest % TEN_THOUSAND;
    const above = rest >= TEN_THOUSAND;
    // Groups come lowest first, hence `unshift`. A group under 1000 with more digits above it
    // needs a 零: 10010 gives 零一十, then 一万 in front. An empty group is skipped with its unit.
    if (group) groups.unshift((above && group < 1000 ? "零" : "") + fourDigits(group) + GROUPS[index]);
  }
  // Only a leading 一十 is shortened: 15 is 十五, but 110 stays 一百一十. Zero never enters the loop and
  // gives an empty text.
  return groups.join("").replace(/^一十/, "十");
}

/**
 * Writes one group without its unit. A run of zeros between digits becomes a single 零, put in only
 * when the next digit turns up: 1005 is 一千零五, and the end of 110 adds nothing.
 */
function fourDigits(value: number): string {
  let text = "";
  let gap = false;
  for (let place = 3; place >= 0; place--) {
    const digit = Math.floor(value / 10 ** place) % 10;
    if (digit) text += (gap ? "零" : "") + DIGITS[digit] + PLACES[place];
    gap = digit === 0 && text !== "";
  }
  return text;
}

/** A random whole number, both ends included. */
export const getRandomInt = (min: number, max: number): number => min + Math.floor(Math.random() * (max - min + 1));

/** Sorts numbers in ascending order. */
export const smallToBigSort = (a: number, b: number): number => a - b;
