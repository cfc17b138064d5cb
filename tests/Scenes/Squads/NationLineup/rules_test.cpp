/*
 * Checks how the nation's squad computes ratings and takes over responses, without any screen. The
 * tests share the NationUserData singleton, which the fixture fills with a formation and one
 * defender; each then changes one influence and compares exact sums. Eight attributes of 100 + 10
 * make 880, the base of most expected numbers. The last tests run the lineup model against
 * prepared answers, which must be set before the request is carried out.
 */
#include "Data/Lineup/Formation.h"
#include "Model/Squads/NationLineup/NationLineupModel.h"
#include "Scenes/Squads/NationLineup/NationCardValues.h"
#include "Util/Team/NationUserData.h"
#include "tests/Model/model_test.h"

namespace {

// A club without buildings and collections, and a defender with 100 + 10 in each attribute.
class NationPower : public ModelTest {
 protected:
  static constexpr int kFourFourTwo = 1, kPlayerId = 10030102;

  NationPower() {
    user().purgeSelf();
    user().formationDic.need(kFourFourTwo).setName("442");
    nation_.setFormationId(kFourFourTwo);
    nation_.setClubId(1);
    player_ = &addPlayer(7, 2);
  }
  PlayerInstanceVo& addPlayer(long long id, int position) {
    PlayerInstanceVo& player = nation_.playerDic.need(id);
    using P = PlayerInstanceVo;
    for (int P::*value :
         {&P::mSheMen, &P::mDaiQiu, &P::mChuanQiu, &P::mJieWei, &P::mDingRen, &P::mQiangDuan, &P::mPuJiu, &P::m1VS1})
      player.*value = 100;
    for (int P::*value : {&P::mAddShemen, &P::mAddGuoren, &P::mAddChuanqiu, &P::mAddJiewei, &P::mAddDingren,
                          &P::mAddQiangduan, &P::mAddPujiu, &P::mAdd1VS1})
      player.*value = 10;
    player.setId(id);
    player.setPlayerId(kPlayerId);
    player.setSelfPosition(4);
    player.setPosition(position);
    player.setUid("1-7");
    return player;
  }

  NationUserData& nation_ = *NationUserData::getInstance();
  PlayerInstanceVo* player_;
};

// At a starting position, 1000 grows by 25% to 1250 before other factors apply: injury 1 leaves
// 65% (812 after rounding down), injury 2 leaves 10%, position 7 leaves 70% and position 1 leaves
// 10%. The 40 from souvenirs is added last and is not scaled. Positions 0 and 12 get neither
// bonus, but injuries still count: 1000 becomes 650 or 100.
TEST_F(NationPower, InjuryPositionAndSetBonusScaleTheSavedRating) {
  nation_.setBonus.value = 2500;
  user().setSouvenirAdd(5);
  player_->setZhanLi(1000);
  const struct {
    int position, wound, power;
  } cases[] = {{2, 0, 1250 + 40}, {2, 1, 812 + 40}, {2, 2, 125 + 40}, {7, 0, 875 + 40},
               {1, 0, 125 + 40},  {12, 0, 1000},    {12, 2, 100},     {0, 1, 650}};
  for (const auto& [position, wound, power] : cases) {
    player_->setPosition(position);
    player_->setWound(wound);
    EXPECT_EQ(nation_.calcPlayerZhanli(*player_, false), power::rating(power)) << position << " " << wound;
  }
}

TEST_F(NationPower, AnInjuryCountsTheSameBeforeAndAfterASave) {
  const std::pair<int, int> cases[] = {{0, 880}, {1, 572}, {2, 88}};
  for (const auto& [wound, power] : cases) {
    player_->setWound(wound);
    nation_.recompute();
    EXPECT_EQ(player_->getZonghe(), power::rating(power)) << wound;
    // ratingsOf computes the power for a lineup that is not saved yet, so it must agree with what
    // recompute stores: 880 x 0.65 = 572 with injury 1.
    EXPECT_EQ(nation_.ratingsOf({{player_, 2}}, kFourFourTwo, 0).power, power) << wound;
  }
}

TEST_F(NationPower, ABondCountsOnlyWithThePlayersOwnClub) {
  constexpr int kLevel = 30;
  const int gain = 8 * power::bondOf(kLevel, 0).all;
  // A bond worth nothing would let both sums below pass without testing anything.
  ASSERT_GT(gain, 0);
  // The key joins the playerId and the owner's uid. Having 1-9 in the rent field is not enough;
  // the bond counts once the card's own uid is 1-9.
  nation_.playerFetterDic.need(formatted("%d-1-9", kPlayerId)).setLevel(kLevel);
  player_->setRentStatus(1);
  player_->setRentOutUid("1-9");
  EXPECT_EQ(nation_.ownPower(*player_), 880);
  player_->setUid("1-9");
  EXPECT_EQ(nation_.ownPower(*player_), 880 + gain);
}

TEST_F(NationPower, CollectionAndEquipmentCountForTheNationButNotInTheMelee) {
  // The last slot holds the total of the collection, and that alone is what the power uses. The
  // substitute at position 12 loses these 50 but keeps the 30 of the piece he wears, which is tied
  // to him by pid 7.
  nation_.equipCollectAdd.back() = 50;
  EquipmentInstanceVo& piece = nation_.equipmentDic.need(1);
  piece.setId(1);
  piece.setPid(7);
  piece.setAddType1(5);
  piece.setAddBase1(30);
  piece.setAddType2(100);
  piece.setLevel(1);
  EXPECT_EQ(nation_.ownPower(*player_), 880 + 50 + 30);
  EXPECT_EQ(nation_.ownMeleePower(*player_), 880);
  player_->setPosition(12);
  EXPECT_EQ(nation_.ownPower(*player_), 880 + 30);
}

TEST_F(NationPower, SubstitutesSupportTheirLineInTheMelee) {
  nation_.setPromoteMeleeSyncFlag(1);
  nation_.setFormationId(kFourFourTwo);
  PlayerInstanceVo &starter = addPlayer(7, 2), &reserve = addPlayer(8, 12);
  const auto powerWith = [&](int line) {
    reserve.setRecruit(line);
    return nation_.ratingsOf({{&starter, 2}, {&reserve, 12}}, kFourFourTwo, 0).power;
  };
  EXPECT_EQ(powerWith(2), 880);
  EXPECT_EQ(powerWith(4), 880 + 44);
  EXPECT_EQ(reserve.getPosition(), 12);
  EXPECT_EQ(reserve.getZonghe(), 0) << "computing a power changes no card";
  // With a saved rating the support comes from that instead of the attributes, so 1000 gives 50.
  reserve.setZhanLi(1000);
  nation_.loaded();
  EXPECT_EQ(starter.getZhanLi(), 880 + 50);
}

TEST(NationCardBars, BonusesOfBuildingsAreNotLoweredByInjuries) {
  cardValues::Terms terms{.base = 120, .collection = 5, .equipment = 40, .wound = 10};
  // The first number is base plus collection plus the second argument, 120 + 5 + 10 = 135 in the
  // next case. Equipment stays apart as the second number.
  EXPECT_EQ(nationCard::regularBar(terms, 0), (CardBar{125, 40}));
  EXPECT_EQ(nationCard::regularBar(terms, 10), (CardBar{135, 40}));
  terms.rate = 1000;
  terms.flat = 3.5;
  EXPECT_EQ(nationCard::regularBar(terms, 0), (CardBar{137, 47}));
}

TEST_F(NationPower, AResponseReplacesOnlyItsOwnListsAndAlwaysEquipmentAndKitBonuses) {
  nation_.equipmentDic.need(1);
  nation_.clothAddDic.set(4, make<Box<int>>(5));
  nation_.clothInfo.setDebrisId(6001);
  answerWith(1908, R"({"formatId":1,"clubId":3,"equipCollectAdd":[{"type":5,"value":9},{"type":10,"value":4},
      {"type":12,"value":7}],"jerseysvo":{"addList":[{"type":1,"value":20}]}})");
  carryOut(&SquadLineupModel::load, NationLineupModel::kRequests);
  // Type 12 lands in slot 0 and type 10 in slot 4, while type 5 is not taken over. The last slot
  // is the sum of those taken, 7 + 4 = 11.
  EXPECT_EQ(nation_.equipCollectAdd, (KindValues{7, 0, 0, 0, 4, 0, 0, 0, 11}));
  // Equipment is emptied although the answer does not mention it, and the kit bonus for 4 goes as
  // well. Players and the kit itself stay, because their lists are absent.
  EXPECT_TRUE(nation_.equipmentDic.empty() && !nation_.clothAddDic.has(4) && nation_.clothAddDic.has(1));
  EXPECT_EQ(nation_.clothInfo.getDebrisId(), 6001);
  EXPECT_EQ(nation_.playerDic.count(), 1);

  answerWith(1908, R"({"formatId":1,"playerBattleInstance":[
      {"i":"41","indexId":9,"p":10007915,"t":3,"s":7,"uid":"1-9","z":500}]})");
  carryOut(&SquadLineupModel::load, NationLineupModel::kRequests);
  ASSERT_TRUE(nation_.playerDic.has(41));
  // The card is stored under its id 41 but is named to the server by its indexId 9.
  EXPECT_EQ(nation_.sentIdOf(*nation_.playerDic.at(41)), 9);
  EXPECT_FALSE(nation_.playerDic.has(7));
}

TEST_F(NationPower, RemouldChoicesFindTheirCardEvenIfNeitherNamesAnOwner) {
  // Neither entry has a uid, so the id alone has to match. For type 5, addValue2 replaces the
  // card's own position: 8 instead of 5.
  answerWith(1908, R"({"formatId":1,"playerReformAdd":[{"playerId":"41","type":5,"addValue1":0,"addValue2":8}],
      "playerBattleInstance":[{"i":"41","p":10030102,"t":3,"s":5,"z":500}]})");
  carryOut(&SquadLineupModel::load, NationLineupModel::kRequests);
  ASSERT_TRUE(nation_.playerDic.has(41));
  EXPECT_EQ(nation_.playerDic.at(41)->getSelfPosition(), 8);
}

}  // namespace
