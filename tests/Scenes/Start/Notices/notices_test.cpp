/*
 * Plays notices, VIP levels, play time and purchases against a simulated server, whose state is
 * set with playAs() and onServer() while step() moves the game's time. The later tests let two
 * requests overlap: 1037, which polls the news with the balances, and 1034, which buys goods. They
 * delay or lose one of them and check that an old balance never replaces a newer one and that the
 * polls stay few. User data, clock and tips are shared objects, so tests also write to them
 * directly to set a starting point.
 */
#include "Base/ClubSettingKey.h"
#include "Base/ConfigInfo.h"
#include "Control/Doors.h"
#include "Data/Lineup/SubPos.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Start/Notices/FoldedAffichePop.h"
#include "Scenes/Start/Notices/SystemAfficheLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/settings.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/tour/seen.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

TEST_F(GameTest, ANoticeOpensBelowItsTitleAndClosesTheFormerOne) {
  Dictionary<LoginNoticeVo> notices;
  for (const int id : {4, 9}) {
    LoginNoticeVo& notice = notices.need(id);
    notice.setId(id);
    notice.setTitle(formatted("title %d", id));
    notice.setDesc(formatted("words %d", id));
    // Only notice 9 leads somewhere, which gives it the button "go 6" that is pressed at the end.
    notice.setJump(id == 9 ? 6 : 0);
  }
  notices.at(4)->package.goods = sampleItems(4);
  show(make<Layer>());
  Pop::show<FoldedAffichePop>(notices);
  step(0.1f);
  EXPECT_TRUE(shows("title 4") && shows("title 9") && !shows("words"));
  // The place of the second title while all is folded. Heights grow upwards, so opening notice 4
  // has to lower this value, and closing everything has to restore it exactly.
  const float folded = node("notice 9")->toWorld({}).y;

  press("notice 4");
  EXPECT_TRUE(shows("words 4"));
  EXPECT_LT(node("notice 9")->toWorld({}).y, folded - 200) << "below the text and two lines of goods";
  press("notice 9");
  EXPECT_TRUE(shows("words 9") && !shows("words 4"));
  press("notice 9");
  EXPECT_FALSE(shows("words"));
  EXPECT_EQ(node("notice 9")->toWorld({}).y, folded);

  press("notice 9");
  press("go 6");
  EXPECT_FALSE(shows("title"));
  EXPECT_EQ(posted("bottommenu"), 1);
}

TEST_F(GameTest, ANoticeOpensThePageThatItDescribes) {
  showHome();
  for (const auto& [jump, page] :
       {std::pair{7, "ActivityZanzhushangLayer"}, {8, "StoreGoodsPanel"}, {9, "ActivityShootingGameTwo"}}) {
    Dictionary<LoginNoticeVo> notices;
    notices.need(1).setJump(jump);
    Pop::show<NewAffichePop>(notices);
    press(formatted("go %d", jump));
    std::set<std::string> shown;
    for (const Node* node : seen::all()) shown.insert(seen::className(*node));
    EXPECT_TRUE(shown.contains(page)) << jump;
  }
}

TEST_F(HomeTest, ANewVipLevelReloadsThePlacesOnTheBench) {
  const struct {
    int before, now;
    bool isReloaded;  // the whole club is requested before the next news
  } cases[] = {{2, 5, false}, {9, 12, false}, {2, 5, true}};
  for (const auto& [before, now, isReloaded] : cases) {
    playAs(Account::Manager, formatted("club.vip = %d", before));
    openHome();
    // Creates an entry, so that an empty dictionary afterwards proves that the places were
    // dropped.
    user().subPositionDic.need(18);
    TipUtil::getInstance()->setSenoriCoachStatus(0);
    onServer(formatted("club.vip = %d", now));
    if (isReloaded) user().distrust();
    // The news is polled each half minute, so 31 seconds include one poll, which brings the new
    // level.
    step(31);
    EXPECT_TRUE(user().subPositionDic.empty()) << now << " " << isReloaded;
    // Of the new levels only 12 is above 9, so the status becomes 1 there and stays at the 0 set
    // above for level 5.
    EXPECT_EQ(TipUtil::getInstance()->getSenoriCoachStatus(), now > 9);
  }
}

TEST_F(GameTest, ThePlayTimeOfADayIsCountedForEachClub) {
  constexpr int kPlayTimeItem = 4, kMine = 1, kOther = 2;
  user().switchDic.set(kPlayTimeItem, make<Box<std::string>>("1"));
  const auto play = [this](int uid) {
    ConfigInfo::getInstance()->setUid(uid);
    show(make<SystemAfficheLayer>());
    return FunctionUtil::getInstance()->getLoginCumulativeTime();
  };
  ConfigInfo::getInstance()->setUid(kMine);
  FunctionUtil::getInstance()->setLoginCumulativeTime(300);
  // No day is stored for this club yet, so the 300 cannot be assigned to today and the count
  // starts again. The second call on the same day counts on to 1.
  EXPECT_EQ(play(kMine), 0) << "of an unknown day";
  EXPECT_EQ(play(kMine), 1);
  SchedulerUtil::getInstance()->serverTime += 86400;
  // The other club plays first on the new day. If the clubs shared one stored day, this call would
  // mark it as begun, and the count of the first club would go on from 1 instead of returning to
  // 0.
  play(kOther);
  EXPECT_EQ(play(kMine), 0);
}

TEST_F(HomeTest, ABreakAfterLongPlayRemainsIfAnOrderGetsNoResponse) {
  constexpr int kPlayTimeItem = 4, kLongPlay = 360;
  openHome();
  user().switchDic.set(kPlayTimeItem, make<Box<std::string>>("1"));
  // Marks the count as today's. Otherwise the layer would treat it as that of an unknown day and
  // reset the 360 to 0.
  settings::setText(clubSettingKey("serverTime"), std::to_string(SchedulerUtil::getInstance()->serverTime));
  openScreen("ClothLayer");
  press("wdqyg");
  press("kit 6002");
  FunctionUtil::getInstance()->setLoginCumulativeTime(kLongPlay);
  net().troubleOnce("1609", TestNet::Trouble::Lost);
  // Holds the responses so that the layer is there while the order is still open. The loss of 1609
  // comes after that and must not remove the break, whose "ok" logs out.
  net().hold();
  press("action");
  stage::running()->add(make<SystemAfficheLayer>());
  net().release();
  step(5);
  press("ok");
  EXPECT_EQ(posted("gameLogout"), 1);
}

// The news contain the balances, too, as they were when the server wrote the response.
class LateNews : public HomeTest {
 protected:
  void begin(const std::string& prepare) {
    playAs(Account::Manager, prepare);
    SchedulerUtil::getInstance()->start();
    openHome();
    // The delay is in ticks, 60 to a second, so the news arrives two seconds after it is
    // requested. It is set after openHome(), which is therefore not slowed down.
    net().setSlow("1037", 2 * 60);
  }
  // Moves one tick at a time and stops as soon as a poll is sent, so its response is still on the
  // way when the test goes on. The limit of 31 seconds covers the interval of half a minute.
  void waitForQuestion() {
    const int before = net().count("1037");
    for (int tick = 0; tick < 31 * 60 && net().count("1037") == before; ++tick) step();
    ASSERT_GT(net().count("1037"), before);
  }
  static int diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(LateNews, DiamondsThatWereJustPaidForCanBeSpentAtOnce) {
  begin("club.diamond = 50");
  press("vip");
  press("cz");
  // This poll is sent while the balance is 50, and its response arrives after the pack has added
  // 330. The old 50 must not replace the 380.
  waitForQuestion();
  press("buy pack 3");
  step(4);
  EXPECT_EQ(diamonds(), 380);
  press("back");
  press("store");
  press("storeicon 1001");
  press("buy 102001");
  tap("btn_add");
  press("btn_duihuan");
  EXPECT_EQ(sent("1034", "num"), "2");
  // Two pieces at 40 each: 380 - 80 = 300.
  EXPECT_EQ(diamonds(), 300);
}

TEST_F(LateNews, FrequentPurchasesKeepTheBalanceRightAndStillReceiveNews) {
  begin("");
  press("store");
  press("storeicon 1001");
  waitForQuestion();
  // Set to 0 so that a count above 0 later proves that news was still taken over during the
  // purchases.
  TipUtil::getInstance()->setMailCount(0);
  const int requestsBefore = net().count("1037");
  constexpr int kPurchases = 12;
  for (int i = 0; i < kPurchases; ++i) {
    press("buy 102001");
    press("btn_duihuan");
    EXPECT_EQ(onServer("club.diamond"), diamonds()) << i;
  }
  EXPECT_EQ(net().count("1034"), kPurchases);
  EXPECT_GT(TipUtil::getInstance()->getMailCount(), 0);
  step(5);
  EXPECT_LE(net().count("1037"), requestsBefore + kPurchases) << "each purchase polls the news once at most";
  expectMoneyAsOnServer();
  net().forget();
  step(30);
  EXPECT_EQ(net().count("1037"), 1) << "and then each half minute, as before";
}

TEST_F(LateNews, PurchasesOnASlowConnectionDoNotEachRequestTheNews) {
  begin("");
  for (const char* slow : {"1037", "1034"}) net().setSlow(slow, 50);
  press("store");
  press("storeicon 1001");
  waitForQuestion();
  const int requestsBefore = net().count("1037");
  for (int i = 0; i < 15; ++i) {
    press("buy 102001");
    press("btn_duihuan");
    step(0.5f);
  }
  EXPECT_EQ(net().count("1034"), 15);
  // Fifteen purchases take at least 7.5 seconds and may cause six more polls at most, so purchases
  // close together have to share one.
  EXPECT_LE(net().count("1037"), requestsBefore + 6);
  step(10);
  expectMoneyAsOnServer();
}

TEST_F(LateNews, OutdatedNewsIsRequestedAgainAtOnce) {
  begin("");
  waitForQuestion();
  // The server adds 340, but the game learns only of the 10. The poll on its way is outdated by
  // this change, and without another one at once the 330 would be missing until the next regular
  // poll, long after the five seconds below.
  onServer("gain{[714] = 330 + 10}");  // a paid recharge, and an award whose response contains only its goods
  PropertyUtil::updateProperty(goods::kItem, item::kDiamond, 10);
  step(5);
  expectMoneyAsOnServer();
}

// The news can contain a purchase before its own response arrives, which would then count it twice.
TEST_F(LateNews, NewsDuringAnOpenOrderLeavesTheBalancesUnchanged) {
  begin("");
  net().setSlow("1037", 0);
  press("store");
  press("storeicon 1001");
  press("buy 102001");
  // The order stays open for 35 seconds. A poll falls within the 33 seconds below and is answered
  // at once, so its mail count is taken over but its balances are not.
  net().setSlow("1034", 35 * 60);
  press("btn_duihuan");
  onServer("gain{[714] = 7}");
  TipUtil::getInstance()->setMailCount(0);
  const int before = diamonds();
  step(33);
  EXPECT_GT(TipUtil::getInstance()->getMailCount(), 0);
  EXPECT_EQ(diamonds(), before);
  const int requestsBefore = net().count("1037");
  // Now 36 seconds have passed, so the order is answered, and exactly one further poll brings the
  // balances up to date.
  step(3);
  expectMoneyAsOnServer();
  EXPECT_EQ(net().count("1037"), requestsBefore + 1);
}

TEST_F(LateNews, APurchaseIsShownSoonEvenIfTheFirstNewsAboutItIsLost) {
  begin("club.diamond = 50");
  net().setSlow("1037", 0);
  press("vip");
  press("cz");
  // Loses the first poll after the purchase. Another has to follow within two seconds, and once it
  // has succeeded, the polls return to their usual pace.
  net().troubleOnce("1037", TestNet::Trouble::Lost);
  press("buy pack 3");
  step(2);
  EXPECT_EQ(diamonds(), 380);
  const int requestsBefore = net().count("1037");
  step(20);
  EXPECT_LE(net().count("1037"), requestsBefore + 1);
}

}  // namespace
