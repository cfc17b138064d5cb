/*
 * Founds, joins and leads a team in the cup of teams, and checks the buttons of the hub, the names
 * of the stages and the reading of responses. The walks enter from the home screen or the hub and
 * change the server between presses, so a screen has to be opened again before it shows the new
 * state. The rules at the end need no walk: they use canned answers with the model or a single
 * layer. Diamonds and requests are followed along the way.
 */
#include "Model/Countries/Team/TeamModel.h"
#include "Scenes/Countries/Team/TeamLayer.h"
#include "Scenes/Countries/Team/TeamLineupLayer.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"

namespace {

struct TeamWalk : LadderWalk {
  void enter(const std::string& prepare) { enterHub("GreenShadeLayer", prepare); }
};

TEST_F(TeamWalk, ATeamIsFoundedLedAndPlaysItsMatchDay) {
  setTime("2026-03-04 21:30:00");
  goHome("club.teamSeason.first = 4 club.diamond = 1000");
  press("store");
  // The icon may lie outside the visible part of the list, so the list is dragged until it can be
  // tapped, nine times at most.
  for (int i = 0; i < 9 && !canTap("storeicon 1016"); ++i) drag("icons", {-300, 0});
  for (const char* button : {"storeicon 1016", "球队队旗", "跨服赛事"}) press(button);
  press("team");
  press("chuangjian");
  press("ok");
  EXPECT_EQ(sent("1437", "icon"), "0");
  EXPECT_TRUE(has("team name")) << "the server refuses it, and the pop stays";
  type("team name", "风之队");
  press("icon 5");
  press("ok");
  EXPECT_EQ(sent("1437", "name"), "风之队");
  EXPECT_TRUE(shows(texts::team("member") + "6/8"));

  press("cup");
  EXPECT_TRUE(shows(texts::team("fall1")));
  EXPECT_EQ(TipUtil::getInstance()->getTeamMatchStatus(), 0);
  press("modify icon");
  drag("icons", {-300, 0});
  step(1);
  press("icon 14");
  press("ok");
  EXPECT_EQ(sent("1439", "icon"), "14");
  // Founding the team and changing its icon have cost 50 of the 1000 diamonds together; the
  // inspiration below takes another 20.
  EXPECT_EQ(user().teamInfo.getDiamond(), 950);
  press("modify notice");
  type("notice area", "今晚十点");
  press("modify");
  EXPECT_EQ(text("notice"), "今晚十点");
  press("members");
  pressIn("row 2", "board");
  EXPECT_EQ(sent("1442", "friendUid"), "1-100304");
  press("back");
  // Two steps back, from the board and from the member list. The notice is read once more to see
  // that the changed text outlasts the visit to other screens.
  press("back");
  EXPECT_EQ(text("notice"), "今晚十点");
  press("zrgl");
  press("bczr");
  EXPECT_TRUE(shows(texts::lineup("saveOk")));
  press("back");
  press("chat");
  EXPECT_EQ(net().count("1740"), 1);
  press("back");

  onServer("club.teamLeague.fall = 1");
  // The sample server itself offers no inspiration.
  onServer(R"(extend(1456, function(data, _, club)
    data.inspireDiamond = 20
    merge(data.teamList[1], {myInspire = 1, myInspireAdd = 5, homeInspire = club.isInspired and 5 or 0})
  end))");
  // Works together with the extension above: a paid 1457 sets isInspired, and the next 1456 then
  // reports homeInspire 5 instead of 0, which appears as +5%.
  onServer("when(1457, {type = 1}, function(_, club) spend{[DIAMOND] = 20} club.isInspired = true end)");
  press("members");
  press("back");
  press("cup");
  press("order");
  // Moves the member from row 2 to the empty row 5. A filled row is sent as its uid, an empty one
  // as its number, and afterwards row 2 shows the text for an empty place.
  pressIn("row 2", "place");
  pressIn("row 5", "place");
  EXPECT_EQ(sent("1455", "teamUid1"), "1-100304");
  EXPECT_EQ(sent("1455", "teamUid2"), "5");
  EXPECT_TRUE(text("row 2").find(texts::team("matchposnull")) != std::string::npos);
  press("back");

  press("groups");
  press("sc");
  press("replay");
  press("inspire home");
  press("ok");
  EXPECT_EQ(sent("1457", "type"), "1");
  EXPECT_TRUE(shows("+5%"));
  EXPECT_EQ(user().teamInfo.getDiamond(), 930);
  expectSameAfterNewLogin(*this);
}

// The bag is filled so that the club satisfies row 2 but not row 3. After joining, the buttons for
// icon, notice and order that a leader has must be missing or closed.
TEST_F(TeamWalk, AClubThatMeetsTheConditionJoinsATeamButCannotLeadIt) {
  enter("club.bag[717] = 25");
  press("team");
  pressIn("row 3", "join");
  EXPECT_EQ(net().count("1438"), 0) << "a warning comes first, since no club can leave its team";
  press("ok");
  EXPECT_TRUE(has("teams")) << "the club does not meet the condition of this team";
  pressIn("row 2", "board");
  // Taps outside the board to close it, since the join button is pressed in the row beneath.
  tapAt({320, 20});
  step(0.3f);
  pressIn("row 2", "join");
  press("ok");
  EXPECT_EQ(sent("1438", "id"), "340002");
  EXPECT_FALSE(has("teams") || canTap("modify icon") || canTap("modify notice"));
  press("cup");
  press("order");
  EXPECT_FALSE(has("place"));
  expectSameAfterNewLogin(*this);
}

TEST_F(TeamWalk, TheHubOpensWhatTheClubAndTheServerAllow) {
  // The entrance fuzion opens at level 40, as 39 and 40 show. The team needs more than that: at 40
  // it is closed and at 65 it is open, provided that openCorpsStatus is 2. That status comes from
  // the field named closed, so 2 means open here.
  const struct {
    int level, closed, waits;
    bool fuzion, team;
  } cases[] = {{39, 2, 2, false, false}, {40, 2, 1, true, false}, {65, 2, 2, true, true}, {65, 1, 2, true, false}};
  goHome("");
  for (const auto& club : cases) {
    // The level is set in the client because the login happens once, before the loop; the statuses
    // come with the answer to 1461 as the hub opens.
    user().teamInfo.setLevel(club.level);
    answerWith(1461, formatted(R"({"kuafuMatchStatus":0,"openCorpsStatus":%d,"corpsMatchStatus":%d})", club.closed,
                               club.waits));
    openScreen("GreenShadeLayer");
    step(0.5f);
    EXPECT_EQ(canTap("fuzion"), club.fuzion) << club.level;
    EXPECT_EQ(canTap("team"), club.team) << club.level << " " << club.closed;
    EXPECT_TRUE(canTap("championship") && shows(texts::team("kufustatus0")));
    press("back");
  }
}

using TeamRules = ModelTest;

// Levels 4 and 6 belong to the group and carry their number as the round. Level 9 uses the key
// matchlevel3, so keys do not simply count on from level 8. Levels 0 and 10 have no text.
TEST_F(TeamRules, EachStageOfATeamsCupHasItsName) {
  const std::string group = texts::team("matchlevel0");
  const std::pair<int, std::string> levels[] = {{0, ""},
                                                {4, group + texts::team("matchlun", 4)},
                                                {6, group + texts::team("matchlun", 6)},
                                                {8, texts::team("matchlevel1")},
                                                {9, texts::team("matchlevel3")},
                                                {10, ""}};
  for (const auto& [level, text] : levels) EXPECT_EQ(TeamLayer::stageText(level), text) << level;
}

// Id 7 occurs twice and the later club, Wolves, replaces Bears, so the list of three leaves two
// teams. The count of 3 is a field of its own and is not derived from the list.
TEST_F(TeamRules, ATeamsResponsesAreReadAndAMissingLineupIsAnError) {
  answerWith(1436, R"({"corpsStatus":1,"corpsName":"Lions","corpsSid":12,"coprsChannel":101,"count":3,"corpsList":[
      {"id":7,"teamName":"Bears","sid":4,"channel":3},{"id":5,"teamName":"","sid":4},{"id":7,"teamName":"Wolves","sid":0}]})");
  const auto info = carryOut(&TeamModel::info);
  EXPECT_EQ(info->team.getCorpsName(), "Lions_A12");
  EXPECT_EQ(info->team.getCount(), 3);
  EXPECT_EQ(info->teamDic.count(), 2);
  EXPECT_EQ(info->teamDic.at(7)->getTeamName(), "Wolves");
  EXPECT_EQ(info->teamDic.at(5)->getTeamName(), "");
  answerWith(1443, R"({"zhanli":70})");
  EXPECT_EQ(ask(&TeamModel::lineup)->getMsg(), "list error");
  user().teamInfo.setDiamond(80);
  answerWith(1439, "{}");
  carryOut(&TeamModel::modifyIocn, 3);
  EXPECT_EQ(user().teamInfo.getDiamond(), 80) << "a response without the balance leaves it";
}

// The answer has leagueStatus 1 and an empty list of players, yet pressing bczr must still send
// its one request to save.
TEST_F(TeamRules, AGreyButtonStillSavesTheLineup) {
  answerWith(1443, R"({"leagueStatus":1,"formatId":1,"front":12000,"mid":800,"back":9999,"playerList":[]})");
  const auto lineup = make<TeamLineupLayer>();
  show(lineup);
  step(0.5f);
  EXPECT_NE(text("ratings").find("9999"), std::string::npos);
  EXPECT_TRUE(shows(texts::lineup("clubadd")));
  press("bczr");
  EXPECT_EQ(net().count("1444"), 1);
}

}  // namespace
