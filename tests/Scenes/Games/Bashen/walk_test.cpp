// The draw at twelve prizes, from the first draw to its chest.
#include "Base/Texts.h"
#include "Scenes/Games/Bashen/BashenBoard.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Games/Shared/panel_fixture.h"
#include "tests/driver/holdings.h"

namespace {

struct Bashen : GamePanelTest {
  // The two editions share the panel and differ in what a draw costs.
  static constexpr int kUniverse = 1045, kDiamonds = 1046;
  void enter(int icon, const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    enterPanel("ActivityLayer", icon);
  }
};

// Starts with 25 draws done. The first chest can be taken at once, the second needs 30 and opens
// after one single draw and ten more.
TEST_F(Bashen, ThePlayerDrawsOnceAndTenTimesAndOpensTheChest) {
  enter(kDiamonds);
  EXPECT_EQ(TipUtil::getInstance()->getBootStatus(), 1);
  press("chest1");
  press("take");
  EXPECT_EQ(sent("1126", "id"), "1");
  press("chest2");
  EXPECT_FALSE(has("take")) << "25 draws are too few";
  press("ok");
  // A bare tap followed by a short step, so that the check comes while the highlight is still
  // moving and leaving is blocked.
  tap("draw one");
  step(0.3f);
  EXPECT_FALSE(canTap("back")) << "the highlight runs";
  step(2);
  press("ok");
  press("draw ten");
  EXPECT_EQ(sent("1125", "type"), "2");
  // 25 + 1 + 10 = 36.
  EXPECT_EQ(text("draws"), texts::activity("leijicount", 36));
  press("ok");
  press("chest2");
  press("take");
  EXPECT_EQ(net().count("1126"), 2);
  EXPECT_EQ(TipUtil::getInstance()->getBootStatus(), 0) << "nothing waits any more";
  expectMoneyAsOnServer();
  press("ranks");
  EXPECT_TRUE(shows(texts::activity("rankinfo")));
  press("close");
  expectSameAfterNewLogin(*this);
}

TEST_F(Bashen, TheOtherEditionCostsTheScoreOfRechargesInPlaceOfDiamonds) {
  enter(kUniverse);
  const long long diamonds = user().teamInfo.getDiamond();
  // The replaced answer gives 20 in the field diamond. In this edition it is the remaining score
  // and must not be written to the purse.
  answerWith("2255", R"({"matchCount":9,"diamond":20,"awardList":[{"id":44,"type":3,"num":2,"propId":717}]})");
  press("draw one");
  EXPECT_TRUE(shows(texts::activity("leftrechargeScore", 20)));
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds);
  press("ok");  // a prize that is not on the board is shown at once
  EXPECT_TRUE(canTap("draw ten"));
}

// Plays through each rank on the server: draw until its count is passed, take the chests reached,
// let the week end. What remains plus the diamonds in the mail must stay below the 100000 at the
// start, or ranking would pay for itself.
TEST_F(Bashen, APrizeForARankCostsMoreDiamondsThanItBrings) {
  // Draws, chests and the mail are reset for each rank, so that an earlier prize is not counted
  // again. The inner loop starts at 0 and so makes ten draws more than the rank asks for.
  for (int rank = 1; rank <= 5; ++rank) {
    const Json::Value left = onServer(formatted(R"((function()
      local own = club.bashen[1]
      club.diamond, own.draws, own.free, own.taken, club.mailGoods[1127] = 100000, 0, 0, {}, nil
      for _ = 0, ask(1127).rankList[%d].matchCount / 10 do ask(1125, {type = 2}) end
      for id, draws in ipairs{10, 30, 60, 100, 150} do
        if own.draws >= draws then ask(1126, {id = id}) end
      end
      weekly.bashen(club)
      return club.diamond + find(club.mailGoods[1127], {id = DIAMOND}).num
    end)())",
                                                rank));
    EXPECT_LT(left.asInt(), 100000) << rank;
  }
}

// An empty answer must not set the counter to zero; the 25 from the start stay.
TEST_F(Bashen, ADrawWhoseResponseHasNoCountKeepsTheShownOne) {
  enter(kDiamonds);
  answerWith("1125", "{}");
  press("draw ten");
  EXPECT_EQ(text("draws"), texts::activity("leijicount", 25));
}

TEST_F(Bashen, ADrawAfterAChangeOfPhaseReloadsTheEvent) {
  enter(kDiamonds);
  // The phase changes on the server only, so the panel still offers a draw. The attempt makes it
  // load the event again and show the first of the ranking in place of the buttons.
  onServer("club.bashen[1].phase = 2");
  press("draw one");
  EXPECT_EQ(net().count("1124"), 2);
  EXPECT_TRUE(has("first"));
  EXPECT_FALSE(has("draw one"));
  EXPECT_TRUE(canTap("ranks"));
}

// The run is a whole round of 12 plus the way to the prize. From 0 to prize 3 that is 12 + 3 = 15
// moves. From 3 to 3 the way is itself a full round, giving 24, so the highlight never stands
// still.
TEST(BashenHighlight, TheHighlightRunsAWholeRoundAndStopsAtThePrize) {
  const struct {
    int from, prize;
    size_t moves;
  } runs[] = {{0, 3, 15}, {3, 3, 24}, {12, 1, 13}, {5, 12, 19}, {0, 12, 24}};
  for (const auto& [from, prize, moves] : runs) {
    const std::vector<int> cells = BashenBoard::run(from, prize);
    EXPECT_EQ(cells.size(), moves) << from << " " << prize;
    // Prizes count from 1 and cells from 0.
    EXPECT_EQ(cells.back(), prize - 1);
  }
}

}  // namespace
