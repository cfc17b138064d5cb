/*
 * Covers the training page with its targets, items and assessments, first through the screens and
 * then through the calculations behind them. The screen cases go from arrive() to btn_3 for
 * training or btn_4 for changing assessments and follow the tips and requests from there. The
 * others build a row or a report by hand and check offers, codes, costs and point spreads without
 * opening the academy. Codes join their parts with hyphens and their entries with "#", as in
 * "5-7#6-1". The fixture is shared with the academy's tests, and the alias gives these cases a
 * suite name of their own.
 */
#include "Model/Staff/Teens/Assessment.h"
#include "Model/Staff/Teens/PointSpread.h"
#include "Scenes/Staff/TeensTraining/AssessPanel.h"
#include "tests/Scenes/Staff/Teens/academy_fixture.h"

namespace {

using YouthTraining = AcademyTest;

TEST_F(YouthTraining, TheTargetIsSetAndTheMissionsLeadOutAndBack) {
  arrive();
  press("btn_3");
  EXPECT_TRUE(has("report tip"));
  for (const char* button : {"btn4", "box3", "btn_confirm"}) press(button);
  // The boxes count from one and the types from zero, so box3 is sent as 2.
  EXPECT_EQ(sent("2121", "trainType"), "2");
  EXPECT_EQ(text("btn4"), "防守训练");
  for (const char* mission : {"btn1", "btn2", "btn3"}) {
    press(mission);
    EXPECT_FALSE(has("btn4"));
    leave();
    EXPECT_TRUE(has("btn4")) << mission;
  }

  // The contract runs out on the server while the page is open. A change of target must then leave
  // the former one on the button, and btn5 has to report the expiry.
  onServer("merge(club.academy.players[1], {contract = 0})");
  for (const char* button : {"btn4", "box1", "btn_confirm"}) press(button);
  EXPECT_FALSE(shows("合同已到期"));
  EXPECT_EQ(text("btn4"), "防守训练");
  press("btn5");
  EXPECT_TRUE(showsTip("expirationOfContract"));
}

TEST_F(YouthTraining, MatchesOfTheDaysMissionsBringTrainingValue) {
  playAs(Account::Veteran, "club.academy.players[1].trainValue = 0");
  setTime("2026-03-05 10:00:00");
  const struct {
    const char* match;
    std::vector<int> counts;
    int value;
  } cases[] = {{"", {0, 0, 0}, 20}, {"did('career', 2)", {2, 0, 0}, 60}, {"did('ranking', 4)", {2, 3, 0}, 140}};
  for (const auto& [match, counts, value] : cases) {
    onServer(match);
    const Json::Value day = onServer("ask(2113)");
    EXPECT_EQ((std::vector{day["careerMission"]["num"].asInt(), day["confrontationMission"]["num"].asInt(),
                           day["seasonMission"]["num"].asInt()}),
              counts)
        << match;
    EXPECT_EQ(day["playerInfo"]["trainValue"], value) << match;
  }
  // By the evening the season mission counts one, although no such match was reported here.
  setTime("2026-03-05 20:00:00");
  EXPECT_EQ(onServer("ask(2113).seasonMission.num"), 1);
}

TEST_F(YouthTraining, NoContractIsReportedAsExpiredBeforeItHasBeenLoaded) {
  arrive();
  // Until 2113 has been answered the contract is unknown. Its missing value must not be read as
  // zero years, which would look like an expired contract.
  net().troubleOnce("2113", TestNet::Trouble::Refused);
  press("btn_3");
  press("xltp");
  EXPECT_FALSE(showsTip("expirationOfContract"));
  step(1);
  EXPECT_TRUE(has("lab_name"));
}

TEST_F(YouthTraining, TheTrainingIsLoadedOnceMoreWhenTheSeasonTargetEnds) {
  arrive();
  const auto endsIn = [this](int seconds) {
    net().answer("2113",
                 formatted(R"({"code": 200, "data": {"countDown": %d, "seasonTarget": {"text": "失球"}}})", seconds));
  };
  // The first answer has to be in place before the page opens, and the second before the three
  // seconds are over. Since it ends at once too, the eight seconds also show that a countdown of 0
  // does not load the training again and again.
  endsIn(3);
  press("btn_3");
  endsIn(0);
  step(8);
  EXPECT_EQ(net().count("2113"), 2);
  EXPECT_EQ(text("deadline"), "00:00:00");
}

TEST_F(YouthTraining, NoMoreItemsArePickedThanAreOfUse) {
  arrive("club.bag[981] = 4");  // 260 points are missing; the items give 20 and 100
  press("btn_3");
  press("btn6");
  // Three items of 100 cover the missing 260, so the count stops at 3. It starts at one, which
  // makes the third tap the one that is turned down with a tip.
  for (int i = 0; i < 3; ++i) pressIn("prop 2", "icon");
  EXPECT_EQ(node("prop 2")->find<PictureTextView>("picked")->text(), "3");
  EXPECT_TRUE(showsTip("train_tip5"));
  pressIn("prop 3", "btn_use");
  EXPECT_TRUE(showsTip("train_tip8"));

  Node* icon = node("prop 1")->find("icon");
  // A long press would pick more, but the bag holds four. They give 4 x 20 = 80 and raise the
  // value from 240 to 320; after that none is left to use.
  dragAt(icon->toWorld(icon->size().middle()), {0, 0}, 1);
  pressIn("prop 1", "btn_use");
  EXPECT_EQ(sent("2115", "propNum"), "4");
  EXPECT_TRUE(shows("训练值增加80"));
  pressIn("prop 1", "btn_use");
  EXPECT_TRUE(showsTip("train_tip7"));
  press("btn_close");
  EXPECT_EQ(text("pro_per2"), "320/500");
}

TEST_F(YouthTraining, AnAssessmentNeedsItsItemAndItsAttributes) {
  arrive();
  for (const char* button : {"btn_3", "btn5", "kaohe"}) press(button);
  EXPECT_TRUE(showsTip("assess_tip1"));
  for (const char* button : {"btn_select", "box4", "btn_confirm"}) press(button);
  EXPECT_EQ(node("img_data_qua")->find<TextView>("lab_num2")->text(), "200");  // the passing that this skill demands

  for (const char* button : {"btn_select", "ok", "btn_confirm"}) press(button);
  EXPECT_TRUE(showsTip("assess_tip8"));
  for (const char* button : {"box2", "btn_confirm", "kaohe"}) press(button);
  EXPECT_EQ(text("lab_target1") + text("lab_target2"), "雷霆重炮倒挂金钩");
  // Both targets are chosen, but the attributes fall short, so the assessment ends with a tip.
  // Four points on btn1 below are enough for the same button to send 2119.
  EXPECT_TRUE(showsTip("assess_tip2"));

  for (const char* button : {"img_promote", "btn_reset"}) press(button);
  EXPECT_TRUE(showsTip("pro_tip3"));
  for (const char* button : {"btn1", "btn1", "btn1", "btn1", "btn_confirm", "btn_confirm", "kaohe"}) press(button);
  EXPECT_EQ(sent("2119", "assessmentId"), "8012");
  EXPECT_EQ(text("lab_target1"), "位置考核");
  expectMoneyAsOnServer();
}

TEST_F(YouthTraining, AChangeOfAnAssessmentIsChosenAndPaidForOnce) {
  arrive();
  press("btn_4");
  EXPECT_EQ(text("lab_target1") + text("lab_target2"), "抢点射手全能前锋");
  // box3 is confirmed and then given up with btn_cancel, so the change must go out for the
  // assessment that was selected before.
  for (const char* button : {"btn_select", "box3", "btn_confirm", "btn_cancel", "xiugai"}) press(button);
  EXPECT_EQ(sent("2120", "id") + " " + sent("2120", "assessmentId"), "2 3");  // not the category that was given up
  step(2);
  press("xiugai");
  EXPECT_TRUE(showsTip("reset_tip4"));

  for (const char* button : {"btn_select", "box3", "btn_confirm", "btn_confirm"}) press(button);
  // Confirming the second list without a choice gives a tip and keeps it open; box3 is then picked
  // in that list.
  EXPECT_TRUE(showsTip("reset_tip5"));
  for (const char* button : {"box3", "btn_confirm", "xiugai"}) press(button);
  EXPECT_EQ(sent("2123", "assessmentTemp") + " " + sent("2123", "assessmentType"), "4#7-10#80#传球+10% 2");
  step(2);
  expectMoneyAsOnServer();

  // Takes away all the items 784, so the next change cannot be paid. The target from the last paid
  // change has to stay on display.
  onServer("spend{[784] = count(784)}");
  for (const char* button : {"btn_select", "box3", "btn_confirm", "box2", "btn_confirm", "xiugai"}) press(button);
  EXPECT_EQ(text("lab_target1"), "传球+10%");
  EXPECT_TRUE(showsTip("reset_tip3"));
}

TEST_F(YouthTraining, AChangeOfAnAssessmentIsNotPaidForAgainAfterALostResponse) {
  arrive();
  press("btn_4");
  // The server has made the change although its response is lost. The next press must find that
  // out and give a tip instead of sending 2120 a second time, and choosing must still be possible.
  net().troubleOnce("2120", TestNet::Trouble::Lost);
  press("xiugai");
  step(3);
  press("xiugai");
  EXPECT_TRUE(showsTip("reset_tip2"));
  EXPECT_EQ(net().count("2120"), 1);
  press("btn_select");
  EXPECT_TRUE(has("box3"));
}

TEST_F(YouthTraining, TargetsFavourTheMainAttributeAndItsLine) {
  const struct {
    int mainKind;
    TeensPlayerAttInfoVo::Eight expected;
  } cases[] = {{8, {10, 10, 10, 20, 14, 14, 10, 12}},
               {14, {11, 11, 11, 11, 11, 11, 20, 14}},
               {6, {14, 14, 20, 10, 10, 10, 10, 12}},
               {99, {20, 14, 14, 10, 10, 10, 10, 12}}};
  // The 100 points are shared out completely, 20 of them to the main attribute. For kind 8 this
  // gives 20 at the fourth place, 14 to each of the two others in its line, 12 to the last and 10
  // to the remaining four. Kinds are not positions: 6 is the third place and 14 the seventh. The
  // unknown kind 99 is treated like the first place.
  for (const auto& c : cases) EXPECT_EQ(assess::targets(100, 20, c.mainKind), c.expected) << c.mainKind;
}

TEST_F(YouthTraining, OffersOfAnAssessmentHaveTheCodesThatTheServerExpects) {
  const struct {
    int kind;
    const char* values;
    std::set<std::string> codes;
  } cases[] = {{assess::kClub, "20402-1", {"20101-20101", "20402-1"}},
               {assess::kPosition, "3#8", {"3", "8"}},
               {assess::kSkill, "8011#8021", {"8011", "8021"}},
               {assess::kFirstEquipment, "0-31150#5-32150#20101-33150", {"0-31150", "20101-33150"}},
               {assess::kSecondBonus, "5-10#6-15", {"5-15", "6-15"}}};
  // The club's own id, 20101, decides part of the offers. It joins the clubs on offer as
  // "20101-20101", and of the equipment only the entries marked 0 or 20101 remain. For the second
  // bonus both attributes get 15 percent, the higher of the two values.
  for (const auto& c : cases) {
    TeensPlayerAssessVo row;
    row.setMinType(c.kind);
    row.setAssessmentValue(c.values);
    const assess::Offer offer = assess::offerOf(row, 20101);
    std::set<std::string> codes;
    for (auto [key, option] : offer.options) {
      const assess::Item item = assess::itemOfOption(c.kind, option);
      codes.insert(item.code);
      // A code must lead back to the same item, since the server's rows are read by their codes.
      EXPECT_EQ(assess::itemOfCode(c.kind, item.code).id, item.id) << item.code;
    }
    EXPECT_EQ(codes, c.codes);
  }
}

TEST_F(YouthTraining, ASingleChoiceIsMadeAutomatically) {
  const struct {
    int kind;
    const char* values;
    size_t choices;
    int id, percent;
  } cases[] = {{assess::kClub, "20402-1", 2, 20402, 0},
               {assess::kClub, "20101-1", 1, 20101, 0},
               {assess::kSkill, "8011", 1, 8011, 0},
               {assess::kFirstEquipment, "0-31150", 1, 31150, 0},
               {assess::kFirstBonus, "7-10", 1, 7, 10}};
  for (const auto& c : cases) {
    TeensPlayerAssessVo row;
    row.setMinType(c.kind);
    row.setAssessmentValue(c.values);
    // The own club counts as a choice: "20402-1" therefore offers two, while "20101-1" already
    // names it and offers one.
    EXPECT_EQ(assess::choicesOf(row, 20101), c.choices) << c.values;
    // The number that becomes the id depends on the kind: 31150 comes after the hyphen, but 7
    // comes before it and leaves 10 as the percentage.
    const assess::Item item = assess::itemOfCode(c.kind, c.values);
    EXPECT_EQ(std::tuple(item.id, item.percent, item.code), std::tuple(c.id, c.percent, std::string(c.values)));
  }
}

TEST_F(YouthTraining, ACostInCoinsOnlyIsShownAndChecked) {
  // Has to outlive the board and the panel, which work on widgets inside this layout.
  const Ref<Widget> layout = loadLayout("TeensPlayerReportLayer.json");
  Widget& board = *layout->get("pro_bg");
  AssessPanel panel;
  panel.attach(board);
  TeensPlayerAssessVo row;
  row.setCoin(50000);
  // One coin too few and exactly enough. The row asks for no items, so the coins alone decide.
  for (const long long coins : {49'999, 50'000}) {
    user().teamInfo.setCoin(coins);
    panel.showCosts(row);
    EXPECT_EQ(panel.isCovered(), coins >= 50000);
    EXPECT_TRUE(board.get("panel")->get<TextView>("lab1")->text().ends_with("/5万"));
  }
}

TEST_F(YouthTraining, AHigherLimitForIntimacyRemainsWhenTheItemsAreOpenedAgain) {
  arrive("youth[1].supervisorId = '1'; youth[1].intimacy = 95; club.bag[1119] = 9");
  press("btn_3");
  press("btn6");
  // The answer raises the limit to 200 while the intimacy reaches 100. If closing the pop lost the
  // new limit, the second use could be stopped at 100 and would not be sent.
  answerWith(2115, R"({"intimacy":100,"maxIntimacy":200,"prop":{"type":3,"id":1119,"num":8}})");
  pressIn("prop 3", "btn_use");
  press("btn_close");
  press("btn6");
  pressIn("prop 3", "btn_use");
  EXPECT_EQ(net().count("2115"), 2);
}

TEST_F(YouthTraining, PointsStopAtTheCapAndWhenNoneIsLeft) {
  TeensPlayerReportVo report;
  report.setMaxAttr(10);
  report.setFreedomAttr(9);
  report.curAttVo.values = {50, 50, 50, 50, 50, 50, 50, 41};
  // The first attribute has 3 of at most 10 points, so seven more reach the cap and the eighth is
  // refused. Two of the nine free points are left; they go to places 7 and 2, and the next attempt
  // finds none.
  report.maxAttVo.values[0] = 3;
  PointSpread spread(report);
  for (int i = 0; i < 7; ++i) spread.addTo(0);
  EXPECT_EQ(spread.addTo(0), PointSpread::AtCap);
  spread.addTo(7);
  spread.addTo(2);
  EXPECT_EQ(spread.addTo(2), PointSpread::NoPoints);
  // The code follows the places, not the order of the presses: place 2, which is attribute 6,
  // comes before place 7, which is attribute 15.
  EXPECT_EQ(spread.code(), "5-7#6-1#15-1");
  EXPECT_EQ(spread.rating(), 84);
}

TEST_F(YouthTraining, LargeSumsAreShortened) {
  // The first pair sets the type for the whole list; its LL is needed because 9'100'000'000
  // exceeds 32 bits. Sums are cut and not rounded: 99'999'999 stays below 10000万.
  for (const auto& [coins, shown] :
       {std::pair{9999LL, "9999"}, {10'000, "1万"}, {99'999'999, "9999万"}, {9'100'000'000, "91亿"}})
    EXPECT_EQ(AssessPanel::getShowCoinNum(coins), shown);
}

}  // namespace
