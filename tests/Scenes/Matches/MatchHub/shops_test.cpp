/*
 * Buys in the shops of four competitions and resets a sold-out legend entry. open() shows a shop's
 * page straight from the hub, presses then buy or reset, and the checks compare the page, the
 * requests sent and the club data that the client holds.
 */
#include "Base/Texts.h"
#include "Control/Hubs.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

class ModeShops : public GameTest {
 protected:
  void open(const char* shop) {
    show(makeInHub(shop));
    step(0.5f);
  }
};

TEST_F(ModeShops, EachCompetitionsShopTakesItsOwnCurrency) {
  // The balances start at 1000, so the expected ones give the cost: 700 left means 300 paid.
  onServer("club.score = 1000 club.yinji = 1000 club.bag[718] = 1000 club.peakPoints = 1000");
  const struct {
    const char *page, *button, *balance;
    int TeamInfoVo::*kept;
    int left;
  } shops[] = {{"WorldRankStore", "buy 101002", "当前积分：700", &TeamInfoVo::mScore, 700},
               {"MatchesLegendStoreLayer", "buy 104002", "传奇印记：760", &TeamInfoVo::mYinji, 760},
               {"NewMatchesHaomenStore", "buy 103002", "当前声望：960", &TeamInfoVo::mPrestige, 960},
               {"PeakStoreLayer", "buy 109002", "巅峰积分：880", nullptr, 0}};
  for (const auto& shop : shops) {
    open(shop.page);
    press(shop.button);
    press("btn_add");
    press("btn_duihuan");
    EXPECT_EQ(text("balance"), shop.balance);
    // A null member pointer marks a balance that is checked on the page alone.
    if (shop.kept) {
      EXPECT_EQ(user().teamInfo.*shop.kept, shop.left);
    }
  }
  EXPECT_EQ(posted("worldrankupdatejifeng"), 1);
}

TEST_F(ModeShops, ASoldOutLegendEntryIsResetForDiamonds) {
  const int diamonds = user().teamInfo.getDiamond();
  open("MatchesLegendStoreLayer");
  press("buy 104001");
  press("reset 104001");
  press("cancel");
  EXPECT_EQ(net().count("1182"), 0);
  press("reset 104001");
  press("ok");
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  EXPECT_TRUE(canTap("buy 104001"));
}

TEST_F(ModeShops, ThePriceOfAResetStaysIfTheResponseHasNone) {
  onServer("extend(1182, function(data) data.resetDiamond = nil end)");
  open("MatchesLegendStoreLayer");
  // The second round is the real check: its popup opens after a response without resetDiamond and
  // must still ask for 50.
  for (int time = 1; time <= 2; ++time) {
    press("buy 104001");
    press("reset 104001");
    EXPECT_TRUE(shows(texts::popup("legendstore", 50))) << time;
    press("ok");
  }
}

}  // namespace
