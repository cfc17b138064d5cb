/*
 * Tests the pop in which the players of a squad get their shirt numbers. open() fills it with four
 * made-up cards, three in the lineup and one outside, for the squad that the kind selects. The
 * tests then use the arrows and ok, and compare the shown number, the request in that squad's form
 * and the stored player.
 */
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Scenes/Squads/ClanLineup/ClanLineupLayer.h"
#include "Scenes/Squads/Cloth/ClothNumberPop.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Squads/NationLineup/NationLineupLayer.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/NationUserData.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

// The index id is the id plus 500, so a request shows which of the two it uses: player 1 appears
// as 1 or as 501. Position 0 puts a player outside the lineup.
Ref<CardSmallItem> card(long long id, int position, int number) {
  auto item = make<ConfigCardItem>();
  item->playerVo.setId(id);
  item->playerVo.setIndexId(static_cast<int>(id) + 500);
  item->playerVo.setName("P" + std::to_string(id));
  item->playerVo.setPosition(position);
  item->playerVo.setNumber(number);
  auto made = make<CardSmallItem>();
  made->setConfigData(item);
  return made;
}

class ShirtNumbers : public GameTest {
 protected:
  ShirtNumbers() {
    // These commands get an empty successful answer, so that ok can finish for squads whose data
    // the tests do not set up.
    for (const char* ofAnotherSquad : {"1739", "1910", "2040", "2084", "2178"})
      net().answer(ofAnotherSquad, R"({"code":200,"data":{}})");
  }
  void open(int kind) {
    show(make<ClothNumberPop>(ClothNumberPop::Cards{card(1, 1, 37), card(2, 2, 38), card(3, 12, 39), card(4, 0, 5)},
                              static_cast<ClothNumberPop::Kind>(kind)));
  }
};

TEST_F(ShirtNumbers, TheArrowsSkipShirtNumbersThatAreTaken) {
  open(ClothNumberPop::Club);
  EXPECT_FALSE(shows("P4"));  // P4 is not in the lineup
  // From 37 the arrow passes 38 and 39, which P2 and P3 wear, and comes round to 0. The way back
  // from 0 passes the same two and ends at 37.
  tap("right P1");
  EXPECT_EQ(text("number P1"), "0");
  tap("left P1");
  EXPECT_EQ(text("number P1"), "37");
}

TEST_F(ShirtNumbers, EachSquadSendsShirtNumbersInItsOwnForm) {
  // P4 is in none of the texts because he has no position. The nation sends index ids, and the
  // tactical squad separates its entries with # instead of commas.
  struct {
    const SquadMode& mode;
    const char *command, *parameter, *text;
  } const cases[] = {{kClubMode, "1581", "number", "1-37,2-38,3-39"},
                     {kClanMode, "1739", "number", "1-37,2-38,3-39"},
                     {kNationMode, "1910", "number", "501-37,502-38,503-39"},
                     {kBwcMode, "2084", "number", "1-37,2-38,3-39"},
                     {kTacticalMode, "2178", "playerBattle", "1-37#2-38#3-39"}};
  for (const auto& one : cases) {
    open(one.mode.numbers);
    tap("ok");
    step(0.3f);
    EXPECT_EQ(net().last(one.command)[one.parameter].asString(), one.text);
  }
  NationUserData::getInstance()->setPromoteMeleeSyncFlag(1);
  open(kMeleeMode.numbers);
  tap("ok");
  step(0.3f);
  EXPECT_EQ(net().count("2040"), 1);
}

TEST_F(ShirtNumbers, ShirtNumbersChangeOnlyAfterASuccessfulResponse) {
  // Stored under 1, the id of P1, so the pop's result for P1 can be read from this object. Its
  // number is still -1, as no number has been given.
  auto stored = make<PlayerInstanceVo>();
  HonourUserData::getInstance()->playerDic.set(1, stored);
  net().trouble("2178", TestNet::Trouble::Refused);
  open(ClothNumberPop::Honour);
  tap("right P1");
  tap("ok");
  step(0.3f);
  EXPECT_EQ(stored->getNumber(), -1);
  EXPECT_EQ(text("number P1"), "0");  // the pop is still open

  net().trouble("2178", TestNet::Trouble::None);
  tap("right P1");
  tap("ok");
  step(0.3f);
  // The refused try left the pop at 0, so one more step to the right gives 1.
  EXPECT_EQ(stored->getNumber(), 1);
  EXPECT_FALSE(has("ok"));
}

}  // namespace
