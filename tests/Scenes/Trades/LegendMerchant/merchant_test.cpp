/*
 * Checks trades with the merchant, who takes equipment, kit pieces or items for score and lets
 * diamonds stand in for what is missing. A test picks a place, opens the trade with "jiaoyi" and
 * submits it with or without diamonds. Request 2024 loads the page and 2025 trades; its type is 1
 * for a normal trade and 2 for one with diamonds. The tests then compare the promised score, the
 * sent ids and the club's holdings. Answers that replace 2024 have to be set before the page is
 * opened or returned to.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"
#include "tests/driver/night.h"

namespace {

struct LegendMerchant : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("LegendMerchantLayer");
    step(1);
  }
  static int diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(LegendMerchant, AChosenPieceIsTradedForScore) {
  enter();
  press("jiaoyi");
  // Nothing is chosen yet, so this shows a hint and the trade stays open.
  press("btn_submit");
  EXPECT_TRUE(shows(texts::activity("lr_select_tip")));
  press("choose");
  const auto pieces = user().equipmentDic.count();
  press("tick");
  press("queding");
  // Kept now, because the trade closes after the submit and the promise is compared with the score
  // reached.
  const std::string promised = text("lab_get");
  press("btn_submit");
  EXPECT_EQ(sent("2025", "type"), "1");
  const std::string given = sent("2025", "eqId");
  EXPECT_FALSE(user().equipmentDic.has(std::stoll(given)));
  EXPECT_EQ(user().equipmentDic.count(), pieces - 1);
  EXPECT_TRUE(text("img_item1").find("1/1") != std::string::npos);
  EXPECT_EQ(text("score"), texts::activity("lr_score", 30));
  EXPECT_EQ(promised, texts::activity("lr_get_score", 30));
  expectSameAfterNewLogin(*this);
}

TEST_F(LegendMerchant, ATradeShowsTheScoreOfTheChosenPiecesOnly) {
  // Three pieces at 30 points each make 90 for the full trade; with one chosen the promise falls
  // to 30.
  answerWith(2024, R"({"countDown":99,"awardList":[{"desc":"one"}],"goodsList":[
                     {"goodsId":1,"limitNum":3,"type":1,"propType":2,"star":5,"category":1,"score":30}]})");
  enter();
  press("jiaoyi");
  EXPECT_EQ(text("lab_get"), texts::activity("lr_get_score", 90));
  press("choose");
  press("tick");
  press("queding");
  EXPECT_EQ(text("lab_get"), texts::activity("lr_get_score", 30));
  press("btn_diamond_submit");
  EXPECT_TRUE(shows(texts::activity("lr_get_score", 90))) << "diamonds pay for all that is missing";
}

TEST_F(LegendMerchant, LockedEquipmentIsNeitherCountedNorOffered) {
  // The unlocked round shows that the club does own fitting pieces, so the empty list of the other
  // round is due to the lock.
  for (const int lock : {0, 1}) {
    enter(formatted("for _, piece in pairs(club.equipment) do piece.lock = %d end", lock));
    press("jiaoyi");
    EXPECT_EQ(shows("拥有0"), lock == 1);
    press("choose");
    EXPECT_EQ(has("tick"), lock == 0);
  }
}

TEST_F(LegendMerchant, ItemsAreTradedAfterAConfirmationAndDiamondsPayForMissingOnes) {
  enter();
  press("place 2");
  const int before = diamonds();
  press("jiaoyi");
  press("btn_submit");
  EXPECT_TRUE(shows(texts::activity("lr_trade_totle")));
  press("cancel");
  EXPECT_TRUE(has("btn_submit")) << "the trade opens again";
  press("btn_submit");
  press("ok");
  // Items have no piece to name, so the id is "0" here, while the trade with diamonds below sends
  // an empty one.
  EXPECT_EQ(sent("2025", "eqId"), "0");
  EXPECT_EQ(diamonds(), before + 50) << "for its fiftieth point";
  press("place 6");
  press("place 5");
  press("jiaoyi");
  press("btn_diamond_submit");
  press("ok");
  EXPECT_EQ(sent("2025", "type"), "2");
  EXPECT_EQ(sent("2025", "eqId"), "");
  // The award of 50 came first and the second trade costs 100: before + 50 - 100 = before - 50.
  EXPECT_EQ(diamonds(), before - 50);
  EXPECT_EQ(text("diamonds"), texts::activity("lr_diamond", before - 50));
  expectSameAfterNewLogin(*this);
}

TEST_F(LegendMerchant, TheAwardsAreReloadedAfterACancelledTrade) {
  enter();
  press("place 5");
  press("jiaoyi");
  press("btn_diamond_submit");
  press("cancel");
  // Another screen is laid over the page and closed again; the return has to load the awards, even
  // though a trade was cancelled before.
  openScreen("PackageLayer");
  step(1);
  answerWith(2024, R"({"countDown":99,"awardList":[{"desc":"one"}]})");
  back();
  step(1);
  EXPECT_TRUE(shows("one"));
}

TEST_F(LegendMerchant, AfterMidnightThePriceOfTheNewWeekHasToBeConfirmed) {
  // This is a Sunday evening, so the midnight that follows also begins a new week.
  setTime("2026-03-08 22:00:00");
  enter();
  press("place 3");
  press("jiaoyi");
  EXPECT_EQ(text("price"), "48");
  passMidnight(*this);
  // The trade still shows the old price of 48. This press must not send anything; the trade is
  // opened again and asks for 80, and the single request counted at the end is the confirmed one.
  press("btn_diamond_submit");
  step(5);
  press("jiaoyi");
  press("btn_diamond_submit");
  EXPECT_TRUE(shows("花费80钻石"));
  press("ok");
  EXPECT_EQ(onServer("club.merchant.given[3]"), 10);
  EXPECT_EQ(net().count("2025"), 1);
}

TEST_F(LegendMerchant, KitPiecesAreChosenFromTheirOwnList) {
  enter();
  press("place 3");
  press("jiaoyi");
  press("choose");
  // The first press opened the list; this one picks a piece inside it.
  press("choose");
  press("queding");
  const std::string promised = text("lab_get");
  press("btn_submit");
  // The club begins without score, so the total on the server equals what this one trade promised.
  EXPECT_EQ(promised, texts::activity("lr_get_score", onServer("club.merchant.score").asInt()));
  EXPECT_NE(sent("2025", "eqId"), "0");
  EXPECT_EQ(user().getClothSyncFlag(), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(LegendMerchant, ARefusedTradeChangesNothing) {
  // Every piece that is not worn gets locked, which leaves nothing that could be given.
  enter("for _, piece in pairs(club.equipment) do if piece.playerId == 0 then piece.lock = 1 end end");
  press("place 4");
  press("jiaoyi");
  const auto pieces = user().equipmentDic.count();
  press("btn_submit");
  EXPECT_TRUE(shows("没有合适的装备"));
  EXPECT_EQ(user().equipmentDic.count(), pieces);
  EXPECT_TRUE(canTap("jiaoyi"));
}

TEST_F(LegendMerchant, ATradeInWhichTheServerChoosesThePieceMarksTheEquipmentAsOutdated) {
  enter();
  press("place 4");
  press("jiaoyi");
  // Cleared first, so that the 1 below can come from this trade alone. The client did not name a
  // piece and cannot tell which one is gone.
  user().setEquiptSyncFlag(0);
  press("btn_submit");
  EXPECT_EQ(sent("2025", "eqId"), "0");
  EXPECT_EQ(user().getEquiptSyncFlag(), 1);
  expectSameAfterNewLogin(*this);
}

TEST_F(LegendMerchant, TheAwardsFormARing) {
  enter("club.merchant.score = 60");
  EXPECT_EQ(node<PageView>("pageView")->current(), 2) << "the first that is open";
  // There are three awards: from the second the button leads to the third, then round to the first
  // and back to the second.
  for (const int next : {3, 1, 2}) {
    pressAndWait("next award", 1);
    EXPECT_EQ(node<PageView>("pageView")->current(), next);
  }
  // One award and no time left: the ring has a single entry, and the trade button tells that the
  // event is over.
  answerWith(2024, R"({"countDown":0,"awardList":[{"desc":"one"}]})");
  openScreen("LegendMerchantLayer");
  step(1);
  EXPECT_TRUE(shows("one"));
  press("next award");
  press("jiaoyi");
  EXPECT_TRUE(shows(texts::activity("facupend")));
}

}  // namespace
