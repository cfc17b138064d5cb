/*
 * Walks through the Stars league, from the preparation with its free and paid matches to the
 * cheering phase, and checks the rules of its ladder and the reading of its responses. The walks
 * set phase, country and matches played on the server before the hub opens, then follow prices,
 * buttons and requests. Lost, slow and replaced answers show which state the client keeps. The
 * remaining tests call the ladder's rules and the models directly.
 */
#include "Model/Countries/Stars/StarsLineupModel.h"
#include "Model/Countries/Stars/StarsPositionModel.h"
#include "Scenes/Countries/Stars/StarsPrepareLayer.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/ladder_fixture.h"

namespace {

struct StarsWalk : LadderWalk {
  void enter(const std::string& prepare) { enterHub("StarsLayer", prepare); }
};

// Three matches are free and ten can be played. With two played, one free match is offered; after
// it 7 of 10 are left and the next has a price. Changing the country afterwards sends the id of
// the one given up, 3, and opens the choice again.
TEST_F(StarsWalk, TheClubPreparesWithFreeMatchesAndWithPaidOnes) {
  enter("club.stars.phase = 'preparation' club.stars.country = 0 club.stars.played = 2");
  press("preparation");
  choose("country 3");
  press("ok");
  EXPECT_EQ(sent("1527", "countryId"), "3");
  EXPECT_TRUE(shows(texts::cseurocup("starsprepare5", 1)));
  playMatch();
  EXPECT_EQ(text("matches left"), texts::cseurocup("starsprepare4", 7, 10));
  EXPECT_FALSE(shows(texts::cseurocup("starsprepare5", 0))) << "now it has a price";
  playMatch();
  EXPECT_EQ(net().count("1530"), 2);

  onServer("club.stars.played = 10");
  press("btn_text_jl");
  EXPECT_TRUE(shows("x420"));
  press("back");
  EXPECT_FALSE(canTap("match"));
  EXPECT_TRUE(shows(texts::cseurocup("starsprepare6")));
  press("exchange");
  press("ok");
  EXPECT_EQ(sent("1528", "countryId"), "3");
  EXPECT_TRUE(has("country 3"));
  expectSameAfterNewLogin(*this);
}

// The server may have counted the match although its response was lost, so the client cannot go on
// offering it as free. Until that is settled, another press must neither open a search nor cost
// diamonds.
TEST_F(StarsWalk, AfterALostResponseToAFreeMatchNoPaidOneIsOfferedAsFree) {
  enter("club.stars.phase = 'preparation' club.stars.country = 3 club.stars.played = 2");
  press("preparation");
  const int diamonds = onServer("club.diamond").asInt();
  net().troubleOnce("1530", TestNet::Trouble::Lost);
  net().setSlow("1001", 120);
  press("match");
  // The request leaves some time after the press. Stepping second by second, ten at most, stops
  // soon after it has gone, while its outcome is still open for the next press.
  for (int second = 0; second < 10 && net().count("1530") == 0; ++second) step(1);
  press("match");
  EXPECT_FALSE(has("seconds"));
  step(12);
  EXPECT_EQ(onServer("club.diamond").asInt(), diamonds);
  EXPECT_FALSE(shows(texts::cseurocup("starsprepare5", 1)));
  press("match");
  EXPECT_TRUE(has("seconds"));
}

TEST_F(StarsWalk, TheCountryOfTheLatestResponseIsShown) {
  enter("club.stars.phase = 'preparation'");
  press("preparation");
  // Takes the server's own answer to 1526 and changes only the country's name, so the reply to
  // 1528 is complete and differs in the one text that the test looks for.
  answerWith(
      1528, onServer("(function(data) data.countryName = '新的国家' return data end)(ask(1526, {}))").toStyledString());
  press("exchange");
  press("ok");
  EXPECT_TRUE(shows("新的国家"));
}

// Five matches played means that the free ones are used up, and 19 diamonds do not pay for
// another. The press must lead to the offer without starting a search.
TEST_F(StarsWalk, AMatchWithoutDiamondsLeadsToTheShop) {
  enter("club.stars.phase = 'preparation' club.stars.played = 5 club.diamond = 19");
  press("preparation");
  press("match");
  EXPECT_TRUE(has("cancel") && !has("seconds"));
  press("cancel");
  press("exchange");
  press("ok");
  EXPECT_TRUE(has("cancel")) << "a refusal offers them too";
}

TEST_F(StarsWalk, TheResultOfThePreparationShowsTheFirstThree) {
  enter("club.stars.phase = 'cheering'");
  press("preparation");
  EXPECT_FALSE(text("winner 1").empty() || text("winner 3").empty());
  EXPECT_FALSE(has("match"));
}

TEST_F(StarsWalk, EachPhaseDecidesWhichButtonsOfTheHubAreOpen) {
  // The preparation is closed in match status 1 and bright in 2. In status 3 it depends on the
  // ladder: with 1 the button is grey but still answers with a tip, with 2 it is bright. Cheering
  // is open when its own status is 2.
  const struct {
    int match, ladder, cheer;
    bool prepares, bright, cheers;
  } cases[] = {{1, 2, 1, false, false, false},
               {2, 1, 2, true, true, true},
               {3, 1, 2, true, false, true},
               {3, 2, 1, true, true, false}};
  goHome("");
  for (const auto& phase : cases) {
    answerWith(1531,
               formatted(R"({"matchStatus":%d,"ladderStatus":%d,"cheerStatus":%d,"finalStatus":1,"legendStatus":2})",
                         phase.match, phase.ladder, phase.cheer));
    openScreen("StarsLayer");
    step(1);
    EXPECT_EQ(canTap("preparation"), phase.prepares) << phase.match;
    EXPECT_EQ(node<Button>("preparation")->isBright(), phase.bright) << phase.match;
    EXPECT_EQ(canTap("cheering"), phase.cheers) << phase.match;
    if (phase.prepares && !phase.bright) {
      press("preparation");
      EXPECT_TRUE(shows(texts::cseurocup("prepare7")));
    }
    press("back");
    step(4);
  }
}

TEST(StarsPreparation, ThePreparationDiffersFromTheEuroCupsLadder) {
  // Between ranks 11 and 20 the position grows by five percent a rank: 11 gives 30, 15 gives 50
  // and 20 gives 75. Rank 21 jumps to the end of the list, and ranks 0 and 31 do not move it.
  expectScrolls(kStarsLadder, {{0, -1}, {10, 0}, {11, 30}, {15, 50}, {20, 75}, {21, 100}, {30, 100}, {31, -1}});
  CupLadderVo ladder;
  ladder.setMatchStatus(CupLadderVo::Closed);
  EXPECT_EQ(CupLadderLayer::pageOf(ladder, kStarsLadder), CupLadderLayer::Result);
  CseuCountryVo country;
  country.setIcon(1);  // the club in the last slot but one
  EXPECT_EQ(kStarsLadder.placeOf(0, country), (Vec{418, 300}));
  country.setIcon(99999);
  EXPECT_EQ(kStarsLadder.placeOf(0, country), (Vec{-170, 450}));
}

using StarsResponses = ModelTest;

TEST_F(StarsResponses, TheClubsOfATeamAreStoredByTheirLine) {
  // The lines arrive in the order 2, 3, 1 and are stored under their type. Channel 101 adds _A12
  // to the name; an empty name stays empty, and a server id of 0 leaves the name bare.
  answerWith(1535, R"({"positionStatus":2,"teamList":[{"type":2,"teamName":"lions","sid":12,"channel":101,"fw":70},
      {"type":3,"teamName":"","sid":12,"channel":3},{"type":1,"teamName":"bears","sid":0}]})");
  const auto model = carryOut(&StarsPositionModel::playerExchage, 1, 2);
  EXPECT_EQ(model->teamDic.at(2)->getTeamName(), "lions_A12");
  EXPECT_EQ(model->teamDic.at(2)->getFW(), 70);
  EXPECT_EQ(model->teamDic.at(3)->getTeamName(), "");
  EXPECT_EQ(model->teamDic.at(1)->getTeamName(), "bears");
  // An answer without its list must end in an error. The model is fetched with ask so that its
  // message can be read.
  answerWith(1532, R"({"zhanli":70})");
  EXPECT_EQ(ask(&StarsLineupModel::lineupManage)->getMsg(), "list error");
}

}  // namespace
