/*
 * Checks the table accessors against small made-up tables, so that an expected value can be worked
 * out from the rows. beforeAll puts in one set of rows for all tests, and it has to run first
 * because an accessor builds its indexes when its instance is first used. The tests share those
 * instances as well as PlayerModel and LimitPackCfg.offers, so a test that changes such state or
 * spies on a method resets it at its end.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { fightTalismanFacts } from "../fight_talisman/facts";
import { firstPayFacts } from "../firstPay/facts";
import { glovesFacts } from "../gloves/facts";
import { PlayerModel } from "../player/PlayerModel";
import { BornCfg } from "./BornCfg";
import { CenboSevendayCfg } from "./CenboSevendayCfg";
import { ChatFaceCfg } from "./ChatFaceCfg";
import { DuobaoRankCfg } from "./duobaoTables";
import { EquipSuitCfg } from "./EquipSuitCfg";
import { ExerciseCfg } from "./ExerciseCfg";
import { ExteriorCfg } from "./ExteriorCfg";
import { PetFazhenCfg } from "./IllusionCfg";
import { ItemRuneCfg } from "./ItemRuneCfg";
import { LimitPackCfg } from "./LimitPackCfg";
import { MarriageChildStarCfg } from "./MarriageChildStarCfg";
import { PetCfg } from "./PetCfg";
import { PetFeedCfg } from "./PetFeedCfg";
import { PetRefineCfg } from "./PetRefineCfg";
import { PrivilegeCfg } from "./PrivilegeCfg";
import { PsychicRefineCfg } from "./PsychicRefineCfg";
import { RoseKnightRankCfg } from "./RoseKnightRankCfg";
import { SceneCopyCloudlandCfg } from "./SceneCopyCloudlandCfg";
import { SceneCopyNineCfg } from "./SceneCopyNineCfg";
import { SceneMarriageTraitCfg } from "./SceneMarriageTraitCfg";
import { SkillTrainCfg } from "./SkillTrainCfg";
import { SoaringRankCfg } from "./SoaringRankCfg";
import { MarriageRingBlessCfg } from "./StarRankCfg";
import { StoreCfg } from "./StoreCfg";
import { TipCfg } from "./TipCfg";
import { XianweiRiseCfg } from "./XianweiRiseCfg";

/**
 * The privilege type used in the nodes below; a node pairs a type with a count.
 */
const COPIES = 7;
/**
 * Pairs the first rank of a band with its reward. The item id is 10000000 plus that rank, so a
 * result tells which band it came from.
 */
const PRIZES = [1, 2, 4, 11].map((first) => [first, [[10000000 + first, 1]]] as const);

// Where a list is mapped, the index often becomes the level: privilege levels 0 to 3 give 0, 2, 5
// and 5 copies. Some rows are unsorted or share a key on purpose of the checks below, such as the
// runes' layers and the two rows of pet_fazhen 7.
beforeAll(() =>
  useTables({
    privilege: [
      ...[0, 2, 5, 5].map((count, level) => ({ level, nodes: [[COPIES, count]] })),
      { level: 16, nodes: [[COPIES, 9]] },
      { level: 60 },
      { level: 120 },
    ],
    promotion: [100, 101, 102, 201].map((level) => ({ level, realm: `${level}`.charAt(0), lastStage: level })),
    position_rise: [{ id: 204, name: "护陵卫" }, { id: 301, name: "校尉" }, { id: 302 }],
    exterior: [
      { id: 1, femaleRes: 2 },
      { id: 2, showID: 3 },
      { id: 3, showID: 1 },
    ],
    chat_expression: [{ id: 1, code: "[笑]Ha" }],
    pet_fazhen: [
      { id: 7, level: 0, cost: [501, 1], quality: 4 },
      { id: 7, level: 1, cost: [502, 1], quality: 4 },
    ],
    item_rune: [
      { id: 71010000, layer: 30 },
      { id: 71020000, layer: 10 },
      { id: 79010000, layer: 20 },
      { id: 72050000, layer: -1 },
    ],
    skill_train: [{ id: 10100000 }, { id: 10110001 }, { id: 10310001 }, { id: 20000001 }],
    mall: [3, 1, 3, 2].map((child, id) => ({ id, type: 5, child })),
    pet: [{ occ: 9, showId: 90, name: "玄狐", groupType: 2 }],
    pet_score: [{ quality: 3, score: [100, 200, 300, 400] }],
    pet_feed: [{ level: 0, skill: [20010001, 1] }, { level: 1 }, { level: 2, skill: [20010002, 2] }, { level: 3 }],
    pet_refine: Array.from({ length: 20 }, (_, level) => ({ type: 0, level, needLevel: level < 10 ? 50 : 60 })),
    marriage_ring_bless: [10, 20, 50].map((star) => ({ star, skill: [star * 100, 1], showId: star === 20 ? 7 : 0 })),
    marriage_child_star: [{ childId: 1, star: 2, showId: 5, fight: 1200 }],
    scene_marriage_trait_award: [30, 60, 100].map((to) => ({ level: 1, dropHpRange: [to - 20, to] })),
    psychic_refine: [100, 200, 300].map((blessing, i) => ({ type: 50002, level: i + 1, blessing })),
    feisheng_rank: [
      { type: 1, grade: 1, range: [2, 3] },
      { type: 2, grade: 2, range: [2, 5] },
    ],
    duobao_rank: [0, 3].flatMap((set) => [1, 2].map((grade) => ({ set, type: 1, grade, range: [grade, grade + set] }))),
    rose_knight_rank: [
      [1, 1],
      [2, 5],
      [6, 20],
    ].map((rankRange, i) => ({
      rankId: 1,
      rankRange,
      reward: [
        [i, 1],
        [i, 2],
      ],
    })),
    limit_pack: [
      { id: 1, type: 4, cost: 6 },
      { id: 2, type: 4 },
      { id: 3, type: 5, cost: 6 },
    ],
    cenbo_sevenday: [
      { id: 1, day: 0, func: 410, nodes: [[1, [9]]] },
      { id: 2, day: 2, func: 410, type: 1, nodes: [[1, [3]]] },
      { id: 3, day: 2, func: 410, type: 2, nodes: [[1, [4]]] },
      { id: 4, day: 1, func: 474 },
    ],
    scene_copy_nine: [2161, 2162].map((mapId) => ({ mapId, floor: 9, rankRewards: mapId === 2161 ? PRIZES : [] })),
    scene_copy_cloudland: [1, 2, 3].map((level) => ({ mapId: 2151, level, era: level * 2, occ: level })),
    tips: [51, 241, 240].map((funcId, type) => ({ type, funcId })),
    action_open: [240, 241].map((id) => ({ id })),
    fight_talisman: [{ rechargeId: 9, funcId: 240 }],
    equip_suit: [{ id: 11, grade: [3, 4, 5] }, { id: 12, needSuit: 11, grade: [12, 4, 5] }, { id: 13 }],
    lilian_day: [
      { id: 1, era: 1, grade: 1 },
      { id: 2, era: 3, grade: 1 },
    ],
    lilian_rise: [201, 202, 301].map((id) => ({ id })),
  }),
);

// Leaves empty tables behind instead of these rows.
afterAll(() => useTables({}));

test("privileges are found by how much they give", () => {
  const cfg = PrivilegeCfg.instance;
  expect([cfg.getVipMaxLevel(), cfg.getVipFMaxLevel()]).toEqual([16, 60]);
  // Level 0 has a node too, but its count is 0, so the range starts at 1.
  expect(cfg.getMinLvMaxLvByType(COPIES)).toEqual([1, 16]);
  // Level 2 raises the count from 2 to 5, which is also the gain of 3 expected below. Nothing lies
  // above 16 with more.
  expect([cfg.getNextLevel(1, COPIES), cfg.getNextLevel(16, COPIES)]).toEqual([2, null]);
  // The search for more entries ends at level 15, whatever the table holds.
  expect([cfg.getCopyCiShuByLevelAndType(1, COPIES), cfg.getCopyCiShuByLevelAndType(2, COPIES)]).toEqual([
    [2, 3],
    null,
  ]);
  expect([cfg.getOpenFuncByType(COPIES, 4), cfg.getOpenFuncByType(99)]).toEqual([16, null]);
});

test("neighbours in the tables of ranks end at both sides", () => {
  const born = BornCfg.instance;
  expect([born.getCfgByLv(201, 1), born.getCfgByLv(100, -1), born.getNextLv(201)]).toEqual([null, null, null]);
  // 55 has no row and gets the first level, 100, as its next. From 101, getBigLv skips 102 and
  // goes to the next realm.
  expect([born.getCfgByLv(55, 1)?.level, born.getNextLv(102), born.getBigLv(101)]).toEqual([100, 201, 201]);
  expect([born.getLastCfgByCurrLev(100), born.leveName, born.leveNum]).toEqual([102, ["1", "2"], [102]]);
  const rank = XianweiRiseCfg.instance;
  // 215 has no row either, but only its stage counts: 2 + 1 leads to 301.
  expect([rank.getPrevCfgById(301)?.id, rank.getPrevCfgById(302)?.id, rank.getNextAwardCfgByLv(215)?.id]).toEqual([
    204, 301, 301,
  ]);
  // Three characters are cut to two in brackets, two stay as they are, and an unknown id gives an
  // empty name.
  expect([rank.getShortName(204), rank.getShortName(301), rank.getShortName(9)]).toEqual(["[护陵]", "校尉", ""]);
  const rises = ExerciseCfg.instance;
  expect([rises.getNextCfgByCurrLev(301), rises.getBeforeCfgByCurrLev(201), rises.getChongByJie(2)]).toEqual([
    undefined,
    undefined,
    2,
  ]);
  // The rows start at eras 1 and 3. Era 2 still belongs to the first row, while era 3, where the
  // last row starts, is expected to find nothing.
  expect([0, 1, 2, 3].map((era) => rises.getLLDayCfgByEraLev(era)?.id)).toEqual([undefined, 1, 1, undefined]);
});

test("an appearance is redirected once for women and once for what stands for it", () => {
  // Keeps the expected message about id 8 out of the output and records it for the check.
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  // With 2 as the second argument, femaleRes leads from 1 to 2 and showID from 2 to 3. Row 3
  // points back to 1, so following the chain any further would give another result.
  expect([ExteriorCfg.instance.getShowID(1, 1), ExteriorCfg.instance.getShowID(1, 2)]).toEqual([1, 3]);
  expect(ExteriorCfg.instance.getShowID(8, 1)).toBeNull();
  expect(error).toHaveBeenCalledWith("exterior 未配置 ", 8);
  error.mockRestore();
});

test("the code of a chat face is found as it is written, in any case", () => {
  const [pattern] = ChatFaceCfg.instance.getFaceNamesByType(0);
  const [image = ""] = ChatFaceCfg.instance.getFaceImgsByType(0);
  // Read as a plain regular expression, [笑] would be a character class and match 笑 without
  // brackets. The code has to match literally, apart from case, and the single 笑 at the end has to
  // stay.
  expect("好[笑]hA!笑".replace(pattern ?? "", image)).toBe(
    '好<img src="resources/icon/expression/1.png" width="40" height="36"/>!笑',
  );
});

test("appearances answer for the item of their last row", () => {
  const cfg = PetFazhenCfg.instance;
  // Both rows have id 7, and the later one decides: its item 502 is known, whereas 501 from level
  // 0 isn't.
  expect(
    [501, 502].map((item) => [cfg.haveItem(item), cfg.getItemIdBayShowId(item), cfg.getpingZhiBayShowId(item)]),
  ).toEqual([
    [false, null, null],
    [true, 7, 4],
  ]);
  // Quality 4 puts skin 7 into the middle list. The row of level 0 can still be reached by id and
  // level.
  expect([cfg.getSkinsArr(), cfg.getHuanhuaCfgByIdAndLev(7, 0)?.cost[0]]).toEqual([[[], [7], []], 501]);
  // The 5 is the row's showId, not its childId, and the row's fight comes out as fighting.
  const child = MarriageChildStarCfg.instance.getHuanhuaCfgByIdAndLev(5, 2);
  expect([child?.fighting, child?.childId]).toEqual([1200, 1]);
});

test("ids tell the branches of runes and of trained skills", () => {
  const runes = ItemRuneCfg.instance;
  // Layers come out sorted. Rune 79010000 is listed under -1 despite its layer of 20, which leaves
  // layer 20 empty in the next check.
  expect([runes.unlockLayerArr, runes.getCfgByUnlock(-1)?.map(({ id }) => id)]).toEqual([[-1, 10, 20, 30], [79010000]]);
  expect([runes.getCfgByUnlock(20), runes.resolveRuneSubTypeId]).toEqual([[], 20]);
  const skills = SkillTrainCfg.instance;
  // The third digit tells the branch: 1 in 10110001, 3 in 10310001. 10100000 is found by its id
  // but isn't listed in branch 1.
  expect([skills.getKnowledgeCfgById(10100000)?.id, skills.getgetledgeCfg(1), skills.getgetledgeCfg(3)]).toEqual([
    10100000,
    [10110001],
    [10310001],
  ]);
  expect([...skills.getScienceCfg().keys()]).toEqual([20000001]);
  // The child types 3, 1, 3, 2 come out sorted and without the duplicate.
  expect(StoreCfg.instance.getChildMallTypeListByType(5)).toEqual([1, 2, 3]);
});

test("pets: grades, unlisted stars, skills and caps", () => {
  // The steps of quality 3 are 100, 200, 300 and 400. Exactly 100 already changes the icon, and
  // 1000, beyond the last step, keeps that of 399.
  const icons = [50, 100, 399, 1000].map((power) => PetCfg.GetGradeIcon(3, power));
  expect(icons).toEqual(["tiancheng", "benchu", "bianyi", "bianyi"].map((name) => `pet/icon_${name}.png`));
  // Pet 90 exists but has no row for star 5, so it gets a fight of 0; an unknown pet gets null.
  expect([PetCfg.instance.getHuanhuaCfgByIdAndLev(90, 5), PetCfg.instance.getHuanhuaCfgByIdAndLev(1, 5)]).toEqual([
    { fighting: 0 },
    null,
  ]);
  // Level 1 has no skill and is skipped on the way from 0 to 2. Level 3 has none either, so
  // nothing follows 2.
  expect([0, 2].map((level) => PetFeedCfg.instance.getNextSkillCfgByLv(level)?.level)).toEqual([2, undefined]);
  // 20010001 and 20010002 share the pure id 2001. The keys are the skill's levels, not the feed
  // levels 0 and 2.
  expect([...(PetFeedCfg.instance.getLvTableBySkillId(2001)?.keys() ?? [])]).toEqual([1, 2]);
  const level = vi.spyOn(PlayerModel.prototype, "level", "get");
  // Sets the player's level before asking, since the cap depends on it.
  const cap = (at: number, player: number): number | null => {
    level.mockReturnValue(player);
    return PetRefineCfg.instance.getMaxLvByLv(0, at);
  };
  // Levels 0 to 9 need player level 50 and 10 to 19 need 60. At 55 the cap is therefore 10, the
  // first level out of reach, and at 60 it is the last row, 19.
  expect([cap(5, 55), cap(10, 55), cap(10, 60)]).toEqual([10, 10, 19]);
  level.mockRestore();
});

test("milestones and bands", () => {
  const ring = MarriageRingBlessCfg.instance;
  expect([0, 10, 21].map((star) => ring.getTargetSkillCfgByRank(star)?.star)).toEqual([10, 10, undefined]);
  expect([7, 0].map((showId) => ring.getActivateCfgByShowId(showId)?.star)).toEqual([50, undefined]);
  // Only the row of star 20 has a showId other than 0, and 0 means no appearance.
  expect(ring.showStars).toEqual([20]);
  const awards = SceneMarriageTraitCfg.instance;
  // The ranges are 10 to 30, 40 to 60 and 80 to 100, but only their upper ends decide: 1 and 31
  // lie in none of them and still get the next end above, 30 and 60.
  expect([1, 30, 31, 101].map((percent) => awards.getAwardCfg(1, percent)?.dropHpRange[1])).toEqual([
    30,
    30,
    60,
    undefined,
  ]);
  const refine = PsychicRefineCfg.instance;
  // Type 50002 is 5 × 10000 + 2. A blessing of 150 aims at 200, the next step, and from 300 on the
  // last step stays.
  expect([150, 300, 999].map((blessing) => refine.getMaxBlessing(5, 2, 0, blessing))).toEqual([200, 300, 300]);
  // The table starts at level 1, and level 0 shares that row.
  expect(refine.getCfgByTypeAndLv(5, 2, 0)).toBe(refine.getCfgByTypeAndLv(5, 2, 1));
});

test("ranks find their grade and reward", () => {
  // Rank 2 lies in both ranges, and the later row wins.
  expect(SoaringRankCfg.instance.getGradeByRank(2)).toBe(2);
  // In set 0 the ranges end at rank 2, so 3 has no grade. In set 3 both 1 to 4 and 2 to 5 hold it,
  // and again the later row wins.
  expect([DuobaoRankCfg.instance.getGradeByRank(0, 3), DuobaoRankCfg.instance.getGradeByRank(3, 3)]).toEqual([
    undefined,
    2,
  ]);
  const rose = RoseKnightRankCfg.instance;
  // Rank 4 lies in the band 2 to 5. Rank 50 is past the last band but still gets its reward, while
  // 0 gets none.
  expect([4, 50, 0].map((rank) => rose.getRankItem(1, rank)?.[0])).toEqual([1, 2, undefined]);
  expect(rose.getRankItem(1, 4, true)).toHaveLength(2);
  // The rank of an entry stands at index 4.
  const third = ["", "", "", "", 3];
  // The list runs from the given rank to 20, the end of the last band: 4 to 20 makes 17 rows.
  expect(rose.getRankListData(1, [third], 4).length).toBe(17);
  // Starting at 2, the row at index 1 is rank 3 and carries the entry.
  expect(rose.getRankListData(1, [third], 2)[1]?.slice(0, 2)).toEqual([3, third]);
  const nine = SceneCopyNineCfg.instance;
  const prize = (rank: number): number | undefined => nine.getRankAwards(rank)[0]?.[0];
  // Bands start at 1, 2, 4 and 11, so 3 falls to 2 and 10 to 4. Rank 0 is treated like one beyond
  // the last start.
  expect([1, 3, 10, 50, 0].map(prize)).toEqual([1, 2, 4, 11, 11].map((first) => 10000000 + first));
  PlayerModel.instance.openDay = 8;
  // Only map 2161 has prizes, so an empty list shows that its row isn't used on day 8.
  expect(nine.getRankAwards(1)).toEqual([]);
  PlayerModel.instance.openDay = 0;
  // The levels start at eras 2, 4 and 6, and the highest one reached counts.
  expect([2, 3, 7].map((era) => SceneCopyCloudlandCfg.instance.getLevelByEra(2151, era))).toEqual([1, 1, 3]);
});

test("a free pack hides those that cost, as long as it is offered", () => {
  const packs = (type: number): number[] => LimitPackCfg.instance.getCfgByPackType(type).map(({ id }) => id);
  const now = GlobalData.serverTime;
  expect(packs(4)).toEqual([]);
  LimitPackCfg.offers = () => [];
  // With an empty list of offers, the free pack 2 hides pack 1, which costs 6. Type 5 has no free
  // pack, so pack 3 shows.
  expect([packs(4), packs(5)]).toEqual([[2], [3]]);
  LimitPackCfg.offers = () => [
    [1, 0, now + 60_000],
    [2, 0, now - 1],
    [77, 0, now + 60_000],
  ];
  // Pack 2 has run out and no longer hides pack 1, 77 has no row, and pack 3 isn't offered, which
  // leaves type 4 as the only layer.
  expect([packs(4), packs(5), [...LimitPackCfg.instance.getLayerCfg().keys()]]).toEqual([[1], [], [4]]);
  LimitPackCfg.offers = () => null;
});

test("the growth tip offers what the player hasn't taken yet", () => {
  // Starts with none of the three offers taken; the steps below then take one after another, and
  // the tip moves from 51 to 241, 240 and finally nothing.
  const taken = [
    vi.spyOn(firstPayFacts, "giveState").mockReturnValue(0),
    vi.spyOn(glovesFacts, "isOwned").mockReturnValue(false),
    vi.spyOn(fightTalismanFacts, "isOwned").mockReturnValue(false),
  ] as const;
  const offers = [TipCfg.instance.getStrongCfg()?.funcId];
  taken[0].mockReturnValue(1);
  offers.push(TipCfg.instance.getStrongCfg()?.funcId);
  taken[1].mockReturnValue(true);
  offers.push(TipCfg.instance.getStrongCfg()?.funcId);
  // Answers only for 9, the rechargeId in the fight_talisman row, so asking with another id would
  // leave the offer standing.
  taken[2].mockImplementation((rechargeId) => rechargeId === 9);
  expect([...offers, TipCfg.instance.getStrongCfg()]).toEqual([51, 241, 240, undefined]);
  for (const spy of taken) spy.mockRestore();
});

test("seven days: the top awards belong to no day", () => {
  const days = CenboSevendayCfg.instance;
  // Day 0 is left out of the days, so 410 has just day 2 with its two tasks. The totals are
  // indexed by day: 9 for day 0, 0 for day 1, and 3 + 4 = 7 for day 2.
  expect([days.getArrByType(410)?.map((tasks) => tasks.length), days.totalDataNum]).toEqual([[2], [9, 0, 7]]);
  // The index counts the days that have tasks, so day 2 comes first and day 1 is absent.
  expect([days.getDayIndexByType(410, 2), days.getDayIndexByType(410, 1)]).toEqual([0, -1]);
  expect(days.typesChildArr.get(410)?.get(2)?.get(2)?.[0]?.id).toBe(3);
});

test("suits name their pieces and open each other", () => {
  const suits = EquipSuitCfg.instance;
  // The id is put together as 5, the first grade in two digits, the other two grades, the piece in
  // two digits and 1: 5 03 4 5 02 1 and 5 12 4 5 08 1.
  expect([suits.getEquipId(suits.getCfgById(11), 2), suits.getEquipId(suits.getCfgById(12), 8)]).toEqual([
    50345021, 51245081,
  ]);
  expect([suits.getActiveIdsByYetId(13), suits.getActiveIdsByYetId(99)]).toEqual([[12], undefined]);
});
