// The deals with sponsors, as a player makes, wins, claims and gives them up.
#include "tests/Scenes/Grounds/Advertise/advertise_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"

namespace {

class AdvertiseWalk : public AdvertiseTest {
 protected:
  void enter() {
    arrive();
    Launcher::useScript();
    visit("advertising centre");
    press("jinru");
    step(1);
  }
  void watchMatch() {
    ASSERT_TRUE(waitFor("tiaoguo000", 5));
    press("tiaoguo000");
    ASSERT_TRUE(waitFor("jieshu000", 5));
    press("jieshu000");
    step(1);
  }
  void takeAwards() {
    ASSERT_TRUE(waitFor("ok"));
    press("ok");
  }
};

TEST_F(AdvertiseWalk, ABrandIsWonInAMatchThenClaimedAndAnotherGivenUp) {
  enter();
  takeAwards();  // for the first visit of the day
  const int fans = held(1030).asInt();
  press("btn_ppxy");
  press(brand(2));
  press("btn_sign");
  pressAndWait("btn_fq", 1);
  EXPECT_FALSE(has("btn_tr")) << "the other club is looked at";
  back();
  press("btn_tr");
  EXPECT_EQ(sent("1804", "brandId"), "480002");
  watchMatch();
  EXPECT_TRUE(shows("这份合约现在属于我们"));
  press("ok");
  EXPECT_EQ(text("btn_tr"), texts::advertise("ad_btn_js"));
  back();
  press(brand(3));
  EXPECT_TRUE(shows(texts::advertise("ad_no_sign_count")));
  back();

  onServer("club.sponsors.deals[2].ends = club.sponsors.deals[2].since");
  press(node<PageView>("pageView")->page(0));
  pressIn("img_item2", "btn_qy");
  takeAwards();
  EXPECT_TRUE(shows("合作圆满结束"));
  press("ok");
  EXPECT_EQ(held(1030).asInt(), fans + 500);

  press("btn_fq");
  press("ok");
  EXPECT_EQ(sent("1802", "brandId"), "480001");
  EXPECT_EQ(text("lab_cout"), texts::advertise("ad_sign_totle_count", 0, 2));
  expectSameAfterNewLogin(*this);
}

TEST_F(AdvertiseWalk, ALeagueSponsorshipIsSignedNegotiatedAndFoughtFor) {
  enter();
  takeAwards();
  press("btn_lqzz");
  press(brand(9));
  press("btn_sign");
  press("btn_qy");
  EXPECT_TRUE(shows("签约仪式"));
  press("ok");

  press("btn_tp");
  press("btn_confirm");
  EXPECT_TRUE(shows(texts::advertise("ad_select_sponor")));
  press("checkbox3");
  press("btn_confirm");
  press("checkbox3");
  EXPECT_EQ(text("lab2"), "5%");
  EXPECT_EQ(text("lab4"), "15%");
  press("btn_confirm");
  EXPECT_EQ(sent("1801", "discount"), "5");
  EXPECT_FALSE(has("btn_confirm"));
  EXPECT_FALSE(canTap("btn_tp"));

  pressIn("panel_2", "btn_tiaozhan");
  EXPECT_EQ(sent("1811", "matchRank"), "2");
  watchMatch();
  EXPECT_TRUE(shows("赞助份额上升"));
  press("ok");
  EXPECT_EQ(text("lab7"), "4/5");
  EXPECT_FALSE(canTap("挑战", 2));
  expectSameAfterNewLogin(*this);
}

TEST_F(AdvertiseWalk, TheFirstThreeOfALeagueSponsorshipGetMore) {
  for (const auto& [rank, coins] : {std::pair{1, 338000}, {2, 312000}, {3, 299000}, {4, 260000}}) {
    onServer(
        formatted("club.sponsors.deals = {{brand = 10, since = now() - 48 * HOUR, ends = now(), matches = 0, "
                  "rank = %d, share = 8, discount = 0}}",
                  rank));
    EXPECT_EQ(onServer("ask(1803).myBrandList[1].settlementProceeds[1].num").asInt(), coins) << rank;
    const long long before = onServer("club.coin").asInt64();
    onServer("ask(1805, {brandId = 480010})");
    EXPECT_EQ(onServer("club.coin").asInt64() - before, coins) << rank;
  }
}

TEST_F(AdvertiseWalk, ClerksAndNegotiationsRaiseTheGainsOfADeal) {
  home("club.clerks.list = {}");
  const auto gains = [this](int clerk, int discount) {
    return compactJson(onServer(
        formatted("(function() "
                  "club.sponsors.deals = {{brand = 1, since = now() - 24 * HOUR, ends = now(), matches = 0, rank = 6, "
                  "share = 8, discount = %d}} "
                  "club.clerks.list = {{managerId = %d, star = 5, position = 2, num = 0}} "
                  "local deal = ask(1803).myBrandList[1] "
                  "return {deal.settlementProceeds[1].num, deal.currGainFans, ask(1807, deal).gainFans} end)()",
                  discount, clerk)));
  };
  EXPECT_EQ(gains(30016, 0), "[60,1008,42]") << "a clerk who raises the stadium's income";
  EXPECT_EQ(gains(30016, 15), "[69,1008,42]");
  EXPECT_EQ(gains(30019, 0), "[66,1008,42]");
  EXPECT_EQ(gains(30022, 0), "[60,1104,46]");
}

TEST_F(AdvertiseWalk, TheCentreAttractsFansEachHour) {
  const auto fans = [this](const char* time) {
    setTime(formatted("2026-03-%s:00", time));
    onServer("ask(1791, {type = 0})");
    return held(1030).asInt();
  };
  const int before = fans("04 10:00");
  EXPECT_EQ(fans("04 13:30") - before, 3 * 20) << "level 2";
  EXPECT_EQ(fans("04 14:00") - before, 4 * 20);
  onServer("club.grounds.ends.advertising = now() + DAY");
  EXPECT_EQ(fans("05 16:00") - before, 28 * 20 + 2 * 30) << "the works ended two hours ago";
}

TEST_F(AdvertiseWalk, AWelfareProjectShowsItsPartnersAndEndsWithAnAward) {
  home();
  auto* page = open(DealPage::of(AdBrandVo::kWelfare, kFirstId + 16));
  press("btn_qy");
  press("ok");
  EXPECT_TRUE(shows(user().teamInfo.getTeamName()));
  press("page on");
  step(1);
  EXPECT_TRUE(shows("等待加入") || shows("加成"));
  EXPECT_FALSE(has("page on"));
  onServer("club.sponsors.deals[2].ends = now()");
  page->onExit();
  page->onEnter();
  step(0.5f);
  press("btn_qy");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  press("ok");
  EXPECT_FALSE(isOpen(page));
  expectSameAfterNewLogin(*this);
}

}  // namespace
