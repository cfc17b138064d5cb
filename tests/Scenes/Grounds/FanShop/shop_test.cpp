/*
 * Plays through the fan shop: goods are ordered into the store, put on the shelves at a chosen
 * price, restocked, taken off or sold at once. The screen tests tap through the pops, read the
 * request that was sent and compare the client's money and goods with the server's. Several hold,
 * delay or lose a response to show that the screen neither sends twice nor offers goods that are
 * gone. The rules of ShopOrder and hurryPrice are then checked with plain numbers, and one test
 * holds the client's selling time against the server's.
 */
#include "Base/Texts.h"
#include "Scenes/Grounds/FanShop/BallfanReplenPop.h"
#include "Scenes/Grounds/FanShop/BallfanShopInfo.h"
#include "Scenes/Grounds/FanShop/ShopGoods.h"
#include "Scenes/Grounds/FanShop/ShopOrder.h"
#include "tests/Scenes/Grounds/Stadium/grounds_fixture.h"

namespace {

class FanShop : public GroundsTest {
 protected:
  // The preparation runs as part of the arrival, before the shop is first opened and loaded.
  void enter(const std::string& prepare = "") {
    arrive(prepare);
    visit("fan shop");
    press("jinru");
  }
  // Returns a part of one of the three panels in a row.
  Node* part(const std::string& row, int panel, const char* name) {
    return node<Widget>(row)->get(formatted("Panel_%d", panel))->get(name);
  }
  Node* stepper(const char* panel, const char* button) { return node<Widget>(panel)->get(button); }
  // Catches a client that books a different amount from the one the server took or paid.
  void expectTheServersMoney() {
    EXPECT_EQ(team().getCoin(), onServer("club.coin").asInt64());
    EXPECT_EQ(team().getDiamond(), onServer("club.diamond").asInt());
  }
};

TEST_F(FanShop, GoodsAreBoughtHurriedAndShelvedAtAChosenPrice) {
  enter();
  EXPECT_EQ(text("keliuliangNum"), "120人/时") << "each customer buys a piece of the goods on the shelves";
  const long long coins = team().getCoin();
  press("cangku");
  press("jinhuo");
  press("qiuxieImg");
  EXPECT_TRUE(has("offer 3") && !has("offer 4"));
  pressIn("offer 2", "goodsshow");
  press("buhuoBtn");
  EXPECT_EQ(text("amount"), "60");
  type("amount", "20");
  EXPECT_EQ(text("time"), "0小时13分");
  press("sureBtn");
  EXPECT_EQ(number(net().last("1887"), "goodsId"), 90014);
  EXPECT_EQ(text("money"), std::to_string(coins - 20 * 600));

  EXPECT_TRUE(text("countdown").starts_with("00:13:"));  // the goods that were just bought are still chosen
  press("jiasuBtn");
  // The delivery has only just begun, so the whole time is left and hurrying costs the full 100
  // diamonds, one for each started percent.
  EXPECT_TRUE(shows(texts::ballfanStore("jinhuozuanshi", 100)));
  press("ok");
  EXPECT_EQ(number(net().last("1889"), "goodsId"), 90014);
  expectTheServersMoney();
  back();
  back();
  step(0.5f);

  // Rows hold three panels, so panel 1 of row 3 is shelf 7 and panel 3 of row 2 is store place 6.
  // These are the two ids expected in the request below.
  press(part("shelves 3", 1, "goodsAdd"));
  press(part("places 2", 3, "goodsshow"));
  press("shangjiaBtn");
  // The price may be raised by a limited number of steps, and three taps run into that limit. The
  // total of 23100 is 20 pieces at 1155.
  for (int taps = 0; taps < 3; ++taps) press(stepper("Panel_jiage", "addBtn"));
  EXPECT_TRUE(shows(texts::ballfanStore("maxNum")));
  EXPECT_EQ(text("money"), "23100");
  press("sureBtn");
  const Json::Value sent = net().last("1879");
  EXPECT_EQ(number(sent, "windowId"), 7);
  EXPECT_EQ(number(sent, "wharehouseWindowId"), 6);
  EXPECT_EQ(number(sent, "goodsNum"), 20);
  EXPECT_EQ(number(sent, "goodsPrice"), 1155);
  EXPECT_EQ(part("places 2", 3, "goodsName")->shownText(), texts::ballfanStore("kongxian2"));
  back();
  step(0.5f);
  EXPECT_EQ(part("shelves 3", 1, "goodsName")->shownText(), "球星战靴");
  // A shelf that was empty when the screen opened must lay out its name like one that was stocked
  // from the start.
  EXPECT_EQ(part("shelves 3", 1, "goodsName")->position(), part("shelves 1", 1, "goodsName")->position());
}

TEST_F(FanShop, AShelfIsRestockedTakenOffAndSoldAtOnce) {
  enter();
  press(part("shelves 3", 2, "goodsSuo"));
  EXPECT_TRUE(shows(texts::ballfanStore("jiesuo", 7)));
  press(part("shelves 1", 1, "buhuoBtn"));
  EXPECT_EQ(text("amount"), "20");
  press(stepper("Panel_shuliang", "lessBtn"));
  // While the response is held back, a second touch goes straight to the button. Only one
  // restocking request may leave, or the goods would be paid for twice.
  net().hold();
  tap("sureBtn");
  node<Widget>("sureBtn")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1876"), 1);
  EXPECT_EQ(part("shelves 1", 1, "goodsNum")->shownText(), "x90");

  press(part("shelves 1", 2, "xiajiaBtn"));
  EXPECT_EQ(part("shelves 1", 2, "goodsName")->shownText(), texts::ballfanStore("kongxian"));

  const long long coins = team().getCoin();
  press(part("shelves 1", 3, "goodsshow"));
  EXPECT_TRUE(shows(texts::ballfanStore("sendzuanshi", 50)));
  press("ok");
  EXPECT_TRUE(waitFor(texts::ballfanStore("jiasushouyi")));
  // The 50 pieces on the shelf bring 420 coins each, 21000 together.
  EXPECT_EQ(team().getCoin(), coins + 50 * 420);
  expectTheServersMoney();
}

TEST_F(FanShop, IncomeCountsWhileItsPopIsStillHeldBack) {
  enter();
  press(part("shelves 3", 1, "goodsAdd"));
  const long long coins = team().getCoin();
  // The income of 70 coins comes with an answer that lists no shelves, so the shop also reports
  // that everything is sold. The coins must count at once, although the pop that announces them
  // appears only after a later return to the shop.
  net().answer("1875", R"({"code":200,"data":{"account":{"awardList":[{"id":713,"type":3,"num":70}]}}})");
  back();
  step(2);
  EXPECT_FALSE(shows(texts::ballfanStore("entershouyi")));
  EXPECT_EQ(team().getCoin(), coins + 70);
  EXPECT_EQ(text("time"), texts::ballfanStore("yishouwan"));
  press("cangku");
  back();
  EXPECT_TRUE(waitFor(texts::ballfanStore("entershouyi")));
}

TEST_F(FanShop, GoodsAreSoldInTheTimeThatWasShownForTheirPrice) {
  const auto goods = make<BallfanChuangkouVo>();
  goods->mGsellTime = 200, goods->mGdefaultSellPrice = 720;
  // Fifty pieces at 200 seconds take 10000 seconds at the default price. Each price step changes
  // that by four percent: two steps up give 10800, two steps down 9200.
  const std::pair<int, int> cases[] = {{-2, 9200}, {-1, 9600}, {0, 10000}, {2, 10800}};  // steps of the price, seconds
  for (const auto& [steps, seconds] : cases) {
    const ShopOrder order{.mode = ShopOrder::kShelve, .goods = goods, .amount = 50, .priceSteps = steps};
    // Puts the same goods on the server's first shelf as if they had been there for the given
    // number of seconds, and returns what the server then reports for that shelf.
    const auto left = [&](int secondsAgo) {
      return onServer(
          formatted("(function() club.fanShop.shelves[1] = {goods = 1, num = 50, price = %d, since = now() - %d} "
                    "return ask(1875).sellWindowInfo[1] end)()",
                    order.price(), secondsAgo));
    };
    EXPECT_EQ(order.seconds(), seconds) << steps;
    EXPECT_EQ(left(0)["sellTime"].asInt(), seconds) << steps;
    // One second before the end a single piece is left, and at the end the shelf has no number any
    // more. Client and server therefore agree to the second.
    EXPECT_EQ(left(seconds - 1)["num"].asInt(), 1) << steps;
    EXPECT_FALSE(left(seconds).isMember("num")) << steps;
  }
}

TEST_F(FanShop, TheMessagesRollAndTheShopIsLoadedAgainWhenAllShouldBeSold) {
  enter();
  EXPECT_EQ(text("countdown"), "4小时27分后全部售完");
  EXPECT_FALSE(shows("北看台"));
  step(6);
  EXPECT_TRUE(shows("北看台"));
  // The countdown of 4 hours 27 minutes is 267 minutes. Moving the clock by exactly that much
  // makes the shop load a second time.
  SchedulerUtil::getInstance()->serverTime += 267 * 60;
  step(4);
  EXPECT_EQ(net().count("1875"), 2);
}

TEST_F(FanShop, GoodsThatArriveAppearOnTheOpenScreen) {
  enter();
  press("cangku");
  EXPECT_EQ(part("places 2", 2, "goodsName")->shownText(), texts::ballfanStore("jinhuozhong"));
  press(part("places 1", 2, "goodsshow"));
  const std::string chosen = text("Panel_goodInfo");
  // While goods are on their way the store is polled about once a minute, so this step brings the
  // second request. The third one finds the goods delivered, and polling then stops.
  step(61);
  EXPECT_EQ(net().count("1878"), 2);
  onServer("club.fanShop.store[5].arrives = now()");
  step(60);
  EXPECT_EQ(part("places 2", 2, "goodsName")->shownText(), "纪念足球");
  // A refresh of the store must not change which goods the player has chosen.
  EXPECT_EQ(text("Panel_goodInfo"), chosen);
  step(120);
  EXPECT_EQ(net().count("1878"), 3) << "no more goods are to arrive";
}

TEST_F(FanShop, AfterALostResponseTheNextGoodsGoOntoAFreeShelf) {
  enter();
  press(part("shelves 3", 1, "goodsAdd"));
  press("shangjiaBtn");
  // The server has filled shelf 7, but the client did not hear of it. If it still took that shelf
  // for free, the next goods would be sent there too; they have to end up on shelf 6.
  net().troubleOnce("1879", TestNet::Trouble::Lost);
  press("sureBtn");
  step(3);
  EXPECT_TRUE(onServer("club.fanShop.shelves[7].goods ~= nil").asBool());
  press(part("places 1", 2, "goodsshow"));
  press("shangjiaBtn");
  press("sureBtn");
  EXPECT_FALSE(has("sureBtn"));
  EXPECT_TRUE(onServer("club.fanShop.shelves[6].goods ~= nil").asBool());
}

TEST_F(FanShop, GoodsThatWereShelvedDuringASlowPollAreNotOfferedAgain) {
  enter();
  press(part("shelves 3", 1, "goodsAdd"));
  // The poll leaves while the server still has the goods in store, and its answer is delayed until
  // after they are shelved. That outdated answer must not put them back into their place. Only
  // this one poll is slow, as the delay is removed before the next request.
  net().setSlow("1878", 1200);
  step(60);
  net().setSlow("1878", 0);
  EXPECT_EQ(net().count("1878"), 2);
  press("shangjiaBtn");
  press("sureBtn");
  EXPECT_EQ(net().count("1879"), 1);
  EXPECT_NE(part("places 1", 1, "goodsName")->shownText(), "主场球衣");
}

TEST_F(FanShop, OffersAreExchangedForFreeAndThenForDiamonds) {
  // With 39 diamonds the free exchange and one for 20 are possible, which leaves 19. The third
  // attempt therefore must not even ask for another 20.
  enter("club.fanShop.changes = 2 club.diamond = 39");
  press("cangku");
  press("jinhuo");
  for (const std::string& question :
       {texts::ballfanStore("refreshstockfree", 1), texts::ballfanStore("refreshstockDia", 20)}) {
    const std::string first = text("offer 1");
    press("huanhuo");
    EXPECT_TRUE(shows(question));
    press("ok");
    EXPECT_NE(text("offer 1"), first);
  }
  EXPECT_EQ(team().getDiamond(), 19);
  press("huanhuo");
  EXPECT_FALSE(shows(texts::ballfanStore("refreshstockDia", 20)));
}

TEST_F(FanShop, APurchaseStaysWithinItsLimitsAndItsPopStaysOpenAfterARefusal) {
  enter("club.coin = 2000");
  press("cangku");
  press("jinhuo");
  press("buhuoBtn");
  // The number is too large for a 32-bit integer and still has to end at the limit of 5 instead of
  // overflowing.
  type("amount", "99999999999");
  EXPECT_EQ(text("amount"), "5");
  auto* more = as<Widget>(stepper("Panel_shuliang", "addBtn"));
  // Holding the button repeats the step, which hits the limit again and again, yet the hint may
  // appear only once.
  more->sendTouch(TouchEvent::Began);
  step(2);
  more->sendTouch(TouchEvent::Ended);
  EXPECT_EQ(find(texts::ballfanStore("maxNum")).size(), 1u) << "once, however long it is held";
  // An empty field counts as zero and is refused before a request is sent, which is why the count
  // further down is still 1.
  type("amount", "");
  press("sureBtn");
  EXPECT_TRUE(shows(texts::ballfanStore("shuliang0")));
  press(stepper("Panel_shuliang", "addBtn"));
  net().answer("1887", R"({"code":500,"msg":"no"})");
  press("sureBtn");
  EXPECT_EQ(net().count("1887"), 1);
  // The same pop can send again after the refusal. This success carries no data, so the coins stay
  // at 2000.
  net().answer("1887", R"({"code":200,"data":{}})");
  press("sureBtn");
  EXPECT_FALSE(has("sureBtn"));
  EXPECT_EQ(team().getCoin(), 2000);
}

TEST_F(FanShop, TheBarOfFansIsRoundedDownAndStopsAtAHundredPercent) {
  // 299 of 300 fans is 99.67 percent and shows as 99, so the bar is full only when the number is
  // reached. Without a next number there is nothing to divide by: one fan fills the bar and none
  // leaves it empty.
  const struct {
    const char* fans;
    int next, percent;
  } cases[] = {{"150", 300, 50}, {"450", 300, 100}, {"", 300, 0}, {"299", 300, 99}, {"1", 0, 100}, {"0", 0, 0}};
  openHome();
  for (const auto& [fans, next, percent] : cases) {
    BallfanShopInfoVo board;
    board.setFansNum(fans);
    board.setNextFansNum(next);
    BallfanShopInfo::show(board);
    EXPECT_EQ(node<LoadingBar>("pro")->percent(), percent) << fans << " of " << next;
    press("sureBtn");
  }
}

TEST(ShopOrderRules, TimePriceAndCoinsFollowTheMode) {
  const auto goods = make<BallfanChuangkouVo>();
  goods->mGstockTime = 60, goods->mGsellTime = 30, goods->mGsingleSellTime = 5;
  goods->mGstockPrice = 2'000'000'000, goods->mGdefaultSellPrice = 33, goods->mGsellPrice = 7;
  goods->mSellPercent = 20, goods->mCoinPercent = 15;
  // In the second case 7 pieces at 30 seconds are 210, two price steps make 226.8, the 20 percent
  // surcharge 272.16 and the privilege of 10 percent 244.94, rounded up to 245. The price of 33
  // rises by five percent a step to 36.3 and is rounded down to 36; 7 times 36 plus 15 percent is
  // 289.8, so 290 coins. Buying has no surcharge on its coins, and its total needs more than 32
  // bits.
  const struct {
    ShopOrder::Mode mode;
    int amount, privilege, steps;
    long long seconds, price, coins;
  } cases[] = {{ShopOrder::kBuy, 10, 0, 0, 720, 2'000'000'000, 20'000'000'000},
               {ShopOrder::kShelve, 7, 10, 2, 245, 36, 290},
               {ShopOrder::kShelve, 7, 0, -2, 232, 29, 234},
               {ShopOrder::kShelve, 1, 0, 1, 38, 34, 40},
               {ShopOrder::kRestock, 3, 50, 0, 9, 7, 25}};
  for (const auto& [mode, amount, privilege, steps, seconds, price, coins] : cases) {
    const ShopOrder order{.mode = mode, .goods = goods, .privilege = privilege, .amount = amount, .priceSteps = steps};
    EXPECT_EQ(order.seconds(), seconds);
    EXPECT_EQ(order.price(), price);
    EXPECT_EQ(order.coins(), coins);
  }
}

TEST(ShopOrderRules, HurryingCostsADiamondForEachStartedPercent) {
  // One of three seconds left is 33.3 percent and costs 34. More time left than the whole is
  // capped at 100, while a whole of zero or a time that has run out costs nothing.
  const int cases[][3] = {{3, 20, 15}, {1, 3, 34}, {300, 900, 34}, {900, 600, 100}, {5, 0, 0}, {-5, 600, 0}};
  for (const auto& [left, whole, price] : cases) EXPECT_EQ(hurryPrice(left, whole), price) << left << " of " << whole;
}

}  // namespace
