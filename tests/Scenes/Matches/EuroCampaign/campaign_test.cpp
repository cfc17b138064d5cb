/*
 * Tests the campaign on three levels: through the screen, by Lua sent straight to the test server,
 * and by calling the picture rules directly. Command 1255 loads the state, 1256 picks the
 * difficulty, 1257 the country, 1258 plays a match, 1259 buys another campaign and 1260 sweeps. A
 * campaign has three group matches and up to four knockout ties, and the server keeps it as
 * club.euroCampaign.run until it ends. The screen tests play the matches one by one, with the luck
 * set before each.
 */
#include <set>

#include "Base/Texts.h"
#include "Scenes/Matches/EuroCampaign/EuroCupDifficultPanel.h"
#include "Scenes/Matches/EuroCampaign/EuroCupHistoryLayer.h"
#include "Scenes/Matches/EuroCampaign/EuroCupLayer.h"
#include "Scenes/Matches/EuroCampaign/EuroCupMatches.h"
#include "tests/Scenes/Matches/MatchHub/mode_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"

namespace {

#define EURO_NEXT R"("matchStatus":1,"param":3,"atkName":"H","atkIcon":30001,"defName":"V","defIcon":30002,)"
#define EURO_PRIZE R"("awardList":[{"id":706,"num":3,"type":3}],"teaminfo":$totals,)"

// The call plays match 2 and the answer already names match 3 as the next, with matchStatus 1
// because the campaign goes on.
const Launches kEuroCampaign{{.name = "euro campaign",
                              .start = STARTS(startEuroCupMatch(screen, 2, done)),
                              .command = 1258,
                              .parameters = R"({"param":"2"})",
                              .luaTypeName = "eurocup2012",
                              .native =
                                  "{" EURO_NEXT EURO_PRIZE
                                  R"("coin":900,"experience":80,"atkPlayer":$eleven,"defPlayer":$eleven,$playback})",
                              .shows = "900",
                              .scripted = "{" EURO_NEXT EURO_PRIZE R"("luaMatchStatus":1,$played})"}};

struct EuroCampaign : ModeTest {
  void enter(const std::string& prepare = "") {
    walkIn("ue001", prepare);
    step(1);
  }
  // The country has to be scrolled into view before it can be pressed. The campaign does not begin
  // here: the caller still presses challenge or sweep.
  void choose(const char* country) {
    press("kaishi");
    scrollTo(country, "countries");
    press(country);
  }
  // The club has its best or its worst luck. That decides the matches of difficulty 3, whose sides are equally strong.
  void play(bool wins = true) {
    // Luck depends on the number of matches played, so it is set anew before each match: 0 brings
    // a win and 3 a defeat.
    onServer(formatted("club.matchesPlayed = %d", wins ? 0 : 3));
    press("kaishibisai");
    watchMatchAndLeave("stage page");
  }
  void closeAwards() {
    step(1.5f);
    press("ok");
    step(1);
  }
  // The rows use the same part names, so a part is searched for inside its row and not on the
  // whole screen.
  std::string pictureIn(const char* row, const char* part) { return node(row)->find<ImageView>(part)->pictureName(); }
  std::string scoreOf(const char* row) { return node(row)->find<PictureTextView>("score")->text(); }
};

TEST_F(EuroCampaign, ACampaignEndsWithALostMatchOrTheCup) {
  enter("club.euroCampaign.open = 3");
  press("kaishi");
  picture("euro-countries.png");
  scrollTo("挪威", "countries");
  press("挪威");
  press("challenge");
  // A match not yet played shows this text in place of a score; a different text later proves that
  // a result has arrived.
  EXPECT_EQ(scoreOf("match 1"), "<;");
  EXPECT_EQ(node<ImageView>("match 1")->pictureName(), "ec_panel3.png");
  play();
  EXPECT_NE(scoreOf("match 1"), "<;");
  EXPECT_EQ(pictureIn("match 1", "winImg"), "ec_icon1.png");
  // The third panel picture marks the match to play next, so it moves from match 1 to match 2
  // after the first result.
  EXPECT_EQ(node<ImageView>("match 2")->pictureName(), "ec_panel3.png");
  play(false);
  EXPECT_NE(pictureIn("match 2", "winImg"), "ec_icon1.png");
  picture("euro-group.png");
  // Two wins and one defeat make six points, which is enough to leave the group.
  play();
  EXPECT_TRUE(shows("挪威小组出线"));
  EXPECT_FALSE(has("kaishibisai")) << "would lie behind the result's own button";
  press("ok");
  // A knockout tie appears once the one before it is won, so match 5 is missing until match 4 has
  // been played.
  EXPECT_FALSE(has("match 5"));
  play();
  EXPECT_EQ(pictureIn("match 4", "winImg"), "ec_icon4.png");
  EXPECT_EQ(pictureIn("match 5", "winImg"), "ec_icon5.png");
  picture("euro-knockout.png");
  const int diamonds = user().teamInfo.getDiamond();
  play(false);
  EXPECT_EQ(integer(net().last("1258"), "param"), 5);
  EXPECT_TRUE(shows("挪威止步淘汰赛"));
  EXPECT_GT(user().teamInfo.getDiamond(), diamonds);
  press("ok");
  closeAwards();
  EXPECT_TRUE(shows("2/3"));
  press("history");
  // The defeat came in the fifth match, and a history of five matches gets picture 3.
  EXPECT_EQ(node<ImageView>("title")->pictureName(), "ec_his_title3.png");
  press("back");
  step(1);

  choose("德国");
  press("challenge");
  for (int match = 1; match <= 7; ++match) {
    play();
    // The group result lies over the stage page after the third match and has to be closed before
    // the next match can be started.
    if (match == 3) press("ok");
    if (match == 5) picture("euro-semifinal.png");
  }
  EXPECT_TRUE(shows("德国夺得冠军"));
  press("ok");
  step(1.5f);
  // The sum behind this is 180 plus a tenth of it, 18.
  EXPECT_TRUE(shows("x198")) << "a tenth more with this country";
  // With the state refused after the awards, neither page can be built. Once the trouble is over,
  // leaving and entering again has to bring the mode back without repeating the cup message.
  net().trouble("1255", TestNet::Trouble::Refused);
  closeAwards();
  EXPECT_FALSE(has("stage page") || has("difficulty page"));
  net().trouble("1255", TestNet::Trouble::None);
  press("back");
  press("ue001");
  step(1);
  EXPECT_FALSE(shows("德国夺得冠军"));
  // Winning the cup has opened difficulty 4, which is now in front. Dragging to the right by 84
  // goes back one step to difficulty 3, where the cup was won.
  drag("difficulty 4", {84, 0});
  step(1);
  EXPECT_EQ(node<ImageView>("best result")->pictureName(), "ec_his_title6.png");
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroCampaign, TheStrengthOfTheClubDecidesHowFarItGets) {
  const struct {
    Account account;
    int difficulty, slogan, matches, diamonds;
  } cases[] = {{Account::Manager, 1, 7, 7, 60}, {Account::Newcomer, 5, 2, 3, 50}};
  for (const auto& [account, difficulty, slogan, matches, diamonds] : cases) {
    playAs(account, "club.euroCampaign.open = 5");
    // The loop keeps playing the match whose matchStatus is 1 until the server drops the run. The
    // difficulty is filled in twice, as the type to play and as the index of its result, which
    // works because Lua lists start at 1.
    const Json::Value end = onServer(formatted(R"(ask(1256, {type = %d}) ask(1257, {playerId = 4})
        local last
        while club.euroCampaign.run do
          last = ask(1258, {param = find(club.euroCampaign.run.matches, {matchStatus = 1}).param})
        end
        local shown = ask(1255).awardList[%d]
        return {shown.slogan, #shown.backList, last.awardList[1].num})",
                                               difficulty, difficulty));
    // The newcomer plays three matches and ends with slogan 2, out in the group; the manager plays
    // all seven and ends with slogan 7, the cup.
    EXPECT_EQ(end[0], slogan);
    EXPECT_EQ(end[1], matches);
    EXPECT_EQ(end[2], diamonds);
  }
}

// Ten campaigns run on the same club, and each gets its one allowed start back first, as 1257 uses
// it up. The length of the history tells how many matches a campaign lasted; if all ended alike,
// the set would hold one value.
TEST_F(EuroCampaign, CampaignsAgainstEqualSidesEndInDifferentMatches) {
  playAs(Account::Manager, "club.euroCampaign.open = 3 ask(1256, {type = 3})");
  std::set<int> ends;
  for (int campaign = 0; campaign < 10; ++campaign)
    ends.insert(onServer(R"((function()
      club.euroCampaign.left = 1
      ask(1257, {playerId = 16})
      while club.euroCampaign.run do
        ask(1258, {param = find(club.euroCampaign.run.matches, {matchStatus = 1}).param})
      end
      return #club.euroCampaign.history["3"]
    end)())")
                    .asInt());
  EXPECT_GT(ends.size(), 1U);
}

// The first two results are written into the run and the third match is then won. After 1:1 and
// 1:2 that makes 1 + 0 + 3 = 4 points and the campaign goes on; after 0:1 and 1:2 it makes 3 and
// the run is gone.
TEST_F(EuroCampaign, FourPointsAreEnoughInTheGroup) {
  for (const auto& [firstScore, goesOn] : {std::pair(1, 1), {0, 0}}) {
    playAs(Account::Manager, formatted(R"(ask(1256, {type = 1}) ask(1257, {playerId = 4})
        local matches = club.euroCampaign.run.matches
        merge(matches[1], {atkScore = %d, defScore = 1, matchStatus = 0})
        merge(matches[2], {atkScore = 1, defScore = 2, matchStatus = 0})
        matches[3].matchStatus = 1)",
                                       firstScore));
    EXPECT_EQ(onServer("ask(1258, {param = 3}).matchStatus"), goesOn) << "a win after " << firstScore << ":1 and 1:2";
    EXPECT_EQ(onServer("flag(club.euroCampaign.run)"), goesOn);
  }
}

TEST_F(EuroCampaign, TheLessonLeadsToTheChoiceOfACountry) {
  playLesson(22, "club.level = 30");
  EXPECT_TRUE(has("countries"));
}

TEST_F(EuroCampaign, ASweepPaysAtOnceAndAnotherCampaignIsBoughtWhenNoneIsLeft) {
  enter("club.euroCampaign.left = 1 club.euroCampaign.slogans[2] = 3 club.diamond = 90");
  EXPECT_FALSE(canTap("reset"));
  choose("德国");
  // The answer is held back while the button is tapped, so the sweep is under way before its
  // result can arrive. A single 1260 must come of it.
  net().hold();
  tap("sweep");
  net().release();
  closeAwards();
  EXPECT_EQ(net().count("1260"), 1);
  // The sweep costs 30 of the 90 diamonds and wins 40, which makes 100. Buying another campaign
  // for 50 then leaves the 50 checked below.
  EXPECT_EQ(user().teamInfo.getDiamond(), 60 + 40)
      << "40 diamonds were won, since the campaign ended in the last sixteen";
  EXPECT_TRUE(shows("0/3"));
  EXPECT_FALSE(canTap("kaishi"));
  press("reset");
  press("cancel");
  EXPECT_EQ(net().count("1259"), 0);
  press("reset");
  press("ok");
  EXPECT_TRUE(canTap("kaishi"));
  EXPECT_EQ(user().teamInfo.getDiamond(), 50);
  expectSameAfterNewLogin(*this);
}

TEST_F(EuroCampaign, AHigherVipLevelBringsMoreCampaigns) {
  for (const int vip : {0, 1, 2, 15}) {
    onServer(formatted("club.vip = %d", vip));
    // The number of campaigns that can be bought equals the VIP level itself, also at 15.
    EXPECT_EQ(onServer("ask(1255).resetCount"), vip);
  }
}

TEST_F(EuroCampaign, TheCampaignGoesOnAfterARefusedOrLostResponse) {
  enter();
  // A refused request changes nothing on the server, so the country has to be chosen again. A lost
  // response means that the server has acted, and the screen has to find the running campaign by
  // itself. Refused comes first because the second pass needs the choice of countries once more.
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::Lost}) {
    choose("西班牙");
    net().troubleOnce("1257", trouble);
    press("challenge");
    step(10);
    EXPECT_EQ(has("match 1"), trouble == TestNet::Trouble::Lost);
  }
  net().troubleOnce("1258", TestNet::Trouble::Lost);
  press("kaishibisai");
  step(10);
  EXPECT_NE(scoreOf("match 1"), "<;");
  play();
  // Match 1 was counted although its response was lost, so the next one sent is match 2.
  EXPECT_EQ(integer(net().last("1258"), "param"), 2);
}

TEST_F(EuroCampaign, ASweepCostsNothingBeforeTheFirstCampaignOfItsDifficulty) {
  enter();
  const int diamonds = user().teamInfo.getDiamond();
  choose("德国");
  // No slogan is stored for this difficulty yet, so there is no result that a sweep could repeat.
  press("sweep");
  EXPECT_EQ(onServer("club.diamond"), diamonds);
  EXPECT_EQ(onServer("club.euroCampaign.left"), 3);
}

TEST_F(EuroCampaign, ASweepIsNotOfferedAgainAfterALostResponse) {
  enter("club.euroCampaign.slogans[2] = 3");
  choose("德国");
  net().troubleOnce("1260", TestNet::Trouble::Lost);
  press("sweep");
  step(10);
  // The server has used one of the three campaigns although its response never arrived, and the
  // screen has to show that.
  EXPECT_TRUE(shows("2/3"));
}

TEST_F(EuroCampaign, ACampaignUnderWayOpensAtItsStage) {
  const struct {
    int stored;
    const char *shown, *next;
  } cases[] = {{3, "match 3", "3"}, {5, "match 5", "5"}, {6, "euroTie", "6"}, {7, "euroTie", "7"}};
  for (const auto& [stored, shown, next] : cases) {
    SCOPED_TRACE(next);
    std::string matches;
    // Just the last match gets matchStatus 1, so the stage is found from the open match: 3 and 5
    // open at their rows, 6 and 7 at the single tie.
    for (int number = 1; number <= stored; ++number)
      matches += formatted(R"(%s{"param":%d,"matchStatus":%d,"atkScore":2,"atkIcon":30001,"defIcon":30002})",
                           number > 1 ? "," : "", number, number == stored);
    answerWith(1255, R"({"matchStatus":1,"awardList":[],"matchList":[)" + matches + "]}");
    show(make<EuroCupLayer>());
    step(1);
    EXPECT_TRUE(has(shown));
    press("kaishibisai");
    EXPECT_EQ(sent("1258", "param"), next);
  }
  // Here matchStatus is 1 as well, but the list of matches is empty, so the difficulty page has to
  // appear and not a stage.
  answerWith(1255, R"({"matchStatus":1,"awardList":[],"matchList":[],"userType":1})");
  show(make<EuroCupLayer>());
  step(1);
  EXPECT_TRUE(has("difficulty page"));
}

TEST_F(EuroCampaign, AnotherDifficultyShowsItsPrizesOnceItIsOpen) {
  enter("club.euroCampaign.open = 2 club.euroCampaign.slogans = {7, 4, 0, 0, 0}");
  EXPECT_TRUE(has("prizes 2") && !has("lock"));
  EXPECT_EQ(node<ImageView>("best result")->pictureName(), "ec_his_title3.png");
  // One difficulty is 84 wide: a drag to the left moves on from 2 to the locked 3, and 168 to the
  // right goes back two steps to 1, which is the type sent at the end.
  drag("difficulty 2", {-84, 0});
  step(2);
  EXPECT_TRUE(has("lock") && !has("best result"));
  EXPECT_EQ(text("award title"), texts::worldcup("jiesuo"));
  drag("difficulty 3", {168, 0});
  step(2);
  EXPECT_EQ(node<ImageView>("best result")->pictureName(), "ec_his_title6.png");
  press("kaishi");
  EXPECT_EQ(sent("1256", "type"), "1");
}

TEST(EuroCampaignRules, EachCampaignResultHasItsOwnPicture) {
  // Slogans 2 to 7 get the picture one below them, and values outside that range fall back to 0.
  for (const auto& [slogan, picture] : {std::pair(0, 0), {1, 0}, {2, 1}, {7, 6}, {8, 0}, {-1, 0}})
    EXPECT_EQ(EuroCupDifficultPanel::titleOf(slogan), picture) << slogan;
  const std::pair<int, int> played[] = {{1, 1}, {3, 1}, {4, 2}, {5, 3}, {6, 4}, {7, 5}, {8, 0}};
  for (const auto& [count, picture] : played) {
    EuroCupMatches matches;
    // The number of matches decides the picture: up to three is the group, 4 to 7 give 2 to 5, and
    // 8 gives 0.
    for (int number = 1; number <= count; ++number) matches.need(number);
    EXPECT_EQ(EuroCupHistoryLayer::resultOf(matches), picture) << count;
    if (count != 7) continue;
    // Seven matches alone mean a lost final; with a goal more than the other side the same seven
    // mean the cup.
    matches.at(7)->setAtkScore(1);
    EXPECT_EQ(EuroCupHistoryLayer::resultOf(matches), 6);
  }
}

}  // namespace
