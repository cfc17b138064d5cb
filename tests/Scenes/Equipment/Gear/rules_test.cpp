/*
 * Checks the rules for equipment on small squads built by hand, without a screen or a server.
 * GearStore moves pieces and souls between players, EquipPower adds up what they are worth, and
 * EquipTraining decides which crafts a piece is offered. The store works directly on the
 * dictionaries of SmallSquad, so a test changes or reads them and sees the same state as the
 * store. A last case covers the texts for suits of fight spirits.
 */
#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Cards/FightSpirit/WornSpirits.h"
#include "Scenes/Equipment/Gear/EquipBoard.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "tests/driver/game_test.h"

namespace {

// The store is built from the dictionaries, so it has to stay declared after them.
struct SmallSquad {
  Dictionary<PlayerInstanceVo> players;
  EquipPower::Pieces pieces;
  EquipPower::Remoulds remoulds;
  EquipPower::Souls souls;
  Dictionary<FightSpiritVo> spirits;
  // Recomputing a player sets his power to 1.
  GearStore store{players, pieces, remoulds, souls, spirits, [](PlayerInstanceVo& player) { player.setZhanLi(1); }};

  // Wearer 0 means that nobody wears the piece; no player is created for it then.
  EquipmentInstanceVo& add(long long id, int category, long long wearer) {
    if (wearer) players.need(wearer);
    EquipmentInstanceVo& piece = pieces.need(id);
    piece.setId(id);
    piece.setCategory(category);
    piece.setPid(wearer);
    return piece;
  }
  // Writes the link on both sides, in the soul and in the list of its host. Add the host with its
  // wearer first, because the soul copies both from it.
  EquipmentInstanceVo& addSoul(long long id, const EquipmentInstanceVo& host) {
    EquipmentInstanceVo& soul = add(id, host.getCategory(), 0);
    soul.setSoulEquipId(host.getId());
    soul.setSoulPayerId(host.getPid());
    soul.setSoulPosition(1);
    souls.need(host.getId()).set(1, make<Box<long long>>(id));
    return soul;
  }
  // The ids are joined without a gap, so "12" means players 1 and 2. It works as long as no test
  // gives a player the power 1 itself.
  std::string recomputed() {
    std::string ids;
    for (auto [id, player] : players)
      if (player.getZhanLi() == 1) ids += std::to_string(id);
    return ids;
  }
};

TEST_F(GameTest, EachSquadComputesItsEquipmentsPowerByItsOwnRule) {
  constexpr int kShooting = 5;
  SmallSquad squad;
  for (const int category : {1, 2}) {
    EquipmentInstanceVo& piece = squad.add(category, category, 7);
    // Player 8 wears the same pieces through the second wearer field, so a rule that reads that
    // field must give him the same power as player 7.
    piece.setPid2(8);
    piece.setAuthType(kShooting);
    piece.setAuthValue(100);
    for (const int slot : {1, 2}) {
      EquipRemouldVo& line = squad.remoulds.need(category).need(slot);
      line.setAddType(kShooting);
      line.setAddValue(5000);
    }
  }
  const auto powerOf = [&](long long player, const EquipPower::Rule& rule) {
    power::Kinds<double> shares{};
    return EquipPower(squad.pieces, squad.remoulds, squad.souls, rule).ofPlayer(player, shares);
  };
  const int plain = powerOf(7, {.identification = false});
  // Two pieces with two lines of 5000 each make 20000. The two identifications of 100 must then
  // add more than their bare 200, and slots that add up bring more still.
  EXPECT_EQ(plain, 4 * 5000);
  EXPECT_GT(powerOf(7, {.slotsAddUp = false}), plain + 200);
  EXPECT_GT(powerOf(7, {}), powerOf(7, {.slotsAddUp = false}));
  EXPECT_EQ(powerOf(8, {.wearer = &EquipmentInstanceVo::mPid2}), powerOf(7, {}));
}

TEST_F(GameTest, PiecesChangeHandsWithTheirSouls) {
  SmallSquad squad;
  auto &mine = squad.add(11, 1, 1), &his = squad.add(21, 1, 2), &spare = squad.add(31, 1, 0);
  auto &mySoul = squad.addSoul(12, mine), &hisSoul = squad.addSoul(22, his);

  // Player 1 takes the piece of player 2, who gets 11 in exchange. Both souls stay in their hosts
  // and follow them to the new wearer.
  squad.store.wear(1, 21);
  EXPECT_EQ(std::tuple(mine.getPid(), mySoul.getSoulPayerId()), std::tuple(2, 2));
  EXPECT_EQ(std::tuple(his.getPid(), hisSoul.getSoulPayerId()), std::tuple(1, 1));
  squad.store.wear(3, 11);
  EXPECT_EQ(mySoul.getSoulPayerId(), 3) << "also into an empty slot";
  // Piece 31 had no wearer, so nobody can take 11 in exchange. It comes off and its soul is set
  // free, on both sides of the link.
  squad.store.wear(3, 31);
  EXPECT_EQ(std::tuple(spare.getPid(), mine.getPid(), mySoul.getSoulEquipId()), std::tuple(3, 0, 0));
  EXPECT_FALSE(squad.souls.has(11));

  squad.store.takeSoulOff(22);
  // Losing its soul does not take the host off. Its list of souls stays, but empty.
  EXPECT_EQ(std::tuple(his.getPid(), hisSoul.getSoulEquipId(), squad.souls.at(21)->count()), std::tuple(1, 0, 0));
  EXPECT_EQ(squad.recomputed(), "1");
  squad.store.wear(3, 21, false);
  EXPECT_EQ(std::tuple(spare.getPid(), his.getPid()), std::tuple(0, 3)) << "a squad that does not swap";
}

TEST_F(GameTest, ASetTakesThePlaceOfAllThatAPlayerWears) {
  SmallSquad squad;
  auto &kept = squad.add(11, 1, 1), &dropped = squad.add(12, 2, 1), &taken = squad.add(23, 3, 2);
  auto& untouched = squad.add(34, 4, 3);
  auto &keptSoul = squad.addSoul(41, kept), &droppedSoul = squad.addSoul(42, dropped);
  // The 0 and the unknown 999 are skipped. Piece 11 is worn already and must keep its soul, 12 is
  // not in the set and comes off without its soul, and 23 is taken from player 2.
  squad.store.wearSet(1, {23, 0, 11, 999});
  EXPECT_EQ(std::tuple(kept.getPid(), dropped.getPid(), taken.getPid(), untouched.getPid()), std::tuple(1, 0, 1, 3));
  EXPECT_EQ(std::tuple(keptSoul.getSoulEquipId(), droppedSoul.getSoulEquipId()), std::tuple(11, 0));
  // Player 2 lost a piece and is recomputed as well; player 3 is not touched.
  EXPECT_EQ(squad.recomputed(), "12");
}

TEST_F(GameTest, EquipmentTrainingIsOfferedByStarsLevelAndWearer) {
  const struct {
    // One character for each training: level up, evolve, break through, add soul, remould, identify, convert.
    // "." hidden, "-" off, "m" off at the maximum, "+" on, "M" on at the maximum, "u" on and not used yet.
    const char* offer;
    int star, level;
    bool worn = false;
    // A host makes the piece a soul, which is offered no more than levels, evolution and
    // breakthrough.
    int remoulded = 0, authType = 0, host = 0;
    EquipTraining::Allowed allowed{};
  } cases[] = {{"+-..--.", 3, 29},
               {"m-..--.", 3, 30},
               {"++..u-.", 4, 1},
               {"++..+-.", 5, 1, false, 2},
               {"++..M-.", 5, 1, false, 3},
               {"++..u-.", 6, 59},
               {"m+..u+.", 6, 60},
               {"+m..u.+", 7, 69, false, 0, 5},
               {"m.+.u+.", 7, 70},
               {"+..+u+.", 9, 89, true},
               {"..++u+.", 9, 90, true},
               {"+.-.u+.", 9, 89},
               {"m.+.u+.", 9, 90},
               {"m..+M+.", 10, 100, true, 5},
               {"m.m.u+.", 10, 100},
               {"+.-....", 8, 70, true, 0, 0, 77},
               {"-..+...", 8, 70, true, 0, 0, 0, {.ownPiece = false}},
               {"--..--.", 7, 70, false, 0, 5, 0, {false, false, false}}};
  for (const auto& one : cases) {
    SmallSquad squad;
    EquipmentInstanceVo& piece = squad.add(1, 1, one.worn);
    piece.setStar(one.star);
    piece.setLevel(one.level);
    piece.setAuthType(one.authType);
    piece.setSoulEquipId(one.host);
    for (int slot = 1; slot <= one.remoulded; ++slot) {
      // Level 2 and value 9 make a line count as used. At five stars, no line gives "u", two give
      // "+", and three give "M".
      squad.remoulds.need(1).need(slot).setAddLevel(2);
      squad.remoulds.need(1).need(slot).setAddValue(9);
    }
    const auto offer = EquipTraining::of(piece, remouldSlotsOf(piece, squad.store), one.allowed);
    std::string found;
    // Each state is the index of its character, so the characters must stay in the order of the
    // states, and this list in the order of the columns above.
    for (const int state :
         {offer.levelUp, offer.evolve, offer.breakThrough, offer.addSoul, offer.remould, offer.identify, offer.convert})
      found += ".-m+Mu"[state];
    EXPECT_EQ(found, one.offer) << one.star << " stars, level " << one.level;
  }
}

// One spirit has no effect and three count as one pair. Four add the text for four to the one for
// two, and with six the third pair starts again with the text for two.
TEST_F(GameTest, SuitsOfFightSpiritsCountInPairs) {
  const int type = user().fightSpiritDic.first()->getType();
  const auto textOf = [&](int count) {
    Dictionary<FightSpiritVo> worn;
    for (int slot = 1; slot <= count; ++slot) worn.need(slot).setType(type);
    return suitTextOf(worn);
  };
  const std::string two = "雄狮双子 射门 +30 过人 +1%\n\n", four = "雄狮四象 射门 +60 过人 +2%\n\n";
  EXPECT_EQ(textOf(1), "");
  EXPECT_EQ(textOf(3), two);
  EXPECT_EQ(textOf(4), two + four);
  EXPECT_EQ(textOf(6), two + four + two);
}

}  // namespace
