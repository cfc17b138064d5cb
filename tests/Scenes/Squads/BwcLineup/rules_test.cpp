/*
 * Checks the power and ratings of the best world cup squad against numbers worked out by hand, and
 * then how a server response fills that squad. The fixture empties the club and puts one plain
 * defender into the squad, so that each test can add a single source of bonus and see exactly its
 * share. The squad and the club live in shared singletons, and several tests put a value into the
 * club to prove that the squad does not pick it up. The last two tests bypass the fixture's player
 * and load a response as JSON.
 */
#include "Data/Grounds/StadiumData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Lineup/Formation.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Squads/BwcLineup/BwcLineupModel.h"
#include "Scenes/Squads/BwcLineup/BwcCardValues.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"
#include "tests/driver/game_test.h"

namespace {

// A club without buildings and collections, and a defender with 100 + 10 in each attribute.
class BwcPower : public GameTest {
 protected:
  static constexpr int kFourFourTwo = 1, kPlayerId = 10030102, kChina = 1;

  // The club is purged first, because the bonuses of its buildings and collections would shift the
  // expected numbers. The defender gets id 7 and place 2 in a 4-4-2.
  BwcPower() {
    user().purgeSelf();
    user().teamInfo.setClub(1);
    user().teamInfo.setIcon(20101);
    user().formationDic.need(kFourFourTwo).setName("442");
    bwc_.setFormationId(kFourFourTwo);
    bwc_.setCountryId(kChina);
    player_ = add(7, 2);
  }
  // The returned player is the same object that the squad holds, so a test can change it in place
  // and the next calculation sees it.
  Ref<PlayerInstanceVo> add(long long id, int position) {
    using P = PlayerInstanceVo;
    auto player = make<P>();
    // 100 here and 10 in the next loop make 110 in each of eight attributes, and 8 x 110 = 880 is
    // the bare power from which the expectations start.
    for (int P::*value :
         {&P::mSheMen, &P::mDaiQiu, &P::mChuanQiu, &P::mJieWei, &P::mDingRen, &P::mQiangDuan, &P::mPuJiu, &P::m1VS1})
      (*player).*value = 100;
    for (int P::*value : {&P::mAddShemen, &P::mAddGuoren, &P::mAddChuanqiu, &P::mAddJiewei, &P::mAddDingren,
                          &P::mAddQiangduan, &P::mAddPujiu, &P::mAdd1VS1})
      (*player).*value = 10;
    player->setId(id);
    player->setPlayerId(kPlayerId);
    player->setSelfPosition(4);
    player->setPosition(position);
    player->setUid("1-7");
    player->relationDic.need(1).setType(0);  // no relation of the table
    bwc_.playerDic.set(id, player);
    return player;
  }
  // Makes a piece that adds 50 to one attribute, the shooting, and so 50 to the power. A wearer of
  // 0 means that nobody wears it.
  EquipmentInstanceVo& wear(long long id, long long wearer) {
    EquipmentInstanceVo& piece = bwc_.equipmentDic.need(id);
    piece.setId(id);
    piece.setPid(wearer);
    piece.setStar(1);
    piece.setInitStar(1);
    piece.setLevel(1);
    piece.setAddType1(5);
    piece.setAddBase1(50);
    piece.setAddType2(100);
    return piece;
  }
  // The bonuses are entries of three numbers separated by bars: kind, 1 for points or 2 for
  // percent, and amount. The same id reuses the same spirit, so a second call replaces its
  // bonuses.
  FightSpiritVo& wearSpirit(long long id, long long wearer, const char* bonuses) {
    FightSpiritVo& spirit = bwc_.fightSpiritDic.need(id);
    spirit.setId(id);
    spirit.setPlayerId(wearer);
    spirit.setUid("1-7");
    spirit.setInitial(bonuses);
    return spirit;
  }
  int power() { return bwc_.ownPower(*player_); }

  BwcUserData& bwc_ = *BwcUserData::getInstance();
  Ref<PlayerInstanceVo> player_;
};

// The card and the list calculate the rating in separate code. Trying each power from 1 to 1999
// catches places where the two would round differently.
TEST_F(BwcPower, ACardShowsTheSameRatingAsItsRowInTheList) {
  user().stadiumCheerPer.fill(330);
  bwc_.setBonus.value = 700;
  // The card gets the set bonus through its place and the list from the squad, so 700 has to be
  // given on both sides.
  const CardPlace place{.position = 2, .formationId = kFourFourTwo, .addClubId = 1, .addClubValue = 700};
  for (int power = 1; power < 2000; ++power) {
    player_->setZhanLi(power);
    ASSERT_EQ(bwcCard::rating(*player_, place), bwc_.calcPlayerZhanli(*player_, false)) << power;
  }
}

TEST_F(BwcPower, ABondCountsOnlyWithThePlayersOwner) {
  constexpr int kLevel = 30;
  // A bond raises each of the eight attributes by the same amount. The check that follows keeps
  // the cases from passing with a gain of zero.
  const int gain = 8 * power::bondOf(kLevel, 0).all;
  ASSERT_GT(gain, 0);
  // Bonds are kept under player and owner, such as 10030102-1-9. None exists for owner 1-7, so the
  // first case stays at 880 although its lender 1-9 has one: here the owner decides and not the
  // lender.
  for (const char* owner : {"1-9", "0"})
    bwc_.playerFetterDic.need(formatted("%d-%s", kPlayerId, owner)).setLevel(kLevel);
  const struct {
    const char *owner, *lender;
    int power;
  } cases[] = {{"1-7", "1-9", 880}, {"1-9", "", 880 + gain}, {"0", "", 880 + gain}, {"", "", 880}};
  player_->setRentStatus(1);
  for (const auto& [owner, lender, expected] : cases) {
    player_->setUid(owner);
    player_->setRentOutUid(lender);
    EXPECT_EQ(power(), expected) << owner;
  }
}

TEST_F(BwcPower, OnlyEquipmentAndSpiritsWornInThisSquadCount) {
  wear(1, player_->getId());
  wear(2, 99);
  // The same player id in the club's own equipment must add nothing, nor does the piece above that
  // player 99 wears.
  user().equipmentDic.need(3).setPid(player_->getId());
  EXPECT_EQ(power(), 880 + 50);
  // 100 points, and 10 % of the shooting: his own 110 and the piece's 50.
  wearSpirit(1, player_->getId(), "5-1-100|5-2-10");
  // 10 % of 110 + 50 is 16. The 100 points are not part of the own power and join when the rating
  // is made, as 946 + 100.
  EXPECT_EQ(power(), 880 + 50 + 16);
  bwc_.calcPlayerZhanli(*player_, true);
  EXPECT_EQ(player_->getZonghe(), power::rating(946 + 100));
  // At place 0, outside the lineup, the spirit no longer counts but the piece still does: 880 +
  // 50.
  player_->setPosition(0);
  EXPECT_EQ(power(), 930);
}

TEST_F(BwcPower, CollectionBonusesRaiseTheirOwnAttributes) {
  user().playerCollectAdd = {0, 100, 0, 0, 0, 0, 0, 0, 100};  // the second place is passing
  // The comma puts the spirit on first and then returns the power with it.
  const auto with = [&](const char* bonuses) { return wearSpirit(1, player_->getId(), bonuses), power(); };
  // The collection lifts passing from 110 to 210 and the power to 980. Ten percent of passing is
  // then 21, while the same percentage of an attribute without a collection stays 11.
  EXPECT_EQ(with("7-2-10"), 980 + 21);
  EXPECT_EQ(with("6-2-10"), 980 + 11);
}

TEST_F(BwcPower, TheStadiumOfTheCupCountsInPlaceOfTheClubs) {
  constexpr int kLevel = 5;
  const int rate = StadiumData::getInstance()->getStadiumAddValue(1, kLevel);
  ASSERT_GT(rate, 0);
  // The club's stadium is three levels higher than the squad's, so a mix-up of the two would show
  // in the power.
  user().teamInfo.setStadiumLevel(kLevel + 3);
  bwc_.setClubId(4);
  bwc_.setFiledLevel(kLevel);
  // The rate is in ten-thousandths, and each attribute is cut to a whole number before the eight
  // are added up.
  EXPECT_EQ(power(), 8 * static_cast<int>(110 * (1 + rate / 10000.0)));
}

// The injury leaves a tenth of the power, 88 of 880. The stored rating and the preview for an
// arrangement have to agree on it.
TEST_F(BwcPower, AnInjuryCountsTheSameBeforeAndAfterASave) {
  player_->setWound(2);
  bwc_.recompute();
  EXPECT_EQ(player_->getZonghe(), power::rating(88));
  const Arrangement same{{player_.get(), 2}};
  EXPECT_EQ(bwc_.ratingsOf(same, kFourFourTwo, 0).power, 88);
  // As a forward the defender keeps 0.7 of his power: 880 x 0.7 x 0.1 = 61.6, cut to 61.
  EXPECT_EQ(bwcCard::rating(*player_, {.position = 10, .formationId = kFourFourTwo}), power::rating(61));
}

TEST_F(BwcPower, ANewStarterTakesOverTheEquipmentAndSpiritsOfThePlayerHeReplaces) {
  const Ref<PlayerInstanceVo> outsider = add(8, 0);
  wear(1, 7);
  // Ties piece 2, the soul, to the equipment with id 1. It has to follow that piece when the
  // wearer changes.
  bwc_.equipSoulDic.need(1).set(1, make<Box<long long>>(2));
  EquipmentInstanceVo& soul = wear(2, 0);
  soul.setSoulEquipId(1);
  soul.setSoulPayerId(7);
  wearSpirit(1, 7, "");
  bwc_.swap({7, 2}, {8, 0}, -1);
  EXPECT_EQ(bwc_.equipmentDic.at(1)->getPid(), 8);
  EXPECT_EQ(soul.getSoulPayerId(), 8);
  EXPECT_EQ(bwc_.fightSpiritDic.at(1)->getPlayerId(), 8);

  // Taking off removes the equipment and unties the soul but leaves the spirit on, so the next
  // swap still has a spirit to drop.
  bwc_.takeOff(8);
  EXPECT_EQ(bwc_.equipmentDic.at(1)->getPid(), 0);
  EXPECT_EQ(soul.getSoulEquipId(), 0);
  EXPECT_EQ(bwc_.fightSpiritDic.at(1)->getPlayerId(), 8);
  bwc_.swap({0, 12}, {8, 0}, 30);
  EXPECT_EQ(bwc_.fightSpiritDic.at(1)->getPlayerId(), 0) << "to a free place he comes with nothing";
  EXPECT_EQ(outsider->getNumber(), 30);
}

TEST_F(BwcPower, PlayersOutsideTheLineupAreListedWithTheChosenCountryFirst) {
  const auto score = [&](int position, int country, int rating) {
    player_->setCountry(country);
    player_->setZonghe(rating);
    return kBwcMode.score(*player_, position);
  };
  // The place weighs most, as 99 minus the place, then 100'000 for the chosen country, then the
  // rating. Place 1 gives 98, and a rating of 300 completes 100'300.
  EXPECT_EQ(score(1, kChina, 300), 98 * 10'000'000'000 + 100'300);
  EXPECT_GT(score(11, 2, 10), score(12, kChina, 900));
  EXPECT_GT(score(0, kChina, 60), score(0, 2, 90));
}

TEST_F(BwcPower, TheBarsOfACardIgnoreInjuriesAndIncludeSpirits) {
  wear(1, player_->getId());
  wearSpirit(1, player_->getId(), "5-1-100|5-2-10");
  user().setSouvenirAdd(5);
  player_->setWound(2);
  const CardPlace forward{.position = 10, .formationId = kFourFourTwo, .addClubId = 1, .addClubValue = 5000};
  player_->setClub(20101);
  // 127: his own 110 x 0.7 (a defender as a forward) x 1.5 (set bonus) x 1.1 (fight spirit). 162: the 50 of the piece
  // that he wears x the same factors, + 5 (souvenirs) + 100 (fight spirit).
  EXPECT_EQ(bwcCard::bars(*player_, forward).front(), (CardBar{127, 162}));
  // The first bars leave out the piece and the spirit, so just the 5 of the souvenirs remain
  // beside the value. The injury does count here: 110 x 0.7 x 1.5 = 115.5, of which a tenth is 11.
  EXPECT_EQ(bwcCard::firstBars(*player_, forward).front(), (CardBar{11, 5}));
}

TEST(BwcCardBars, TheGrowthOfAnHonourPlayerIsNotRaisedByBonuses) {
  const cardValues::Terms terms{
      .base = 100, .training = 10, .growth = 20, .percent = 25, .stadium = 25, .collection = 5, .flat = 7.9};
  // 100 + 10 + 20 is raised by 25 % + 25 % to 195, and the collection adds 5 unraised. The flat
  // part is cut from 7.9 to 7. An honour player with the same terms ends 35 lower.
  EXPECT_EQ(bwcCard::regularBar(terms), (CardBar{200, 7}));
  EXPECT_EQ(bwcCard::honourBar(terms), (CardBar{165, 7}));
}

// ---- the response

TEST_F(BwcPower, AcademyAndSpecialPlayersCountForTheChosenCountry) {
  // The academy player has no country in the response and takes the chosen one, 3. His extra bonus
  // and the equipment value 9 come from the academy data, his bond level from the list of bonds.
  const Json::Value data = parseJson(R"({"formatId":1,"countryId":3,"filedLevel":2,
      "academyBaseData":[{"id":"1","fetterId":555,"name":"表","extraAdd":100,"star":3,"equip1":7,"equipAttr1":5,"equipVal1":9}],
      "playerFetterList":[{"playerId":555,"level":12,"uid":"1-7"}],
      "playerBattleInstance":[{"i":"21","p":555,"t":3,"l":1,"s":3,"uid":"1-7","academyStatus":1,"playerName":"小将",
        "icon":12,"academyPosition":4,"club":20101,"clubAdd":20101}]})");
  // Set beforehand so that a change made by the loading would be noticed.
  TipUtil::getInstance()->setLevelStatus(1);
  ASSERT_TRUE(BwcLineupModel::kRequests.loaded(data));
  const PlayerInstanceVo& youth = *bwc_.playerDic.at(21);
  EXPECT_EQ(youth.getName(), "小将");
  EXPECT_EQ(youth.getCountry(), 3);
  EXPECT_EQ(youth.getExtraAdd(), 100);
  EXPECT_EQ(youth.relationDic.at(1)->getAddValue1(), 9);
  EXPECT_EQ(bwc_.favourLevel(youth), 12);
  EXPECT_EQ(TipUtil::getInstance()->getLevelStatus(), 1) << "the lineup does not change the red dot for kits";
  bwc_.loaded();
  EXPECT_EQ(bwc_.bonus(), (SetBonus{1, kYouthBonusId, 100, "青训之星", 100}));
}

TEST_F(BwcPower, HonourPlayersEarnTheYouthBonusAndRemouldChoicesNeedNoOwner) {
  // The honour data is found through honorId 31 and its 4 stars replace the 3 of the player's own
  // entry. The remould entry names no owner, yet its second value, 8, becomes his own position.
  const Json::Value data = parseJson(R"({"formatId":1,"countryId":3,
      "playerReformAdd":[{"playerId":"21","type":5,"addValue1":0,"addValue2":8}],
      "honorBaseData":[{"id":"31","bindPlayer":"21","star":4,"level":20,"extraAdd":100}],
      "playerBattleInstance":[{"i":"21","p":10030102,"t":3,"l":1,"s":3,"honorId":"31"}]})");
  ASSERT_TRUE(BwcLineupModel::kRequests.loaded(data));
  bwc_.loaded();
  EXPECT_EQ(bwc_.playerDic.at(21)->getSelfPosition(), 8);
  EXPECT_EQ(bwc_.playerDic.at(21)->getStar(), 4);
  EXPECT_EQ(bwc_.bonus().youth, 100);
}

}  // namespace
