// The assistant's services, from the order to the claim.
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Home/Assistant/TeamChores.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Home/Help/help_test.h"

namespace {

// Drives the assistant's panels as a player would and compares the sent requests, the shown texts
// and the state of the test server. In these tests request 2057 places an order, and 2059 claims a
// finished one.
class Assistant : public HelpTest {
 protected:
  int price() { return std::stoi(part("cost", "num")->shownText()); }
  int diamonds() { return user().teamInfo.getDiamond(); }
  // Joins the named values of the last request with spaces, so that a whole order can be compared
  // with a single string.
  std::string sent(const char* command, std::initializer_list<const char*> names) {
    std::string values;
    for (const char* name : names) values += (values.empty() ? "" : " ") + ::text(net().last(command), name);
    return values;
  }
  // Five erasures clear an old count of up to five digits. Without them the typed digits would be
  // added to the number that is already there.
  void typeInto(Widget* counter, const char* typed) {
    tap(counter->find("count"));
    for (int sign = 0; sign < 5; ++sign) keyboard::erase();
    keyboard::type(typed);
    keyboard::confirm();
    step();
  }
  void pickFirst(const char* block) {
    pressIn(block, "con1");
    pressIn("picks", "tick");
    press("queding");
  }
  // Needs a 2057 request with a playerId to have been sent before, because the player is looked up
  // by the id in that order.
  const PlayerInstanceVo& orderedPlayer() { return *user().playerDic.at(number(net().last("2057"), "playerId")); }
};

TEST_F(Assistant, ACareerSweepIsOrderedAtItsPriceAndItsAwardsAreClaimed) {
  openAssistant("club.tili = 30");
  EXPECT_FALSE(node<Widget>("btn_saodang")->isTouchable());
  pressIn("title1", "con1");
  EXPECT_FALSE(has("choices")) << "its chore is not ticked";
  press("box1");
  pressIn("title1", "con1");
  press("choice 2");
  EXPECT_EQ(wordsOf("title1", "con2", "lab_des"), "请选择");
  EXPECT_FALSE(node<Widget>("btn_saodang")->isTouchable());
  pressIn("title1", "con2");
  press("第3关");
  const std::string match = sent("2060", {"matchId"});

  // 500 is far more than 30 stamina pays for, so the counter has to cut the typed number itself.
  // Pressing "add" at that limit gives a message instead of a higher count.
  typeInto(part("title1", "con4"), "500");
  const int affordable = std::stoi(wordsOf("title1", "con4", "lab"));
  EXPECT_LE(affordable, 6);
  press(part("title1", "con4")->get("add"));
  EXPECT_TRUE(shows("体力不足"));
  // This buys stamina once, which makes the 12 sweeps possible and appears as the buyNum of 1 in
  // the order below.
  pressIn("btn_saodang", "add");
  typeInto(part("title1", "con4"), "12");
  press(part("btn_saodang", "con3")->get("box"));
  const int before = diamonds(), asked = price();
  EXPECT_GT(asked, 10 + 50) << "a reset is needed";
  // The answer is held back so that the second touch arrives while the first order is still open.
  // The button must ignore it, or the sweep would be ordered and paid for twice.
  net().hold();
  tap("btn_saodang");
  node<Widget>("btn_saodang")->sendTouch(TouchEvent::Ended);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("2057"), 1);
  EXPECT_EQ(sent("2057", {"type", "categoryId", "matchId", "sweepNum", "buyNum", "minType"}),
            "1 505 " + match + " 12 1 2");
  EXPECT_EQ(diamonds(), before - asked);
  EXPECT_EQ(user().teamInfo.getTili(), onServer("club.tili").asInt());
  EXPECT_EQ(text("countdown"), "00:03:40");
  EXPECT_EQ(PlayerUtil::getInstance()->getHelpCareer(), 1);
  EXPECT_TRUE(TipUtil::getInstance()->hasKey("helptime1"));

  // The countdown of 00:03:40 is 3 * 60 + 40 = 220 seconds, so a limit of 230 leaves ten seconds
  // for the job to be noticed as finished.
  ASSERT_TRUE(waitFor("btn_lingqu", 230));
  EXPECT_TRUE(shows("已完成全部扫荡"));
  EXPECT_EQ(TipUtil::getInstance()->getAssistantAwardStatus(), 1);
  const long long coin = user().teamInfo.getCoin();
  press("btn_lingqu");
  // The coins arrive with the claim, not with the end of the job: 12 sweeps at 8600 coins make
  // 103200.
  EXPECT_EQ(user().teamInfo.getCoin(), coin + 12 * 8600);
  EXPECT_EQ(TipUtil::getInstance()->getAssistantAwardStatus(), 0);
  EXPECT_FALSE(TipUtil::getInstance()->hasKey("helptime1"));
  EXPECT_EQ(PlayerUtil::getInstance()->getHelpCareer(), 0);
  EXPECT_EQ(wordsOf("title1", "con2", "lab_des"), "第3关") << "the last order is offered again";
}

// Asks the test server directly, without any screen. The same order is refused first and accepted
// once the match has three stars, so the stars alone make the difference. Lua counts from 1, so
// matchList[1] is the first match of the category.
TEST_F(Assistant, OnlyMatchesThatWereWonWithThreeStarsAreSwept) {
  playAs(Account::Newcomer, "club.diamond, club.tili = 500, 100");
  EXPECT_EQ(onServer("ask(2056).maxCategoryId"), 501);
  EXPECT_EQ(onServer("ask(2056).maxEliteCategoryId"), 0);
  Json::Value order;
  order["type"] = order["sweepNum"] = 1;
  order["buyNum"] = 0;
  order["matchId"] = onServer("ask(1072, {categoryId = 501}).matchList[1].matchId");
  EXPECT_NE(net().answers().ask("2057", order)["code"], 200);
  onServer("club.career.stars[ask(1072, {categoryId = 501}).matchList[1].matchId] = 3");
  EXPECT_EQ(net().answers().ask("2057", order)["code"], 200);
}

TEST_F(Assistant, TheQuickSweepNeedsAVipLevel) {
  openAssistant("club.vip = 0");
  press("box3");
  EXPECT_TRUE(shows("VIP等级不足"));
  EXPECT_FALSE(node<CheckBox>("box3")->isSelected());
}

// The requests that fail once: the counts of a level, the end of a job, and the data of a service's panel.
TEST_F(Assistant, DataThatCouldNotBeLoadedIsRequestedAgainAndNothingIsPaidForBefore) {
  openAssistant();
  press("box1");
  pressIn("title1", "con1");
  press("choice 2");
  pressIn("title1", "con2");
  // After the refused request the level stays unchosen and the order button disabled. Choosing the
  // same level again has to send a second request instead of relying on the failed one.
  net().troubleOnce("2060", TestNet::Trouble::Refused);
  press("第3关");
  EXPECT_EQ(wordsOf("title1", "con2", "lab_des"), "请选择");
  EXPECT_FALSE(node<Widget>("btn_saodang")->isTouchable());
  pressIn("title1", "con2");
  press("第3关");
  EXPECT_EQ(net().count("2060"), 2);
  EXPECT_TRUE(node<Widget>("btn_saodang")->isTouchable());

  press("btn_saodang");
  ASSERT_TRUE(has("countdown"));
  // This request fails when the job ends. The claim button must still turn up within the 300
  // seconds, otherwise the player could not collect what was paid for.
  net().troubleOnce("2056", TestNet::Trouble::Refused);
  ASSERT_TRUE(waitFor("btn_lingqu", 300));
  press("btn_lingqu");

  net().troubleOnce("1603", TestNet::Trouble::Refused);
  press("赛事陪练");
  // Without its data the panel offers neither the button of the sweeps nor that of the trainer.
  // Pressing the same tab again loads it.
  EXPECT_FALSE(has("btn_saodang") || has("start"));
  press("赛事陪练");
  EXPECT_TRUE(has("start"));
}

TEST_F(Assistant, ARefusedOrderChangesNothing) {
  openAssistant();
  press("box3");
  press("btn_info");
  EXPECT_TRUE(shows("自动挑选"));
  tapAt({20, 400});
  press(part("title3", "con2")->get("box"));
  const int before = diamonds();
  // An answer without data has to be treated like a refusal: no diamonds are taken and no job is
  // marked as running. The count of 2 below shows that the button works again after the first
  // failure.
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::EmptyData}) {
    net().trouble("2057", trouble);
    press("btn_saodang");
    EXPECT_EQ(diamonds(), before);
    EXPECT_EQ(PlayerUtil::getInstance()->getHelpCareer(), 0);
  }
  EXPECT_EQ(net().count("2057"), 2);
  EXPECT_EQ(sent("2057", {"type", "minType"}), "3 11");
  // A quick sweep names no single match, so the field has to be absent from the request.
  EXPECT_FALSE(net().last("2057").isMember("matchId"));
}

TEST_F(Assistant, TheTrainerPlaysTheChosenCompetitions) {
  openAssistant();
  press("赛事陪练");
  EXPECT_FALSE(node<Widget>("start")->isTouchable());
  press("preview");
  EXPECT_FALSE(canTap("box1"));
  press("ok");
  // The order of the presses matters. The first "eventsUp" goes from 0 to 8 events, which the boss
  // needs, and the second makes it 9. Two presses of "matchesUp" lead to 3 cup matches.
  for (const char* control : {"box1", "eventsUp", "eventsUp", "bossUp", "box3", "cupUp", "matchesUp", "matchesUp"})
    press(control);
  EXPECT_EQ(text("cup"), "淘汰赛");
  // Both chosen competitions cost 37 diamonds, 74 together, which is also the amount taken from
  // the account below.
  EXPECT_EQ(price(), (20 + 15 + 2) + (15 + 20 + 2));
  const int before = diamonds();
  const long long coin = user().teamInfo.getCoin();
  press("start");
  EXPECT_EQ(sent("1604", {"richFamily", "eventCount", "matchBoss", "inspire", "europe", "europeType", "matchCount",
                          "teamClimbingTower", "peak"}),
            "1 9 1 0 1 2 3 0 0");
  EXPECT_EQ(diamonds(), before - 74);
  EXPECT_TRUE(TipUtil::getInstance()->hasKey("helptime2"));
  ASSERT_TRUE(waitFor("awards", 25));
  press("ok");
  EXPECT_EQ(user().teamInfo.getCoin(), coin + 50000);
  EXPECT_FALSE(TipUtil::getInstance()->hasKey("helptime2"));
  EXPECT_EQ(TipUtil::getInstance()->getCoachAwardStatus(), 0);
  EXPECT_EQ(price(), 0) << "each competition is played once a day";
  // Clearing the server's record of the day makes the competitions playable again. The panel
  // learns of it by being left and opened once more, and then fills in the last job, at the same
  // 74 diamonds.
  onServer("club.trained = {}");
  press("球队助理");
  press("赛事陪练");
  EXPECT_EQ(price(), 74) << "the last job is offered again";
}

TEST_F(Assistant, APlayerIsTrainedWithTheOrderedOption) {
  // Gives the cards 40 points of potential and 3 earlier trainings. An order of 25 therefore ends
  // with 3 + 25 = 28 trainings and 40 - 25 = 15 points.
  openAssistant("for _, card in pairs(club.cards) do card.tq, card.ts = 40, 3 end");
  press("球队助理");
  press("box1");
  pickFirst("title1");
  EXPECT_EQ(net().count("2055"), 1) << "the pop is found as it was left";
  EXPECT_EQ(wordsOf("title1", "con3", "lab_des"), "潜力");
  press(part("title1", "con6")->get("box"));
  EXPECT_TRUE(part("title1", "con6")->get<CheckBox>("box")->isSelected()) << "one option stays on";
  typeInto(part("title1", "con4"), "25");
  EXPECT_EQ(price(), 20);
  press("btn_saodang");
  EXPECT_EQ(sent("2057", {"type", "specify", "buyNum", "minType"}), "4 9 25 1");
  EXPECT_EQ(PlayerUtil::getInstance()->getHelpTexun(), 1);
  ASSERT_TRUE(waitFor("特训后"));
  EXPECT_EQ(wordsOf("title1", "con2", "lab1_7") + wordsOf("title1", "con3", "lab1_7"), "(3)(28)");
  EXPECT_EQ(wordsOf("title1", "con3", "qianli"), "15");
  // Taken after the job has ended but before the claim, because the player's record has to change
  // with the claim.
  const int power = orderedPlayer().getZhanLi();
  press("btn_saodang");
  EXPECT_EQ(orderedPlayer().getAddShemen(), 28);
  EXPECT_EQ(orderedPlayer().getQianli(), 15);
  EXPECT_GT(orderedPlayer().getZhanLi(), power);
  EXPECT_EQ(PlayerUtil::getInstance()->getHelpTexun(), 0);
  EXPECT_TRUE(part("title1", "lab_tip")->isVisible());
}

TEST_F(Assistant, ARelationGetsTheOrderedNewBonuses) {
  openAssistant();
  press("球队助理");
  press("box2");
  pickFirst("title2");
  // Choosing a player in the second block leaves the list scrolled to its end, so a test that goes
  // back to the first block has to scroll up before it can press there.
  EXPECT_EQ(node<ScrollView>("scrollview")->percent(), 100);
  EXPECT_EQ(wordsOf("title2", "con4", "lab_des"), "射门");
  EXPECT_FALSE(part("title2", "con5")->isVisible()) << "a pair has one bonus";
  pressIn("title2", "con4");
  press("choice 2");
  typeInto(part("title2", "con9"), "10");
  press("btn_saodang");
  EXPECT_EQ(sent("2057", {"type", "specify", "buyNum", "minType", "mainProperty", "secondProperty"}), "5 1 10 4 1 3");
  ASSERT_TRUE(waitFor("洗练后"));
  EXPECT_TRUE(shows("+3.5%"));
  EXPECT_EQ(PlayerUtil::getInstance()->getHelpRelation(), 1);
  const int power = orderedPlayer().getZhanLi();
  press("btn_saodang");
  EXPECT_NE(orderedPlayer().getZhanLi(), power);
  const SelfPlayerRelationVo& stage = *user().playerRelationDic.at(pairKey(orderedPlayer().getPlayerId(), 1));
  // Values are stored in tenths of a percent: 35 is the bonus shown as "+3.5%" above.
  EXPECT_EQ(std::tuple(stage.getAddType1(), stage.getAddValue1(), stage.getAdd1()), std::tuple(7, 35, 12));
  EXPECT_EQ(PlayerUtil::getInstance()->getHelpRelation(), 0);
}

// Calls the claim's helper without a screen. Both bonuses have type 5, so storing them by type
// would lose one of them; they have to fill the first and second place in their order.
TEST_F(Assistant, TwoNewBonusesForTheSameAttributeBothCount) {
  HelpTrainTeamVo result;
  result.bonuses = {{5, 90}, {5, 40}};
  SelfPlayerRelationVo stage;
  teamChores::takeBonuses(stage, result);
  EXPECT_EQ(std::tuple(stage.getAddType1(), stage.getAddValue1(), stage.getAddType2(), stage.getAddValue2()),
            std::tuple(5, 90, 5, 40));
}

TEST_F(Assistant, ATrainingOrderKeepsItsOptionAfterAVisitToTheRelations) {
  // Without potential points the option pressed below is answered with a message, and the order
  // keeps the option it had.
  openAssistant("for _, card in pairs(club.cards) do card.tq, card.ts = 0, 0 end");
  press("球队助理");
  press("box1");
  pickFirst("title1");
  press(part("title1", "con6")->get("box"));
  EXPECT_TRUE(shows("没有潜力点"));
  press("box2");
  pickFirst("title2");
  node<ScrollView>("scrollview")->scrollToTop();
  press("box1");
  press("btn_saodang");
  EXPECT_EQ(sent("2057", {"type", "specify", "buyNum", "minType"}), "4 7 9000 6");
  ASSERT_TRUE(waitFor("特训后"));
  EXPECT_EQ(wordsOf("title1", "con3", "lab1_7"), "(5)");
  // 9000 items were ordered but only 5 trainings took place. The price drops to 5, and the server
  // keeps 9000 - 5 = 8995 items.
  EXPECT_EQ(price(), 5) << "the items that were not used are still there";
  EXPECT_EQ(onServer("count(706)"), 8995);
}

TEST_F(Assistant, TheTrainingOfAPlayerWhoHasLeftTheClubCanStillBeClaimed) {
  // The job has ended already (ends = 0) and names player 77. The panel has to show its price and
  // claim it from the order's own values, without a record of the player.
  openAssistant("club.assistant.jobs[3] = {ends = 0, values = {}, asked = {type = 4, playerId = 77, buyNum = 8}}");
  EXPECT_EQ(price(), 8);
  press("btn_saodang");
  EXPECT_EQ(sent("2059", {"type"}), "4");
  EXPECT_TRUE(shows("球员特训"));
}

}  // namespace
