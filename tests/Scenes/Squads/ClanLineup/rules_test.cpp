/*
 * Checks the power, ratings and card values of the clan squad with one defender whose numbers are
 * easy to follow by hand, and then which kinds of training a card offers. The fixture empties the
 * club and sets the formation and club of the clan squad, and each test adds the bonuses it is
 * about. The own power, the final rating and the bars of the card are separate results, so the
 * tests name which bonuses enter each of them.
 */
#include "Data/Lineup/Formation.h"
#include "Scenes/Cards/CardInfo/Actions/TrainingRules.h"
#include "Scenes/Squads/ClanLineup/ClanCardValues.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

// A club without buildings and collections, and a defender with 100 + 10 in each attribute.
class ClanPower : public GameTest {
 protected:
  static constexpr int kFourFourTwo = 1, kPlayerId = 10030102;

  // Sets 100 + 10 in eight attributes, so the bare power is 880. The player is not entered in the
  // squad; the tests hand him to the calculations directly.
  ClanPower() {
    user().purgeSelf();
    user().formationDic.need(kFourFourTwo).setName("442");
    clan_.setFormationId(kFourFourTwo);
    clan_.setClubId(1);
    using P = PlayerInstanceVo;
    for (int P::*value :
         {&P::mSheMen, &P::mDaiQiu, &P::mChuanQiu, &P::mJieWei, &P::mDingRen, &P::mQiangDuan, &P::mPuJiu, &P::m1VS1})
      player_.*value = 100;
    for (int P::*value : {&P::mAddShemen, &P::mAddGuoren, &P::mAddChuanqiu, &P::mAddJiewei, &P::mAddDingren,
                          &P::mAddQiangduan, &P::mAddPujiu, &P::mAdd1VS1})
      player_.*value = 10;
    player_.setPlayerId(kPlayerId);
    player_.setSelfPosition(4);
    player_.setUid("1-7");
  }

  ClanUserData& clan_ = *ClanUserData::getInstance();
  PlayerInstanceVo player_;
};

TEST_F(ClanPower, TheKitRaisesStartersByTheirLineAndClub) {
  // The values are tenths of a percent, so 250 means 25 %. Kind 0 counts for each starter, 4 for
  // place 2 but not for 7, and 99 and 21000 depend on the player's club.
  for (const auto& [kind, tenths] : {std::pair{0, 250}, {4, 250}, {99, 500}, {21000, 125}})
    clan_.clothAddDic.set(kind, make<Box<int>>(tenths));
  const struct {
    // Place 2 with club 20101 gets 25 + 25 + 50 % and doubles 110 to 220. Place 7 with club 21000
    // gets 25 + 12.5 %, 151.25 cut to 151. For the honour player just the 100 is raised, by half,
    // and the 10 is added after: 160.
    int position, club, honourId, power;
  } cases[] = {{12, 20101, 0, 8 * 110}, {7, 20508, 0, 8 * 137}, {2, 20508, 0, 8 * 165},
               {2, 20101, 0, 8 * 220},  {7, 21000, 0, 8 * 151}, {2, 20508, 5, 8 * 160}};
  for (const auto& [position, club, honourId, power] : cases) {
    player_.setPosition(position);
    player_.setClub(club);
    player_.setClubAdd(club);
    player_.setHonorId(honourId);
    EXPECT_EQ(clan_.ownPower(player_), power) << position << " " << club;
  }
}

TEST_F(ClanPower, PositionAndSetBonusScaleThePowerButNotTheBonusOfBuildings) {
  clan_.setBonus.value = 2500;
  user().setSouvenirAdd(5);
  player_.setZhanLi(1000);
  player_.setWound(2);
  // The set bonus makes 1250 of 1000, and the place scales it: 0.7 gives 875 and 0.1 gives 125.
  // The souvenirs add 5 in each of eight attributes, 40, unscaled. At places 12 and 0 neither
  // counts, and the injury changes none of these ratings.
  for (const auto& [position, base] : {std::pair{2, 1250 + 40}, {7, 875 + 40}, {1, 125 + 40}, {12, 1000}, {0, 1000}}) {
    player_.setPosition(position);
    EXPECT_EQ(clan_.calcPlayerZhanli(player_, false), power::rating(base)) << position;
  }
}

TEST_F(ClanPower, ABorrowedPlayerCountsWithHisBondToTheLender) {
  constexpr int kLevel = 30;
  const int gain = 8 * power::bondOf(kLevel, 0).all;
  ASSERT_GT(gain, 0);
  for (const char* owner : {"1-9", "0"})
    clan_.playerFetterDic.need(formatted("%d-%s", kPlayerId, owner)).setLevel(kLevel);
  // A lender counts once the player is on loan, and a lender without a bond, 1-8, adds nothing.
  // With rent status 2 and no lender, the bond kept under owner 0 applies.
  const struct {
    int rent;
    const char* lender;
    int power;
  } cases[] = {{0, "1-9", 880}, {1, "1-9", 880 + gain}, {1, "1-8", 880}, {2, "", 880 + gain}};
  for (const auto& [rent, lender, power] : cases) {
    player_.setRentStatus(rent);
    player_.setRentOutUid(lender);
    EXPECT_EQ(clan_.ownPower(player_), power) << rent << " " << lender;
    // One bar is one attribute, and as the eight are equal it has to be an eighth of the power.
    EXPECT_EQ(clanCard::bars(player_, {}).front().value, power / 8);
  }
}

TEST_F(ClanPower, TheBarsOfACardFollowTheShownPosition) {
  user().setSouvenirAdd(5);
  // The player himself stays at place 2 while the shown place varies, so the bars must follow the
  // place given to them.
  player_.setPosition(2);
  const auto barAt = [&](int position, int club) {
    return clanCard::bars(player_, {position, kFourFourTwo, club, 5000}).front();
  };
  EXPECT_EQ(barAt(2, 20101), (CardBar{165, 5}));
  EXPECT_EQ(barAt(2, 0), (CardBar{110, 5}));
  // Away from his own position the defender keeps a tenth here: 110 x 1.5 = 165 becomes 16.5 and
  // is cut to 16. The 5 of the souvenirs is not scaled.
  EXPECT_EQ(barAt(1, 20101), (CardBar{16, 5}));
  EXPECT_EQ(barAt(12, 20101), (CardBar{110, 5}));
  // The first bars keep the set bonus but leave out the souvenirs.
  EXPECT_EQ(clanCard::firstBars(player_, {2, kFourFourTwo, 20101, 5000}).front(), (CardBar{165, 0}));
}

TEST(ClanCardBars, TheGrowthOfAnHonourPlayerIsNotRaisedByBonuses) {
  const cardValues::Terms terms{
      .base = 100, .training = 10, .growth = 20, .percent = 25, .gloryPercent = 25, .flat = 7.9};
  // 100 + 10 + 20 is raised by 25 % + 25 % to 195, and 7.9 is cut to 7.
  EXPECT_EQ(clanCard::regularBar(terms), (CardBar{195, 7}));
  EXPECT_EQ(clanCard::honourBar(terms), (CardBar{160, 7}));
}

TEST(ClanCardButtons, TrainingIsOfferedUntilItsLimitAndTheTeamsLevel) {
  using namespace cardTraining;
  const struct {
    int star, level, team;
    Way way;
    Offer offer;
  } cases[] = {{7, 70, 68, Sublime, Offer::Max}, {7, 70, 67, Sublime, Offer::Open}, {7, 70, 68, Evolve, Offer::Hidden},
               {3, 30, 60, Evolve, Offer::Open}, {3, 30, 60, LevelUp, Offer::Max},  {3, 29, 60, LevelUp, Offer::Open},
               {3, 1, 31, Promote, Offer::Open}, {3, 1, 32, Promote, Offer::Max},   {3, 1, 1, Develop, Offer::Open}};
  PlayerInstanceVo player;
  // The grade and the trained levels stay the same for all cases, so just the stars, the level and
  // the team's level decide.
  player.setGradation(20);
  player.mRAtkLevel = player.mRDefLevel = player.mRGkLevel = 50;
  for (const auto& [star, level, team, way, offer] : cases) {
    player.setStar(star);
    player.setLevel(level);
    EXPECT_EQ(refusedOffers(player, team)[way], offer) << way << " at " << team;
  }
}

}  // namespace
