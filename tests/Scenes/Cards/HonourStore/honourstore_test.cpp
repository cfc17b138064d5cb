/*
 * Tests the store where goods are turned into score and score buys other goods. The fixture stocks
 * the bag on the server before it opens the store, so the first load has these counts. Some tests
 * leave and enter again, because a changed bag or a prepared response only matters for a new load.
 * The others lose or shorten responses and let an offer run out, to see that nothing is offered
 * twice or under an old number.
 */
#include "Scenes/Cards/HonourPlayer/HorPlayerLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

namespace {

struct HonourStore : TrainingTest {
  void SetUp() override {
    // Item 1142 is the score itself, which is why the store begins with 150.
    start(Account::Veteran, "club.bag[1142], club.bag[1124], club.bag[1125], club.bag[1045] = 150, 12, 30, 1");
    press("CardLayer");
    scrollTo("HorPlayerLayer", "rooms");
    press("HorPlayerLayer");
    press("btn_text_rysc");
  }
  Widget* cell(int place) { return node<ListView>("listView")->row(0)->get(formatted("Panel_%d", place)); }
};

TEST_F(HonourStore, GoodsBecomeScoreAndScoreBuysGoods) {
  // The purchase costs 900, more than the 150 at hand.
  press("buy 2");
  EXPECT_TRUE(shows("荣誉积分不足"));
  press("jfdh");
  EXPECT_FALSE(canTap("duihuan"));
  tap(cell(2)->get("select"));
  EXPECT_TRUE(shows("材料不足一份"));
  tap(cell(0)->get("select"));
  Widget* held = cell(1)->get("select");
  // Holding the cell chooses several units with one touch, while a tap adds one.
  held->sendTouch(TouchEvent::Began);
  step(0.5f);
  held->sendTouch(TouchEvent::Ended);
  tap(cell(0)->get("select"));
  tap(cell(0)->get("select"));  // twelve pieces are two units
  // A unit in the first cell is worth 200 and one in the second 300: 2 x 200 + 3 x 300 = 1300. The
  // third tap on the first cell adds nothing.
  EXPECT_EQ(text("lab_score"), "1300");
  press("duihuan");
  EXPECT_TRUE(shows("兑换成1300荣誉积分"));
  EXPECT_FALSE(shows("材料不足一份")) << "the toast would cover the question";
  press("ok");
  EXPECT_EQ(net().last("2215")["mallId"].asString(), "2-3#1-2");
  EXPECT_EQ(text("lab_score"), "0");

  press("store");
  // 150 + 1300 = 1450, and the purchase leaves 1450 - 900 = 550.
  EXPECT_EQ(text("my score"), "1450");
  tapTwice("buy 2", "2217");
  EXPECT_EQ(text("my score"), "550");
  EXPECT_TRUE(shows("限购 1/1"));
  EXPECT_FALSE(node<Control>("buy 2")->isEnabled());
  // The exchange used up all twelve pieces, so these seven come from the purchase.
  EXPECT_EQ(onServer("count(1124)"), 7);
}

TEST_F(HonourStore, ATapOnAPurchaseLoadsAScoreThatIsNotKnownYet) {
  back();
  step(0.5f);
  onServer("club.bag[1142] = 1000");
  // With the score unknown, the first tap must load it and not report a shortage. Only the second
  // tap buys.
  net().troubleOnce("1067", TestNet::Trouble::Refused);
  press("btn_text_rysc");
  press("buy 2");
  EXPECT_FALSE(shows("荣誉积分不足"));
  step(1);
  press("buy 2");
  EXPECT_EQ(net().count("2217"), 1);
}

TEST_F(HonourStore, PurchasesAndExchangesAreNotOfferedAgainAfterALostResponse) {
  back();
  step(0.5f);
  onServer("club.bag[1142] = 1000");
  press("btn_text_rysc");
  net().troubleOnce("2217", TestNet::Trouble::Lost);
  press("buy 2");
  step(1);
  EXPECT_TRUE(shows("限购 1/1"));
  EXPECT_FALSE(canTap("buy 2"));
  // The server did sell: 1000 - 900 = 100. One unit from the first cell later brings 200 more.
  EXPECT_EQ(text("my score"), "100");

  press("jfdh");
  tap(cell(0)->get("select"));
  net().troubleOnce("2215", TestNet::Trouble::Lost);
  press("duihuan");
  press("ok");
  step(1);
  EXPECT_EQ(text("lab_score"), "0");
  EXPECT_EQ(text("my score"), "300");
}

TEST_F(HonourStore, AnExchangeIsNotOfferedAgainIfTheRequestForTheCountsFailsToo) {
  // Each round uses one of the two units in the first cell, since the server carries out the
  // exchange whose response is lost. A third round would need more stock.
  for (const TestNet::Trouble trouble : {TestNet::Trouble::Lost, TestNet::Trouble::NoConnection}) {
    press("jfdh");
    tap(cell(0)->get("select"));
    net().troubleOnce("2215", TestNet::Trouble::Lost);
    net().troubleOnce("1186", trouble);
    press("duihuan");
    press("ok");
    step(6);
    EXPECT_EQ(text("lab_score"), "0");
    press("store");
  }
}

TEST_F(HonourStore, TheScoreStaysIfTheResponseToAPurchaseHasNone) {
  press("buy 4");
  net().answer("2217", R"({"code":200,"data":{"awardList":[]}})");
  press("btn_duihuan");
  EXPECT_EQ(net().last("2217")["num"].asString(), "1");
  EXPECT_EQ(text("my score"), "150");
}

TEST_F(HonourStore, AllGoodsCanBeChosenAndDroppedAtOnceAndTheBackBarLeavesTheStore) {
  press("jfdh");
  press("btn1");
  const int all = std::stoi(text("lab_score"));
  tap(cell(0)->get("unchoose"));
  // Dropping the first cell takes away both of its units at once, 2 x 200.
  EXPECT_EQ(std::stoi(text("lab_score")), all - 400);
  press("btn2");
  EXPECT_EQ(text("lab_score"), "0");
  back();
  step(0.5f);
  EXPECT_TRUE(as<HorPlayerLayer>(LayerController::getInstance()->getCurSubLayer()));
}

TEST_F(HonourStore, TheEndOfAnOfferClosesItsPurchaseAndLoadsTheNextOfferOnce) {
  back();
  step(0.5f);
  SchedulerUtil::getInstance()->start();
  net().answer("2216", R"({"code":200,"data":{"remainTime":3,"mallList":[
    {"id":9,"propType":3,"propId":717,"price":100,"maxNum":5,"buyNum":3}]}})");
  press("btn_text_rysc");
  press("buy 9");
  const int requestsBefore = net().count("2216");
  // The next offer is prepared only after the first has loaded. It has no time left from the
  // start, which must not set off one request after another.
  net().answer("2216", R"({"code":200,"data":{"remainTime":0,"mallList":[]}})");
  EXPECT_TRUE(has("btn_duihuan"));
  step(3.5f);
  EXPECT_FALSE(has("btn_duihuan")) << "its number may mean other goods by now";
  // Six seconds have passed by now, twice the length of the offer, and there may still be only one
  // further request.
  step(2.5f);
  EXPECT_EQ(net().count("2216"), requestsBefore + 1);
  EXPECT_FALSE(has("buy 9"));
  EXPECT_TRUE(canTap("jfdh"));
}

}  // namespace
