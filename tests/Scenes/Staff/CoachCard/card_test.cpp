/*
 * Taps through the coach screens of a simulated club and compares the text on the screen, the
 * client's user data and what the test server was sent or holds. The fixture logs in with a club
 * altered by Lua and walks from the lineup to the head coach's card, where a test takes over.
 * Several tests end with a second login, which shows that the client's own changes agree with the
 * server's. Two tests need no card: one asks the server directly, the other calls the price rules
 * on a copied coach.
 */
#include "Base/Texts.h"
#include "Data/Names/Goods.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"
#include "Util/Team/PropertyUtil.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"

namespace {

class CoachCard : public LineupWalk {
 protected:
  static constexpr int kHead = 20000002, kBeginner = 20000028;
  static const CoachInstanceVo& owned(int id) { return user().coachDic.need(id); }

  // The Lua code in "prepare" can use the head coach as "coach".
  void openCard(const std::string& prepare = "") {
    // The trailing space keeps the declaration apart from the test's own Lua, which can go on with
    // an assignment such as "coach.num = 30".
    playAs(Account::Veteran, "local coach = club.coaches.list[1] " + prepare);
    openLineup();
    press("head coach");
    press("coach hall");
    press("coach_chakan");
    pick(kHead);
  }
  void pick(int coachId) {
    scrollTo(formatted("coach %d", coachId), "coaches");
    press(formatted("coach %d", coachId));
  }
  // The lambda looks the coach up anew on each call, so the second call reads the data of the new
  // login. A value that only the client had changed makes the two lists differ.
  void expectTheSameAfterALogin(int id) {
    const auto look = [&] {
      const CoachInstanceVo& coach = owned(id);
      return std::vector{coach.getLevel(),     coach.getStar(),         coach.getAwakeLevel(),
                         coach.getNum(),       coach.getFormatId1(),    coach.getFormatLevel1(),
                         coach.getFormatId2(), coach.getFormatLevel2(), coach.getCurSheMen()};
    };
    const auto before = look();
    playAs(Account::Veteran, "");
    EXPECT_EQ(look(), before);
  }
};

TEST_F(CoachCard, ACoachAdvancesForHisSpareCardsWhichRaisesTheClubsTactics) {
  openCard("coach.num = 30");
  EXPECT_TRUE(has("ready"));
  press("coach_jinjie");
  EXPECT_EQ(text("cards"), "30/25");
  // Marks the list of coaches as outdated; their bonuses stay.
  PropertyUtil::updateProperty(goods::kCoach, kBeginner, 1);
  // These numbers are copied before "jinjie" is pressed, because owned() returns a reference and
  // would later give the raised values.
  const int shooting = owned(kHead).getCurSheMen(), tactic = owned(kHead).getLuaTacticalId();
  const int clubs = user().coachInfo.tactics[tactic];
  press("jinjie");
  EXPECT_EQ(owned(kHead).getStar(), 6);
  EXPECT_GT(user().coachInfo.tactics[tactic], clubs);
  EXPECT_GT(owned(kHead).getCurSheMen(), shooting);
  EXPECT_EQ(text("cards"), "5/36");
  EXPECT_FALSE(canTap("jinjie"));
  press("back");
  EXPECT_FALSE(has("ready"));
  EXPECT_TRUE(shows("5/36"));
  expectTheSameAfterALogin(kHead);
}

TEST_F(CoachCard, ACoachCanAdvanceWhileTheListOfTrainingsFailsToLoad) {
  openCard("coach.num = 30");
  // The trouble is set before the counter is cleared, so the loop waits for a request that meets
  // the failure. It relies on the open card asking for 1208 again by itself.
  net().trouble("1208", TestNet::Trouble::NoConnection);
  net().forget();
  while (net().count("1208") == 0) step(0.1f);
  step(0.1f);
  press("coach_jinjie");
  EXPECT_EQ(text("cards"), "30/25");
}

TEST_F(CoachCard, AnotherCoachIsChosenOnTheLeftCardAndHisGainsArePreviewed) {
  constexpr int kNovice = 20000203;
  openCard();
  press("coach_jinjie");
  EXPECT_TRUE(shows("边路防守 +15%") && shows("18%"));
  EXPECT_TRUE(text("attributes").find("+4") != std::string::npos) << text("attributes");
  press("coach");
  pick(kNovice);
  press("queding");
  EXPECT_EQ(text("cards"), "1/1");
  press("jinjie");
  EXPECT_EQ(owned(kNovice).getStar(), 2);
  EXPECT_EQ(owned(kHead).getStar(), 5);
}

TEST_F(CoachCard, ACoachIsSentToTrainFromHisCardWhichThenShowsIt) {
  openCard();
  EXPECT_FALSE(has("under way"));
  press("coach_jinxiu3");
  pressIn("slot 2", "action");
  EXPECT_EQ(net().last("1209")["coachId"], std::to_string(kHead));
  press("back");
  EXPECT_TRUE(has("under way"));
  // The coach is now as high as the club in the client's data, so the same button gives a tip and
  // opens no slots.
  user().teamInfo.setLevel(owned(kHead).getLevel());
  press("coach_jinxiu3");
  EXPECT_TRUE(shows(texts::stadium("coachjinxiu_tip")));
  EXPECT_FALSE(has("slot 1"));
}

TEST_F(CoachCard, ACoachWithoutEnoughCardsDoesNotAdvance) {
  openCard();
  press("coach_jinjie");
  EXPECT_TRUE(shows("还差13张"));
  press("jinjie");
  EXPECT_TRUE(shows("教练卡不足"));
  EXPECT_EQ(owned(kHead).getStar(), 5);
  EXPECT_TRUE(canTap("jinjie"));
}

TEST_F(CoachCard, AwakeningReplacesAdvancingAtSevenStarsAndCanBeUndone) {
  // One Lua assignment sets both seven stars and 25 of item 776. The count then runs 25 - 10 = 15,
  // plus 1 from the server = 16, which is short of the 20 for a second awakening, and plus 8 from
  // the reset = 24.
  openCard("coach.star, club.bag[776] = 7, 25");
  EXPECT_FALSE(has("coach_jinjie"));
  press("coach_juexing");
  EXPECT_EQ(text("items"), "25/10");
  press("jx");
  EXPECT_EQ(owned(kHead).getAwakeLevel(), 1);
  EXPECT_EQ(text("items"), "15/20");
  onServer("gain{[776] = 1}");
  press("coach");
  press("back");
  EXPECT_EQ(text("items"), "16/20");
  press("back");
  press("coach_juexing");
  press("jx");
  EXPECT_TRUE(shows("觉醒道具不足"));
  EXPECT_EQ(net().count("2258"), 1);

  press("back");
  press("coach_chuancheng");
  press("jlcz");
  EXPECT_EQ(text("lab_num_1") + text("lab_num_2"), "x400x8");
  pressIn("panel_juexing", "btn_up");
  EXPECT_TRUE(shows("不能再多了"));
  press("chongz");
  EXPECT_EQ(net().last("2302")["reduceStar"], "0");
  EXPECT_EQ(owned(kHead).getAwakeLevel(), 0);
  EXPECT_EQ(onServer("count(776)"), 24);
  expectTheSameAfterALogin(kHead);
}

TEST_F(CoachCard, TheChosenStarsToUndoRemainAfterALookAtOtherCoaches) {
  openCard();
  press("coach_chuancheng");
  press("jlcz");
  const std::string one = text("lab_num_0");
  pressIn("panel_jinjie", "btn_up");
  const std::string two = text("lab_num_0");
  EXPECT_NE(two, one);
  press("coach");
  press("back");
  EXPECT_EQ(text("lab_num_0"), two);
}

TEST_F(CoachCard, CheapCoachesCannotBeResetForVouchers) {
  playAs(Account::Veteran);
  // pcall turns a refusal by the server into false, so the test can check it. The request is the
  // same for both coaches, so the coach alone decides the outcome.
  const char* reset = "pcall(ask, 2302, {coachId = %d, reduceStar = 1, reduceAwaken = 0})";
  EXPECT_FALSE(onServer(formatted(reset, kBeginner)).asBool());
  EXPECT_TRUE(onServer(formatted(reset, kHead)).asBool());
}

TEST_F(CoachCard, AFormationIsChosenStudiedAndExchanged) {
  openCard("coach.masteryFormat, coach.masteryLevel, club.bag[1065] = 0, 0, 6");
  press("coach_study");
  pressIn("panel_zjzx", "btn_select");
  press("foramt_8");
  press("btn_confirm");
  EXPECT_TRUE(shows("已经在另一栏"));
  press("foramt_3");
  press("btn_confirm");
  EXPECT_EQ(text("lab_title_format_1"), "433");

  pressIn("panel_zjzx", "btn_study");
  step(2);
  // The first study used 3 of the 6 items. The 3 left are below the 4 needed next, so the second
  // tap sends no request.
  EXPECT_EQ(node("panel_zjzx")->find("lab_prop1")->shownText(), "3/4");
  pressIn("panel_zjzx", "btn_study");
  EXPECT_TRUE(shows("研究材料不足"));
  EXPECT_EQ(net().count("1935"), 1);

  const int diamonds = user().teamInfo.getDiamond();
  pressIn("panel_sczx", "btn_reset");
  press("ok");
  press("foramt_12");
  press("btn_confirm");
  EXPECT_EQ(net().last("1937")["position"], "2");
  EXPECT_EQ(owned(kHead).getFormatId2(), 12);
  EXPECT_EQ(owned(kHead).getFormatLevel2(), 6);
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds - 50);
  expectTheSameAfterALogin(kHead);
}

TEST_F(CoachCard, ATransferCostsWhatWasShownAndWarnsWhereTheLevelIsCapped) {
  openCard("club.level, coach.position = 41, 0");
  press("coach_chuancheng");
  press("transfer");
  EXPECT_TRUE(shows("请先选择传承的双方"));
  press("target");
  pick(kBeginner);
  press("btn_yulang");
  EXPECT_EQ(owned(kBeginner).getLevel(), 12);
  press("btn_close");

  // Client and server each keep a level of the club, so both are lowered. The target can't rise
  // above 40, which is why the first tap only warns and 2167 goes out after "ok".
  user().teamInfo.setLevel(40);
  onServer("club.level = 40");
  const long long coin = user().teamInfo.getCoin();
  EXPECT_EQ(text("coin cost"), "消耗：40000");
  press("transfer");
  EXPECT_EQ(net().count("2167"), 0);
  press("ok");
  EXPECT_EQ(net().last("2167")["optionNum"], "229376");
  EXPECT_EQ(owned(kHead).getLevel(), 1);
  EXPECT_EQ(owned(kBeginner).getLevel(), 40);
  EXPECT_EQ(user().teamInfo.getCoin(), coin - 40000);
  expectTheSameAfterALogin(kHead);
}

TEST_F(CoachCard, RefundsAndTransferPricesFollowStarsAwakeningsAndLevels) {
  // A coach of the best quality with five stars: the last two have cost 4 * 4 and 3 * 3 cards.
  CoachInstanceVo coach = owned(kHead);
  EXPECT_EQ(refundOfStars(coach, 2), (CoachRefund{400 * (16 + 9), 0}));
  coach.setAwakeLevel(3);
  EXPECT_EQ(refundOfAwakenings(coach, 2), (CoachRefund{400 * (2 + 1), 40}));
  // A level is rounded up to the next step of the prices: 50 stays 50, but 51 falls into 80. 0 and
  // 401 lie outside and give 0.
  for (const auto& [level, bucket] : {std::pair(0, 0), {50, 50}, {51, 80}, {100, 100}, {400, 400}, {401, 0}}) {
    coach.setLevel(level);
    EXPECT_EQ(coachTransfer::bucketOf(coachTransfer::kLevel, coach), bucket) << level;
  }
}

}  // namespace
