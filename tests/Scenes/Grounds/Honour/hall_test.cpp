/*
 * Checks the honour hall of a veteran: paging through past seasons, wording a result, choosing the
 * player on display and reading the palace's bonuses. The fixture walks from the grounds into the
 * hall, so a test starts with the hall open. Where a test needs other data, it replaces the answer
 * to a numbered request before the press that sends it, then reads labels, user data or the last
 * request. The wording table calls seasonResult::reached() directly.
 */
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Grounds/Honour/CommonHonourLayer.h"
#include "Scenes/Grounds/Honour/HonourHistorySeasonLayer.h"
#include "Scenes/Grounds/Honour/LegendPalaceLayer.h"
#include "Scenes/Grounds/Honour/SeasonResult.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

namespace {

struct HonourHall : TrainingTest {
  void SetUp() override {
    start(Account::Veteran);
    press("StadiumSceneModify");
    node<ScrollView>("grounds")->scrollTo(0);
    press("honour");
  }
  float pace() const override { return 1; }
};

TEST_F(HonourHall, SeasonsCanBePagedAndAFailedTurnShowsTheSameSeason) {
  press("historySeason");
  EXPECT_EQ(text("season"), "第12赛季");
  EXPECT_TRUE(shows("赛季进球：15"));
  press("later");
  EXPECT_TRUE(shows("已经是最近的赛季"));
  press("earlier");
  EXPECT_EQ(net().last("1686")["fall"].asString(), "11");
  EXPECT_TRUE(shows("赛季进球：14"));
  EXPECT_FALSE(shows("赛季进球：15"));

  // The refused request was for season 10, so the title has to stay at 11. The next press must
  // reach 10 and not 9, which shows that the failure did not count as a turn.
  net().answer("1686", R"({"code":500,"msg":"稍后再试"})");
  press("earlier");
  EXPECT_EQ(text("season"), "第11赛季");
  net().answer("1686", R"({"code":200,"data":{"matchStatus":1,"playerList":[
    {"playerId":10030210,"playerType":1,"num":4,"type":1},{"playerId":0,"playerType":2},
    {"playerId":10030209,"playerType":1,"num":9,"type":1}]}})");
  press("earlier");
  EXPECT_EQ(text("season"), "第10赛季");
  // Two entries have type 1, with 4 and 9; the label gives 9, not 4 or their sum. No entry names
  // another type, so 助攻王 stays away, and without a matchList the season reads 未参赛.
  EXPECT_EQ(text("label_shoot_num"), "赛季进球：9");
  EXPECT_EQ(node("label_shoot_num")->position().x, 320);
  EXPECT_FALSE(shows("助攻王"));
  EXPECT_TRUE(shows("未参赛"));

  answerWith("1686", R"({"matchStatus":1,"matchList":[{"type":3,"matchLevel":2,"matchGroup":3},{"type":5}]})");
  press("earlier");
  EXPECT_TRUE(shows("小组赛C组第2轮")) << "the other cup, which was not entered, has the same panel";
}

TEST_F(HonourHall, TheHallShowsTheClubsWorthThatTheRankingUses) {
  EXPECT_TRUE(shows(onServer("require('Honour').worth(club)").asString()));
}

TEST_F(HonourHall, AResultNamesItsCompetitionStageAndRank) {
  // Rank 2 is the same for each row: type 1 words it as a place, the group stages as a round, and
  // the semi-final of type 5 as 第1轮. Group letters run backwards in type 2, where 1 is h and 56 is
  // a, but forwards in type 3, where 3 is C. Combinations without a wording give an empty text.
  const struct {
    int type, meaning, level, group;
    const char* text;
  } cases[] = {{1, 1, 1, 4, "超级联赛 第2名"},
               {1, 0, 3, 4, "乙级联赛4组 第2名"},
               {2, 0, 1, 1, "资格赛h1组"},
               {2, 0, 3, 56, "预赛a7组第2轮"},
               {2, 0, 6, 1, "复赛H组第2轮"},
               {2, 0, 6, 57, ""},
               {2, 0, 9, 0, "决赛圈第2轮"},
               {2, 1, 12, 0, "参与奖"},
               {3, 0, 2, 3, "小组赛C组第2轮"},
               {3, 0, 10, 0, "1/4决赛第2轮"},
               {3, 0, 15, 0, "资格赛第2轮"},
               {3, 1, 4, 0, "八强"},
               {3, 1, 9, 0, "小组赛"},
               {5, 0, 8, 0, "半决赛第1轮"},
               {5, 1, 8, 0, "参与奖"},
               {5, 2, 1, 0, ""},
               {5, 1, -3, 0, ""}};
  for (const auto& one : cases) {
    HonourMatchVo match;
    match.setType(one.type);
    match.setLogStatus(one.meaning);
    match.setMatchLevel(one.level);
    match.setMatchGroup(one.group);
    match.setMatchRank(2);
    EXPECT_EQ(seasonResult::reached(match), one.text) << one.type << " " << one.level;
  }
}

TEST_F(HonourHall, AnotherPlayerOfTheLineupCanBeShownInTheHall) {
  press("setting");
  press("queding");
  EXPECT_TRUE(shows("请选择一名球员"));
  const PickList::Ids listed = as<PickList>(LayerController::getInstance()->getCurSubLayer())->listed();
  for (const long long id : listed) EXPECT_GT(card(id).getPosition(), 0);
  // Row names count from 1, so "player 2" is listed[1].
  tap(node<Widget>("player 2")->get("tick"));
  tapTwice("queding", "1685");
  step(0.5f);
  EXPECT_EQ(as<CommonHonourLayer>(LayerController::getInstance()->getCurSubLayer())->getPlayerInstanceId(), listed[1]);

  choose("setting", {listed[1]});
  EXPECT_TRUE(shows("已经是这名球员"));
  // The count covers the double tap and the repeated choice: together they may send only one
  // change.
  EXPECT_EQ(net().count("1685"), 1);
}

TEST_F(HonourHall, ThePalaceShowsTheBonusesThatTheLoginHasGranted) {
  press("palace");
  // The order has to match the labels add1 to add4, because the loop pairs them by index.
  const int granted[] = {user().getBadgeAddFW(), user().getBadgeAddMF(), user().getBadgeAddDF(),
                         user().getBadgeAddGK()};
  for (int line = 0; line < 4; ++line)
    EXPECT_TRUE(text(formatted("add%d", line + 1)).ends_with(formatted("+%d\n", granted[line]))) << line;
}

TEST_F(HonourHall, ThePalaceShowsOwnedBadgesFirstAndAppliesBonusesFromTheResponse) {
  const int before = user().getBadgeAddFW();
  press("palace");
  EXPECT_EQ(user().getBadgeAddFW(), before);
  back();
  step(0.5f);

  // Badge 1 is in the list with num 0, so being listed does not make it owned. The bonus has to
  // change with this answer, while the first visit to the palace left it alone.
  net().answer("1486", R"({"code":200,"data":{"status":1,"list":[
    {"bageId":5,"num":3},{"bageId":3,"num":1},{"bageId":1,"num":0}]}})");
  press("palace");
  EXPECT_EQ(text("lab_name"), "罗西奥");
  EXPECT_FALSE(has("btn_left"));
  press("btn_right");
  EXPECT_EQ(text("lab_name"), "彭重山");
  tap(node<Widget>("legend 2")->get("bg"));
  EXPECT_EQ(text("lab_name"), "沈岳川");
  EXPECT_EQ(text("add2"), "无");
  EXPECT_TRUE(text("add1").ends_with("+33\n"));
  EXPECT_EQ(user().getBadgeAddFW(), 33);
  EXPECT_EQ(user().getBadgeAddDF(), 13);
}

}  // namespace
