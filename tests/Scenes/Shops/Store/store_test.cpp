/*
 * Drives the store through its buttons against the test server and checks what is asked of the
 * server, what is paid and what the page shows. The fixture starts the scheduler and the home
 * screen; a test then enters through the "store" button or goes straight to the goods panel.
 * Prepared answers shape the offers, and the request counts show whether a purchase or a reload
 * really took place. In these tests 1569 loads goods and 1034 buys them, while 1774 and 1776 do
 * the same for the scout.
 */
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsSources.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Shops/Store/NewStoreLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// Tags of two tabs, which also appear in the names of their buttons, as in "storeicon 1000".
constexpr int kScout = 1000, kGoods = 1001;

class Store : public HomeTest {
 protected:
  void SetUp() override {
    SchedulerUtil::getInstance()->start();
    openHome();
  }
  void openGoods() {
    openScreen("StoreGoodsPanel");
    step(0.5f);
  }
  // Gives -1 if the current layer is not a store at all, which keeps this apart from 0, the tag of
  // a store in which no shop is open.
  static int tab() {
    const auto* store = as<NewStoreLayer>(LayerController::getInstance()->getCurSubLayer());
    return store ? store->currentTag() : -1;
  }
  static int diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Store, DiscountsAndEventShopsEndOnSunday) {
  // 7 March 2026 is a Saturday: from 22:00 it is 2 hours to midnight and 24 more to the end of
  // Sunday, 26 in all. On the 8th only the 2 hours are left.
  for (const auto& [day, hours] : {std::pair(7, 26), {8, 2}}) {
    setTime(formatted("2026-03-%02d 22:00:00", day));
    EXPECT_EQ(onServer("ask(1569, {mallType = 2}).propList[2].remainingTime"), hours * 3600);
    EXPECT_EQ(onServer("ask(1569, {mallType = 12}).remainingTime"), hours * 3600);
  }
  EXPECT_EQ(onServer("ask(1569, {mallType = 15}).remainingTime"), onServer("ask(1639).remainingTime")) << "the ladder's";
}

TEST_F(Store, ThreeOfAnArticleAreBought) {
  const int before = diamonds(), inBag = onServer("count(717)").asInt();
  press("store");
  press("storeicon 1001");
  press("buy 102001");
  // The quantity starts at 1, so two taps make 3. At 40 diamonds each the cost is 120, and each
  // piece puts 10 of item 717 into the bag, hence the 30 below.
  tap("btn_add");
  tap("btn_add");
  EXPECT_EQ(text("cost"), "120");
  press("btn_duihuan");
  EXPECT_EQ(net().last("1034")["num"].asString(), "3");
  EXPECT_EQ(diamonds(), before - 120);
  EXPECT_EQ(text("balance"), "钻石：" + std::to_string(before - 120));
  EXPECT_TRUE(shows("今日限购 3/20"));
  EXPECT_EQ(onServer("count(717)").asInt(), inBag + 30);
}

TEST_F(Store, TheScoutSellsNothingAfterItsCountdown) {
  press("store");
  press("draw discount");
  press("ok");
  answerWith("1774", R"({"discount":6,"countDown":3,"goodsList":[{"id":1902,"priceType":1,"discountPrice":9}]})");
  notifications::post("StoreScoutRefresh");
  step(0.5f);
  // The question is opened while the offer still runs and confirmed after its 3 seconds are over.
  // Removing the button is therefore not enough: the confirmation must not send the purchase
  // either.
  press("buy offer 1902");
  step(3);
  EXPECT_FALSE(has("buy offer 1902"));
  press("quding001_1t");
  EXPECT_EQ(net().count("1776"), 0);
}

TEST_F(Store, TheScoutSellsOnceHisDiscountIsDrawn) {
  const long long coins = user().teamInfo.getCoin();
  press("store");
  EXPECT_TRUE(has("hidden offer"));
  press("draw discount");
  EXPECT_TRUE(shows("全部 6 折"));
  press("ok");
  EXPECT_FALSE(has("draw discount"));

  user().teamInfo.setDiamond(299);
  press("buy offer 1901");
  press("cancel");
  EXPECT_EQ(net().count("1776"), 0) << "one diamond is short";

  press("buy offer 1902");
  press("quding001_1t");
  EXPECT_EQ(user().teamInfo.getCoin(), coins - 120000);
  // The next load of the scout's offers fails, so the page cannot learn from a new list that 1902
  // is sold. The button has to be disabled by the purchase itself.
  net().troubleOnce("1774", TestNet::Trouble::Refused);
  press("ok");
  EXPECT_FALSE(node<Control>("buy offer 1902")->isEnabled());
}

TEST_F(Store, AllGoodsOfAnOfferReachTheClub) {
  answerWith("1774", R"({"discount":5,"countDown":3,"goodsList":[{"id":7,"propList":[{"type":3,"id":717,"num":1},
                     {"type":1,"id":10030101,"num":1}]}]})");
  // The balance comes from the response and exceeds 32 bits, so it must survive being sent as text
  // and stored as a wide integer.
  answerWith("1776", R"({"diamond":1,"coin":"5000000000"})");
  // Cleared first, so that the 1 below can only come from the purchase.
  user().setPlayerSyncFlag(0);
  press("store");
  press("buy offer 7");
  press("quding001_1t");
  EXPECT_EQ(user().getPlayerSyncFlag(), 1);
  EXPECT_EQ(user().teamInfo.getCoin(), 5000000000);
  answerWith("1774", R"({"goodsList":[]})");
  // The countdown of 3 seconds ends early in this time and the server has nothing new to offer.
  // Four requests in total, counted from the start of the test, mean that the repeats are spaced
  // out and not sent on every tick.
  step(20);
  EXPECT_EQ(net().count("1568"), 4) << "the scout's time is over, and the server is late";
  EXPECT_FALSE(has("buy offer 7"));
}

TEST_F(Store, TheMoneyStaysIfTheResponseToAPurchaseHasNoBalance) {
  answerWith("1774",
             R"({"discount":5,"countDown":90,"goodsList":[{"id":7,"propList":[{"type":3,"id":717,"num":1}]}]})");
  answerWith("1776", R"({"status":1})");
  user().teamInfo.setCoin(5000000000);
  user().teamInfo.setDiamond(77);
  press("store");
  press("buy offer 7");
  press("quding001_1t");
  // Without this check the unchanged balances below would also be met by a purchase that was never
  // sent. A missing "coin" or "diamond" must not be read as zero.
  EXPECT_EQ(net().count("1776"), 1);
  EXPECT_EQ(user().teamInfo.getCoin(), 5000000000);
  EXPECT_EQ(user().teamInfo.getDiamond(), 77);
}

TEST_F(Store, APackageIsUnpackedAtItsDiscount) {
  const long long coins = user().teamInfo.getCoin();
  openGoods();
  press("buy 102002");
  tap("btn_add");
  // Two pieces at 288 each. The coins then grow by the full 200000, so the price is not taken from
  // them.
  EXPECT_EQ(text("cost"), "576");
  press("btn_duihuan");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 200000);
  EXPECT_TRUE(shows("x60"));
}

TEST_F(Store, ALimitThatTheNextVipLevelRaisesLeadsToTheRecharge) {
  openGoods();
  press("buy 102003");
  // The two presses make one purchase: the second one meets the limit and gets the hint instead.
  press("buy 102003");
  EXPECT_TRUE(shows("升到 VIP 7 后可以购买 2 次"));
  EXPECT_EQ(net().count("1034"), 1);
  press("go");
  // No recharge is played here, so the level is raised on both sides by hand: the server needs it
  // to allow the second purchase, the client to show it.
  onServer("club.vip = 7");
  user().teamInfo.setVip(7);
  press("back");
  // One load for opening the panel and one for the return from the recharge, which brings the
  // raised limit.
  EXPECT_EQ(net().count("1569"), 2);
  press("buy 102003");
  press("btn_duihuan");
  EXPECT_EQ(onServer("club.purchases[102003].count"), 2);
}

TEST_F(Store, CountdownsThatEndTogetherLoadTheGoodsOnce) {
  answerWith("1569", R"({"propList":[{"id":1,"timeStatus":1,"timeRemainingTime":2},
                                 {"id":2,"timeStatus":1,"timeRemainingTime":3}]})");
  openGoods();
  EXPECT_TRUE(shows("限时 0天00:00:0"));
  step(20);
  EXPECT_EQ(net().count("1569"), 2);
}

TEST_F(Store, OneArticleLetsANewClubUseItsFeature) {
  // Each item is paired with the request that needs it, written as the arguments of ask().
  constexpr std::pair<int, const char*> kUses[] = {
      {1168, "2270, {type = 10}"},                       // bingo
      {1684, "2312, {type = 3, pool = 1}"},              // ten posters
      {1558, "2299, {pos = 1}"},                         // cheerleaders
      {777, "2259, {boostSplace = 1, growthType = 1}"},  // cheers of the stands
      {1555, "2287, {type = 1}"},                        // fitness centre
      {781, "2260, {coachId = 20000006, count = 1}"},    // a senior coach
      {1123, "2151, {propId = 1123}"},                   // stamina for a week
  };
  playAs(Account::Newcomer, "club.level, club.diamond, club.coin = 80, 1000, 9000000");
  for (const auto& [item, use] : kUses) {
    // pcall turns a refusal into false instead of an error. The attempt has to fail before the
    // purchase and succeed after it, or the item would not be what unlocks the feature.
    const std::string attempt = formatted("pcall(ask, %s)", use);
    EXPECT_FALSE(onServer(attempt).asBool()) << item;
    // The purchase takes the id of the entry in the list, not that of the item, so the entry is
    // looked up by its goodsId first.
    onServer(formatted("ask(1034, {goodsId = find(ask(1569, {mallType = 2}).propList, {goodsId = %d}).id})", item));
    EXPECT_TRUE(onServer(attempt).asBool()) << item;
  }
}

TEST_F(Store, ACountdownIsThatOfTheSaleOrTheDiscountWhicheverEndsFirst) {
  for (const auto& [discount, sale] : {std::pair{50, 3000}, {3000, 50}}) {
    answerWith("1569", formatted(R"({"propList":[{"id":1,"price":9,"disCountPrice":8,"activityType":2,
                                     "remainingTime":%d,"timeStatus":1,"timeRemainingTime":%d}]})",
                                 discount, sale));
    openGoods();
    // Either 50 seconds or some value in the forties, since opening the panel takes time. The
    // longer countdown of 3000 seconds is 50 minutes and matches neither text.
    EXPECT_TRUE(shows("00:00:4") || shows("00:00:50")) << discount;
    press("back");
  }
}

TEST_F(Store, AnOfferThatHasEndedIsNotSoldAtItsFullPrice) {
  constexpr const char* kOffers = R"({"propList":[
      {"id":1,"price":480,"disCountPrice":288,"activityType":2,"remainingTime":%d,"buyCount":3},
      {"id":2,"price":90,"timeStatus":1,"timeRemainingTime":%d}]})";
  answerWith("1569", formatted(kOffers, 4, 90));
  openGoods();
  press("buy 1");
  EXPECT_EQ(text("cost"), "288");
  // Together with the half second in openGoods() this passes the 4 seconds of the discount while
  // the question still shows 288. Confirming must send nothing, and until new goods are loaded the
  // article cannot be opened again.
  step(3.5f);
  press("btn_duihuan");
  EXPECT_EQ(net().count("1034"), 0);
  press("buy 1");
  EXPECT_FALSE(has("btn_duihuan"));

  answerWith("1569", R"({"propList":[{"id":1,"price":480,"buyCount":3},
                                     {"id":2,"price":90,"timeStatus":1,"timeRemainingTime":4}]})");
  step(2);
  EXPECT_EQ(net().count("1569"), 2);
  press("buy 1");
  EXPECT_EQ(text("cost"), "480");
  press("btn_close");
  answerWith("1569", R"({"propList":[{"id":1,"price":480,"buyCount":3}]})");
  step(1.5f);
  press("buy 2");
  EXPECT_EQ(net().count("1034"), 0);
  // Article 2 has ended, but the next load is held back: after these 20 seconds there are still
  // two requests. Within 8 more the list without the article has arrived and its button is gone.
  step(20);
  EXPECT_EQ(net().count("1569"), 2) << "not for each end at once";
  step(8);
  EXPECT_FALSE(has("buy 2"));
}

TEST_F(Store, ANewPriceClosesTheQuestionAboutTheOldOne) {
  openGoods();
  // 40 is the price the article already has, so that reload leaves the question open; 50 differs
  // and must close it.
  for (const int price : {40, 50}) {
    press("buy 102001");
    answerWith("1569", formatted(R"({"propList":[{"id":102001,"price":%d,"buyCount":20}]})", price));
    notifications::post("updateGoodsList");
    step(3);
    EXPECT_EQ(has("btn_duihuan"), price == 40);
    if (price == 40) press("btn_close");
    step(30);
  }
}

TEST_F(Store, TabsFollowTheServersList) {
  press("store");
  EXPECT_EQ(tab(), kScout);
  // The scout is missing from this list and the goods have status 0. An open store may stay on
  // such a tab, but one that is entered afresh finds nothing to open.
  answerWith("1568", R"({"list":[{"mallType":2,"status":0},{"mallType":99,"status":1}]})");
  notifications::post("updateStorelayer");
  step(0.5f);
  EXPECT_FALSE(has("storeicon 1000"));
  EXPECT_EQ(tab(), kGoods) << "the server still lists this tab";
  notifications::post("updateStorelayer");
  step(0.5f);
  EXPECT_EQ(net().count("1569"), 2);
  press("back");
  press("store");
  EXPECT_EQ(tab(), 0) << "no shop is open";
}

TEST_F(Store, OtherScreensCanOpenATabOfTheStore) {
  offerDrinks();
  press("ok");
  EXPECT_EQ(tab(), kGoods);
  press("storeicon 1000");
  CommonPop::show("won");
  goodsSources::jump("3-1", {3, 0});
  EXPECT_FALSE(shows("won")) << "the pop would cover the page that was opened";
  EXPECT_EQ(tab(), kGoods);
  EXPECT_EQ(net().count("1568"), 1) << "the open store has turned its page";
  press("buy 102001");
  // The quantity pop belongs to the store below; it must be gone when the player comes back from
  // the second one.
  openScreen("NewStoreLayer");  // over a store whose quantity pop is open
  step(0.5f);
  press("back");
  EXPECT_FALSE(has("btn_duihuan"));
}

}  // namespace
