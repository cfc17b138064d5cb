/*
 * Checks the arithmetic for players in the Euro cup squad: power, rating, card values, the moving
 * of equipment and the next kind of training. The EuroPower fixture starts from one player whose
 * power is exactly 880, so each expected number is 880 plus or times the factor under test. Most
 * tests go through powerAt(), which places the player, recalculates him and reads the result.
 * State lies in the shared user() and EuroCupData, so the constructor clears the club's data
 * before it sets up its own.
 */
#include "Data/Lineup/Formation.h"
#include "Scenes/Squads/EuroSquad/CseuCardInfoLayer.h"
#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"
#include "Scenes/Squads/EuroSquad/EuroCardValues.h"
#include "Util/Team/EuroCupData.h"
#include "tests/driver/game_test.h"

namespace {

// A defender with 100 + 10 in each attribute, in a country's team without coaches and stadium.
class EuroPower : public GameTest {
 protected:
  static constexpr int kFourFourTwo = 1, kPlayerId = 10030102, kRelated = 31, kWithGear = 2;

  EuroPower() {
    user().purgeSelf();
    user().formationDic.need(kFourFourTwo).setName("442");
    cup_.setFormationId(kFourFourTwo);
    using P = PlayerInstanceVo;
    // Eight attributes of 100, each with 10 added by the next loop, give 8 x 110 = 880.
    for (int P::*value :
         {&P::mSheMen, &P::mDaiQiu, &P::mChuanQiu, &P::mJieWei, &P::mDingRen, &P::mQiangDuan, &P::mPuJiu, &P::m1VS1})
      (*player_).*value = 100;
    for (int P::*value : {&P::mAddShemen, &P::mAddGuoren, &P::mAddChuanqiu, &P::mAddJiewei, &P::mAddDingren,
                          &P::mAddQiangduan, &P::mAddPujiu, &P::mAdd1VS1})
      (*player_).*value = 10;
    player_->setId(7);
    player_->setPlayerId(kPlayerId);
    player_->setSelfPosition(4);
    cup_.playerDic.set(7, player_);
  }
  int powerAt(int position) {
    // The position has to be set before the calculation, since coaches and relations depend on it.
    // The argument true makes the result land in the player, where getZhanLi2() reads it.
    player_->setPosition2(position);
    cup_.calcPlayerZhanli(*player_, true);
    return player_->getZhanLi2();
  }
  // The wearer in this squad is pid2; pid is the wearer in the club. Both bonus kinds are 100,
  // which adds nothing here, so a piece counts only through its relation or remoulding.
  EquipmentInstanceVo& wear(long long id, long long playerId) {
    EquipmentInstanceVo& piece = cup_.equipmentDic.need(id);
    piece.setId(id);
    piece.setPid2(playerId);
    piece.setAddType1(100);
    piece.setAddType2(100);
    return piece;
  }
  // Always writes relation 1, so a second call changes the kind instead of adding another
  // relation. The value 50 is a percentage: half of 110 is 55.
  PlayerRelationVo& relate(int kind) {
    PlayerRelationVo& relation = player_->relationDic.need(1);
    relation.setRelationId(1);
    relation.setType(kWithGear);
    relation.setRelation1Id(kRelated);
    relation.setAddType1(kind);
    relation.setAddValue1(50);
    return relation;
  }

  EuroCupData& cup_ = *EuroCupData::getInstance();
  Ref<PlayerInstanceVo> player_ = make<PlayerInstanceVo>();
};

TEST_F(EuroPower, PositionInjuryAndWholePercentsOfTheBonusDetermineTheRating) {
  // Position 7 counts 70 percent (616), position 1 counts 10 percent (88) and an injury leaves 65
  // percent (572). A bonus counts in whole percents: 250 gives 2 percent, 897.6, cut to 897, and
  // 199 gives 1 percent, 888. At positions 12 and 0 the bonus does not count.
  const struct {
    int position, wound, bonus, counted;
  } cases[] = {{2, 0, 0, 880}, {2, 0, 250, 897}, {2, 0, 199, 888},  {7, 0, 0, 616},
               {1, 0, 0, 88},  {2, 1, 0, 572},   {12, 0, 250, 880}, {0, 0, 250, 880}};
  for (const auto& [position, wound, bonus, counted] : cases) {
    player_->setWound(wound);
    cup_.setBonus.value = bonus;
    EXPECT_EQ(powerAt(position), 880);
    EXPECT_EQ(player_->getZonghe2(), power::rating(counted)) << position << " " << wound << " " << bonus;
  }
}

TEST_F(EuroPower, CoachesRaiseAPlayerByTheLineOfHisPosition) {
  cup_.coachInfo.setShemen(101);
  cup_.coachInfo.setJiewei(100);
  cup_.coachInfo.tactics[1] = 500;
  // A coach value counts in full for the player's own line and as a quarter otherwise: at position
  // 2 the 101 gives 25 and the 100 gives 100. Tactic 1 with 500 raises the 101 by half, to 151, of
  // which a quarter is 37. Tactic 11 leaves it at 101. Positions 1 and 12 gain nothing.
  const struct {
    int tactic, position, gain;
  } cases[] = {{0, 2, 25 + 100}, {1, 2, 37 + 100}, {1, 10, 151 + 25}, {11, 10, 101 + 25}, {1, 1, 0}, {1, 12, 0}};
  for (const auto& [tactic, position, gain] : cases) {
    cup_.setAtkTactics(tactic);
    EXPECT_EQ(powerAt(position), 880 + gain) << tactic << " " << position;
  }
}

TEST_F(EuroPower, ARelationWithEquipmentCountsOnlyWhileThePieceIsWornInThisSquad) {
  const struct {
    int kind, power, bar;  // the bar is that of the saves
  } cases[] = {{5, 935, 110}, {11, 935, 110}, {14, 880, 165}};
  wear(1, 7).setRelationId(kRelated);
  constexpr size_t kSaves = 6;
  for (const auto& [kind, power, bar] : cases) {
    relate(kind);
    EXPECT_EQ(powerAt(2), power) << kind;
    EXPECT_EQ(euroCard::bars(*player_, {2, kFourFourTwo}).at(kSaves).value, bar) << kind;
    EXPECT_EQ(powerAt(0), 880) << "outside the lineup the relation gives no bonus";
  }
  // The piece moves from the squad's wearer to the club's wearer with the same player id, and the
  // relation must stop counting.
  cup_.equipmentDic.at(1)->setPid2(0);
  cup_.equipmentDic.at(1)->setPid(7);
  EXPECT_EQ(powerAt(2), 880) << "in the club it does not count";
}

TEST_F(EuroPower, ARemouldBonusOfKind1000AddsNoPointsOfItsOwn) {
  wear(1, 7);
  const auto slot = [&](int number, int value, int second, int value2) {
    EquipRemouldVo& line = cup_.equipRemouldDic.need(1).need(number);
    line.setAddType(5);
    line.setAddValue(value);
    line.setAddType2(second);
    line.setAddValue2(value2);
  };
  slot(1, 4, 0, 99);
  slot(2, 3, 7, 5);
  slot(3, 1, 1000, 500);
  // The first values of all three slots count, 4 + 3 + 1, and so does the 5 of kind 7. The 99
  // without a kind and the 500 of kind 1000 do not, so the power is 893.
  EXPECT_EQ(powerAt(2), 880 + 4 + 3 + 5 + 1);
  EXPECT_EQ(cup_.gear().ofKind(7, 5), 8);
  EXPECT_EQ(cup_.gear().ofKind(7, 7), 5);
}

TEST_F(EuroPower, EquipmentGoesToTheNewPlayerAtAPositionUnlessOneIsLent) {
  auto& other = cup_.playerDic.need(8);
  other.setId(8);
  // Puts both players and both pieces back to the start on each call, so the cases do not build on
  // one another. The pair it returns tells who wears piece 1 and who wears piece 2.
  const auto change = [&](int recruit, int secondPosition, long long second) {
    player_->setPosition2(0);
    player_->setPosition(4);
    other.setPosition2(3);
    other.setRecruit(recruit);
    wear(1, 7);
    wear(2, 8);
    cup_.swap({7, 0}, {second, secondPosition}, -1);
    return std::pair{cup_.equipmentDic.at(1)->getPid2(), cup_.equipmentDic.at(2)->getPid2()};
  };
  EXPECT_EQ(change(0, 3, 8), std::pair(8LL, 7LL));
  EXPECT_EQ(player_->getPosition2(), 3);
  EXPECT_EQ(player_->getPosition(), 4) << "his position in the club's lineup stays";
  // With a lent player involved, each piece stays with its wearer although the players change
  // places.
  EXPECT_EQ(change(1, 3, 8), std::pair(7LL, 8LL));
  EXPECT_EQ(change(0, 12, 0), std::pair(0LL, 8LL)) << "an empty position has no equipment to hand over";
}

TEST_F(EuroPower, TheCardOfALentPlayerIgnoresTheTeamsCoachesAndBonuses) {
  constexpr size_t kShooting = 0;
  player_->setWound(1);
  player_->setZhanLi(1000);
  cup_.coachInfo.setShemen(500);
  // An injury leaves 65 percent: 71.5 of 110, shown as 71. At position 7 another 70 percent
  // applies, 50.05, shown as 50. The coach's 500 appears in neither.
  EXPECT_EQ(euroCard::lentFirstBars(*player_, {0, kFourFourTwo}).at(kShooting), (CardBar{71, 0}));
  EXPECT_EQ(euroCard::lentBars(*player_, {7, kFourFourTwo}).at(kShooting), (CardBar{50, 0}));
  EXPECT_EQ(euroCard::lentRating(*player_, {}), 107);
}

TEST(EuroCard, ACardOffersOnlyTheNextKindOfTraining) {
  using enum CseuCardInfoLayer::Training;
  // The highest level is ten times the stars in these cases. At that limit five stars can evolve,
  // though not at level 51, and seven stars can be promoted until gradation 20. Three and eight
  // stars have nothing left.
  const struct {
    int star, level, gradation;
    CseuCardInfoLayer::Training offered;
  } cases[] = {{3, 30, 0, None},    {3, 29, 0, LevelUp},  {5, 50, 0, Evolve}, {5, 49, 0, LevelUp}, {5, 51, 0, None},
               {7, 69, 0, LevelUp}, {7, 70, 19, Promote}, {7, 70, 20, None},  {8, 79, 0, LevelUp}, {8, 80, 0, None}};
  PlayerInstanceVo player;
  for (const auto& [star, level, gradation, offered] : cases) {
    player.setStar(star);
    player.setLevel(level);
    player.setGradation(gradation);
    EXPECT_EQ(CseuCardInfoLayer::trainingOf(player), offered) << star << " " << level << " " << gradation;
  }
}

}  // namespace
