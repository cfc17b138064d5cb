/*
 * Tests the rules of the campaign team without walking through its screens. Buff strings are
 * parsed into bonuses, the bonuses are filtered by line and type of player, and the results flow
 * into the power and rating of the players in the shared HonourUserData. The later tests feed
 * responses into that same object and check the requests, the layout of the buff labels and the
 * order of the player list. Expected values are mostly written out as numbers, so a changed
 * formula shows up here first.
 */
#include "Model/Squads/TacticalLineup/TacticalLineupModel.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupTacLayer.h"
#include "Util/Players/TacticalCards.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "tests/driver/game_test.h"

namespace {

using namespace tactical;

// Both strings hold entries of the form "5-1-20", joined by "#": the first has the values at level
// 1, the second what each further level adds.
TacticalBuffVo buffOf(const char* base, const char* more, int level) {
  TacticalBuffVo buff;
  buff.setBaseAttr(base);
  buff.setLevelAttr(more);
  buff.setBuffLevel(level);
  return buff;
}

// Values of 6 and below, negative ones included, give a power of 0 and not a negative one.
TEST(CampaignTeam, TheTeamsValueDeterminesThePowerOfEachPlayer) {
  for (const auto& [value, power] : {std::pair(1000, 85), {6, 0}, {5, 0}, {0, 0}, {-7, 0}})
    EXPECT_EQ(powerOf(value), power) << value;
  // 11 * 300,000,000 is 3,300,000,000, above the int limit of 2,147,483,647, whereas 11 *
  // 100,000,000 still fits. A product that wrapped round would make the larger value look weaker.
  EXPECT_GT(powerOf(300'000'000), powerOf(100'000'000)) << "eleven times that is beyond an int";
}

TEST(CampaignBuffs, EachLevelRaisesEveryBonusAndEqualBonusesAddUp) {
  Bonuses bonuses;
  // Level 3 is two steps above level 1, each worth 2, so 20 becomes 24. The second bonus also
  // rises by 4, from 50 to 54, although the level string does not name it.
  parseBuffAddData(buffOf("5-1-20#6-2-50", "5-1-2", 3), bonuses, kTeam);
  EXPECT_EQ(bonuses.at("5-1-0-0-1")->getAddValue(), 24);
  EXPECT_EQ(bonuses.at("6-2-0-0-1")->getAddValue(), 54);
  parseBuffAddData(buffOf("5-1-20", "", 1), bonuses, kTeam);
  parseBuffAddData(buffOf("5-1-20", "", 1), bonuses, kPlayers);
  // The last number of the key tells the team's bonuses from those of the players. The entry added
  // with kPlayers is therefore a third one instead of raising the team's.
  EXPECT_EQ(bonuses.count(), 3);
  // Equal keys add up both value and level: 24 + 20 = 44 and 3 + 1 = 4.
  EXPECT_EQ(bonuses.at("5-1-0-0-1")->getAddValue(), 44);
  EXPECT_EQ(bonuses.at("5-1-0-0-1")->getLevel(), 4);
}

TEST(CampaignBuffs, ABonusCountsOnlyForItsLineAndItsTypeOfPlayers) {
  const struct {
    int position, type, kind, buffType, line, playerType, gain;
  } cases[] = {{0, 0, 1, 1, 0, 3, 20}, {4, 0, 1, 1, 4, 3, 20}, {4, 0, 1, 1, 2, 3, 0},   {8, 0, 1, 1, 0, 3, 0},
               {0, 3, 1, 1, 1, 3, 20}, {0, 2, 1, 1, 1, 3, 0},  {0, 0, 1, 2, 1, 3, -20}, {0, 0, 3, 1, 1, 3, 0}};
  for (const auto& one : cases) {
    TacticalBuffVo buff = buffOf(formatted("5-%d-20", one.kind).c_str(), "", 1);
    buff.setPosition(one.position);
    buff.setGrowType(one.type);
    buff.setBuffType(one.buffType);
    Bonuses bonuses;
    parseBuffAddData(buff, bonuses, kTeam);
    Added added;
    added.add(bonuses, one.line, one.playerType);
    EXPECT_EQ(added.points.of(5), one.gain) << one.position << one.type << one.line;
    // The bonus must not leak into another attribute, into the points for all attributes or into
    // the rates.
    EXPECT_EQ(added.points.of(6) + added.allPoints + added.rates.of(5), 0);
  }
}

// Players of type n have the buff 20 + n.
class Campaign : public GameTest {
 protected:
  // The id also serves as the active time, so players with smaller ids count as activated earlier.
  // A position of 0 keeps the player out of the lineup.
  PlayerInstanceVo& add(int id, int type, int position, int lines = 1) {
    PlayerInstanceVo& player = team_.playerDic.need(id);
    player.setId(id);
    player.setHonourPlayerType(type);
    player.setPosition(position);
    player.setActiveTime(id);
    player.setSelfPosition(lines);
    player.setHonourStaus(1);
    return player;
  }
  // This is the game's shared instance, so players added here are the ones that recompute() and
  // rate() work on.
  HonourUserData& team_ = *HonourUserData::getInstance();
};

TEST_F(Campaign, OnlyTheFiveBestBuffsOfTheLineupCount) {
  // Places 1 to 7 are lined up and bring six different buffs, 21 to 26. Type 6 occurs twice, so
  // buff 26 has level 2 and comes first; 21 to 24 fill the other four places and 25 drops out. The
  // eighth player has no position, so 27 does not count.
  const int types[] = {1, 2, 3, 4, 5, 6, 6, 7};
  for (int place = 1; place <= 8; ++place) add(place, types[place - 1], place < 8 ? place : 0);
  EXPECT_EQ(parseBatterPlayerBuffData(team_.playerDic).keys(), (std::vector<long long>{26, 21, 22, 23, 24}));
  EXPECT_EQ(parseBatterPlayerBuffData(team_.playerDic).at(26)->getBuffLevel(), 2);
}

TEST_F(Campaign, ABuffOfAPlayerCountsOnlyWhileItLasts) {
  // The third part says how much longer the buff lasts. Buff 52 has 0 left and 54 has no such
  // part, so only 53 counts.
  EXPECT_EQ(parsePlayerGetBuffAddData("52@2@0#53@1@3#54@1").keys(), std::vector<long long>{53});
  EXPECT_TRUE(parsePlayerGetBuffAddData("").empty());
  // In this string the parts are joined by "-", and the entry with a third part is the one that is
  // left out.
  EXPECT_EQ(parsePlayerBuffData("52-2#53-1-4").keys(), std::vector<long long>{52});
}

TEST_F(Campaign, InjuriesAndAnUnsuitablePositionLowerARating) {
  constexpr int kFourThreeThree = 3;
  team_.setFormationId(kFourThreeThree);
  team_.setTeamValue(100000);
  PlayerInstanceVo& forward = add(1, 1, 10);
  team_.recompute();
  const int power = forward.getZhanLi();
  EXPECT_EQ(forward.getZonghe(), power::rating(power));
  EXPECT_GT(forward.getAddShemen(), 0) << "his type knows a buff for it";
  forward.setWound(1);
  team_.rate(forward);
  // An injury lowers only the rating. The stored power stays whole, so the player is back at full
  // strength once the wound is set to 0.
  EXPECT_EQ(forward.getZhanLi(), power);
  // The expected value is computed in float and cut off to an int. In double the product could end
  // up just on the other side of a whole number.
  EXPECT_EQ(forward.getZonghe(), power::rating(static_cast<int>(static_cast<float>(power) * 0.65f)));
  forward.setWound(0);
  // Rates the forward as if he stood at position 2, which leaves 70 percent of his power. The
  // check of his position below shows that such a trial moves nobody.
  const Arrangement inDefence{{&forward, 2}};
  EXPECT_EQ(team_.ratingsOf(inDefence, kFourThreeThree, 0).power, static_cast<int>(static_cast<float>(power) * 0.7f));
  EXPECT_EQ(forward.getPosition(), 10);
}

// A wound of 1 takes 350 off and a wound of 2 takes 900 off, that is 35 and 90 percent of the 1000
// given per player. With both, 11000 falls to 9750.
TEST_F(Campaign, InjuriesLowerTheValueOfAnOpponent) {
  constexpr int kUnknown = 999;
  Cards injured;
  EXPECT_EQ(getRobotValue(kUnknown, 1000, 1000, injured), 11000);
  injured.need(1).setWound(1);
  EXPECT_EQ(getRobotValue(kUnknown, 1000, 1000, injured), 11000 - 350);
  injured.need(2).setWound(2);
  EXPECT_EQ(getRobotValue(kUnknown, 1000, 1000, injured), 11000 - 350 - 900);
  EXPECT_GT(getRobotValue(1, 1000, 1000, {}), 11000) << "its players know buffs";
  // The result goes past ten thousand million, so it has to be computed and returned in more than
  // 32 bits.
  EXPECT_GT(getRobotValue(1, 1000, 1'000'000'000, {}), 10'000'000'000);
}

TEST_F(Campaign, ARentedPlayerIsStronger) {
  PlayerInstanceVo own, rented;
  for (PlayerInstanceVo* player : {&own, &rented}) {
    player->setHonourStaus(1);
    player->setHonourPlayerType(1);
    player->setHonourValue(10000);
  }
  // The addition is in thousandths: 1500 means one and a half times the value of the player's own
  // counterpart.
  rented.setRentAdd(1500);
  calcHonourPlayerDataItem(own);
  calcHonourPlayerDataItem(rented);
  EXPECT_EQ(rented.getSheMen(), own.getSheMen() * 3 / 2);
}

// ---- requests and responses

TEST_F(Campaign, ResponsesFillTheTeamAndASaveReplacesOnlyItsValueAndBuffs) {
  // The ids are sent as strings and exceed 32 bits. The second player has no position, buff or
  // indication of one, and the first lacks "param", so the checks below also cover what missing
  // fields turn into.
  ASSERT_TRUE(TacticalLineupModel::kRequests.loaded(parseJson(R"({"initVal":1000,"formatId":3,
      "buffList":[{"buffId":51,"level":2,"num":1},{"buffId":61,"level":1,"num":1}],
      "playerList":[{"indexId":"9300000001","playerId":10030110,"position":10,"playerType":1,"cardStatus":2,"buff":"52@1@3"},
                    {"indexId":"9300000002","playerId":10030101,"playerType":10,"param":1200,"cardStatus":3}]})")));
  team_.loaded();
  const PlayerInstanceVo& forward = *team_.playerDic.at(9300000001);
  const PlayerInstanceVo& keeper = *team_.playerDic.at(9300000002);
  // The players' value is not in the response. It follows from the team's initVal, and 1000 gives
  // 85.
  EXPECT_EQ(forward.getHonourValue(), 85);
  EXPECT_EQ(forward.getName(), "陈啸天");
  // Without "param" the addition is 1000, which leaves the values as they are.
  EXPECT_EQ(std::tuple(forward.getCardType(), forward.getCardNum(), forward.getRentAdd()), std::tuple(1, 2, 1000));
  EXPECT_EQ(std::tuple(keeper.getCardType(), keeper.getCardNum(), keeper.getRentAdd()), std::tuple(2, 1, 1200));
  // The active time is the place in the response's list, counted from 1.
  EXPECT_EQ(std::tuple(forward.getActiveTime(), keeper.getActiveTime()), std::tuple(1, 2));
  // Both buffs came in one list but are kept apart: 51 goes to one dictionary and 61 to the other.
  EXPECT_EQ(team_.teamBuffDic.keys(), std::vector<long long>{51});
  EXPECT_EQ(team_.teamBuffProArray.keys(), std::vector<long long>{61});

  // This response has no buffs, which empties both dictionaries. The players must stay in place,
  // since the reference taken before the save is read again afterwards.
  TacticalLineupModel::kRequests.saved(parseJson(R"({"initVal":2000})"));
  team_.recompute();
  EXPECT_EQ(team_.playerDic.count(), 2);
  EXPECT_TRUE(team_.teamBuffDic.empty() && team_.teamBuffProArray.empty());
  EXPECT_EQ(forward.getHonourValue(), powerOf(2000));
}

TEST_F(Campaign, LabelsOfTheTeamsBuffsDoNotOverlap) {
  for (const int count : {3, 7}) {
    for (int id = 1; id <= count; ++id) {
      TacticalBuffVo& buff = team_.teamBuffDic.need(id);
      buff.setName("边路强攻");
      buff.setBuffLevel(3);
    }
    show(make<Layer>())->add(make<TacticalLineupTacLayer>());
    step(0.1f);
    const auto& labels = node<Widget>("panel_add1")->children();
    EXPECT_EQ(std::ssize(labels), count);
    for (const Ref<Node>& one : labels) {
      // No label may reach beyond x = 480.
      EXPECT_LE(one->position().x + one->width(), 480);
      for (const Ref<Node>& other : labels) {
        const Vec apart = other->position() - one->position();
        // Two labels are apart if they are 30 or more away vertically or at least one width away
        // horizontally. Each pair is checked both ways round, so the width of either label counts.
        EXPECT_TRUE(one == other || std::abs(apart.y) >= 30 || std::abs(apart.x) >= one->width());
      }
    }
  }
}

TEST(CampaignRequests, RequestsNameBothPlayersWithTheirPositions) {
  const LineupRequests& requests = TacticalLineupModel::kRequests;
  // The map leads from position to player, but the text puts the id first: player 1001 at position
  // 1 becomes "1001-1".
  EXPECT_EQ(requests.saving(3, {{1, 1001}, {2, 1002}}).json(),
            (Parameters{{"formatId", 3}, {"playerBattle", "1001-1#1002-2"}}).json());
  // Each pair is an id and a position. Id 0 stands for an empty place and position 0 for a player
  // who is not lined up.
  EXPECT_EQ(requests.swapping({0, 13}, {1002, 0}).json(),
            (Parameters{{"playerA", 0}, {"playerB", 1002}, {"positionA", 13}, {"positionB", 0}}).json());
}

TEST(CampaignList, PlayersWhoAreUnavailableAreListedLast) {
  PlayerInstanceVo player;
  player.setSelfPosition(8);
  player.setStar(5);
  player.setCommentBase(90);
  player.setPlayerId(7);
  // Each property has its own range of digits, so a more important one outweighs all that follow.
  // The id takes the lowest digits and thus decides between players who are otherwise equal.
  const long long score = 89 * 10'000'000'000'000 + 500'000'000'000 + 60'000'000'000 + 9'000'000'000 + 7;
  // The factor of 1000 puts available players ahead of unavailable ones. At about 8.9 * 10^17 the
  // product still fits into a long long.
  EXPECT_EQ(kTacticalMode.score(player, 10), score * 1000);
  player.setOutStatus(1);
  EXPECT_EQ(kTacticalMode.score(player, 10), score);
}

}  // namespace
