/*
 * Runs the shop page against prepared server answers, with a shop kind made up for the test. The
 * fixture sets the answer for the list before it creates the page, because the page loads itself.
 * Purchases are then judged by the requests sent, the notifications posted and the club's
 * balances. Some tests hold the network to place further actions between a request and its
 * response.
 */
#include "Scenes/Common/Shop/ShopPage.h"
#include "Base/Texts.h"

#include "Scenes/Common/Pops/PopCallback.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

// The purse is the club's prestige, so the score in a purchase's response must arrive there. The
// reset question agrees at once, so pressing a reset button leads straight to the request.
constexpr ShopKind kTestShop{.mallType = 77,
                             .coin = Currency::Score,
                             .balance = {texts::worldrank, "jiage"},
                             .purse = &TeamInfoVo::mPrestige,
                             .countdown = {texts::worldrank, "lefttime"},
                             .closed = {texts::store, "vipmax"},
                             .price = {texts::worldrank, "desc0"},
                             .priceX = ShopKind::kInText,
                             .opensPackages = true,
                             .privilege = true,
                             .bought = "test shop sold",
                             .askReset = [](int, const PopCallback& yes) { yes(); }};

class Shop : public GameTest {
 protected:
  void SetUp() override {
    answer("1569", R"({"propNum":90,"remainingTime":60,"propList":[
        {"id":1,"type":3,"goodsId":713,"goodsNum":10,"price":5,"buyCount":5,"toBuyCount":2},
        {"id":2,"type":3,"goodsId":713,"goodsNum":7},
        {"id":3,"type":3,"goodsId":713,"vipLevel":100},
        {"id":4,"type":4,"icon":754,"cardName":"pack","packageList":[{"type":3,"id":717,"num":4},{"type":3,"id":713,"num":6},{"type":0,"id":1}]}]})");
    SchedulerUtil::getInstance()->start();
    step(1);
    page_ = show(make<Layer>())->add(make<ShopPage>(kTestShop));
    step(0.5f);
    // Taken after loading, so gained() counts what purchases bring and nothing from the setup.
    coins_ = user().teamInfo.getCoin();
  }
  void answer(const char* command, const std::string& data, int code = 200) {
    // Each answer has the message "told", whatever its code, so a test can look for that text.
    net().answer(command, formatted(R"({"code":%d,"msg":"told","data":%s})", code, data));
  }
  long long gained() const { return user().teamInfo.getCoin() - coins_; }
  ShopPage* page_ = nullptr;
  long long coins_ = 0;
};

TEST_F(Shop, AShopSellsUpToTheLimitAndCanResetIt) {
  EXPECT_EQ(text("balance"), "90 元");
  answer("1034", R"({"id":1,"toBuyCount":5,"score":75})");
  const int marks = user().teamInfo.getYinji();
  press("buy 1");
  // Two of five are already bought, so adding ten stops at 3. With 10 coins in each article, that
  // gives the 30 below.
  tap("btn_add_ten");
  press("btn_duihuan");
  EXPECT_EQ(net().last("1034")["num"].asString(), "3");
  EXPECT_EQ(gained(), 30);
  EXPECT_EQ(user().teamInfo.getPrestige(), 75);
  EXPECT_EQ(user().teamInfo.getYinji(), marks) << "another shop's currency";
  EXPECT_EQ(posted("test shop sold"), 1);

  answer("1182", R"({"resetDiamond":100,"remainDiamon":12})");
  press("reset 1");
  // The reset brings the count back to 0 of 5, and the diamonds take the remaining number from the
  // response, not a difference worked out here.
  EXPECT_TRUE(shows("今日限购 0/5"));
  EXPECT_EQ(user().teamInfo.getDiamond(), 12);
}

TEST_F(Shop, ASecondPurchaseIsNotSentWhileTheFirstOneIsOpen) {
  answer("1034", R"({"id":2})");
  net().hold();
  // The events go straight to the controls, with no frame between them, so both arrive while the
  // first request is open.
  page_->find<Control>("buy 2")->send(ControlEvent::TouchUpInside);
  page_->find<Control>("buy 3")->send(ControlEvent::TouchUpInside);
  // A refresh in the middle must neither release the second purchase nor lose the goods of the
  // first.
  page_->refreshPanel(false);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1034"), 1);
  EXPECT_EQ(gained(), 7);
  EXPECT_EQ(text("balance"), "90 元") << "the response has no other balance";
}

TEST_F(Shop, AResetLeavesAnOpenPurchaseQuestionOpen) {
  answer("1569", R"({"propList":[{"id":1,"type":3,"goodsId":713,"buyCount":5},
                                 {"id":2,"type":3,"goodsId":713,"buyCount":1,"toBuyCount":1}]})");
  page_->refreshPanel(true);
  step(0.5f);
  EXPECT_EQ(text("balance"), "90 元") << "this list has no other balance";
  answer("1182", "{}");
  answer("1034", R"({"id":1})");
  // The reset is sent first and its response is held back, so it arrives while the question about
  // article 1 is open.
  net().hold();
  page_->find<Control>("reset 2")->send(ControlEvent::TouchUpInside);
  page_->find<Control>("buy 1")->send(ControlEvent::TouchUpInside);
  net().release();
  step(0.5f);
  press("btn_duihuan");
  // The two ids are joined as text: 2 for the reset, then 1 for the purchase.
  EXPECT_EQ(sent("1182", "goodsId") + sent("1034", "goodsId"), "21");
}

TEST_F(Shop, RefusedPurchasesChangeNothing) {
  for (const int code : {500, 4127}) {
    // The refused response contains a score of 1, which must not replace the balance of 90. Code
    // 4127 differs from 500 by offering a button as well.
    answer("1034", R"({"id":2,"score":1})", code);
    press("buy 2");
    EXPECT_TRUE(shows("told"));
    EXPECT_EQ(has("ok"), code == 4127);
    EXPECT_EQ(gained(), 0);
    EXPECT_EQ(text("balance"), "90 元");
  }
}

TEST_F(Shop, SomeGoodsNeedAPrivilege) {
  // Privilege 3 is below the 100 that article 3 asks for, so the purchase stops before any
  // request.
  user().teamInfo.setPrivilege(3);
  press("buy 3");
  EXPECT_TRUE(shows("贵族"));
  EXPECT_EQ(net().count("1034"), 0);
}

TEST_F(Shop, APackageShowsWhatIsInIt) {
  press("pack");
  EXPECT_TRUE(shows("礼包内容"));
  EXPECT_TRUE(shows("x4"));
}

TEST_F(Shop, TheContentsOfAPackageReachTheClubAtOnce) {
  answer("1034", R"({"id":4})");
  press("buy 4");
  // The package holds 6 of goods 713, the coins. Its other two entries add nothing to this count.
  EXPECT_EQ(gained(), 6);
}

TEST_F(Shop, AShopClosesWhenItsCountdownEndsOrTheServerSaysSo) {
  press("buy 1");
  // The list gave 60 seconds and the page waits a little longer for a late server. By now the open
  // question must have closed with the shop.
  step(62);
  EXPECT_FALSE(has("btn_duihuan"));
  step(20);
  EXPECT_EQ(posted("updateStorelayer"), 3) << "the server may be late";
  // The answer from the setup still applies and has 60 seconds left, so the shop is open again
  // before the closed code arrives.
  page_->refreshPanel(true);
  step(2);
  answer("1569", "{}", MallModel::kClosed);
  const auto refresh = [this] {
    page_->refreshPanel(true);
    step(2);
  };
  refresh();
  EXPECT_EQ(posted("updateStorelayer"), 4);
  // The store loads its pages again after each such notification. Another one here would start an endless loop.
  refresh();
  // An answer without time left must not notify either, or the store would load its pages again
  // and again.
  answer("1569", R"({"remainingTime":0})");
  refresh();
  EXPECT_EQ(posted("updateStorelayer"), 4);
}

}  // namespace
