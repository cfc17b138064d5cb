/*
 * Follows the top match from the preliminary through groups and knock-out to the final, and checks
 * the rules behind those screens. The walks set the stage and the club's state on the test server,
 * open a screen at a given page and press through it, comparing pictures, texts and the last
 * request sent. The rule cases call the match selection, naming and response reading directly with
 * tables of inputs. Walks that change something on the server finish by comparing the screen with
 * the one after a new login.
 */
#include "Control/Doors.h"
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Scenes/Countries/TopMatch/TopMatchBracket.h"
#include "Scenes/Countries/TopMatch/TopMatchFinalLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchJueSaiLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchMainLayer.h"
#include "Scenes/Countries/TopMatch/TopMatchPreviewPop.h"
#include "Scenes/Countries/TopMatch/TopMatchPvp.h"
#include "tests/Model/model_test.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/holdings.h"

namespace {

// Describes how this kind of match is launched; 1870 is the same request that the preliminary walk
// counts once per match. The scripted answer becomes valid JSON only after $played has been
// replaced by members.
const Launches kTopMatch{{.name = "top match",
                          .start = STARTS(startWorldCupTopPvpMatch(screen, done)),
                          .command = 1870,
                          .luaTypeName = "wctopmatch",
                          .scripted = R"({"luaMatchStatus":1,$played})"}};

struct TopMatchWalk : CupWalk {
  // The state must be prepared before the screen opens, because the screen loads it on opening.
  // The half second afterwards lets that first answer arrive.
  void enter(const char* screen, int page, const std::string& prepare) {
    goHome(prepare);
    openScreen(screen, page);
    step(0.5f);
  }
  std::string toast(const char* key) { return texts::worldcup2018(key); }
};

TEST_F(TopMatchWalk, ThePlayerWinsAPreliminaryAndBuysAnother) {
  enter("TopMatchMainLayer", 0, "club.topMatch.group = 0 club.topMatch.count = 1");
  press("btn_rank");
  EXPECT_TRUE(shows(toast("wp_tm_rank_tip")));
  // The first group is chosen from the start, so this tap clears it, and confirming without a
  // choice only brings up the hint.
  press("checkBox1");
  press("xuanze");
  EXPECT_TRUE(shows(toast("wp_select_tip"))) << "a second tap clears the choice";
  press("checkBox4");
  press("btn_final");
  press("back");
  press("xuanze");
  EXPECT_EQ(sent("1861", "matchGroup"), "4") << "the group stays chosen while another screen is open";
  EXPECT_TRUE(has("btn_exchangeGroup") && !has("checkBox4") && !has("buy match"));

  // This press leads to the preliminary screen, where a button of the same name starts the
  // matches.
  press("cansai");
  for (int round = 1; round <= 3; ++round) {
    // Checked before each of the three matches, so the result panel may appear only after the last
    // one and not after a single win.
    EXPECT_FALSE(has("node_result"));
    press("cansai");
    playToTheEnd();
    ASSERT_TRUE(waitFor("img_mid_bg"));
    EXPECT_EQ(net().count("1870"), round);
  }
  EXPECT_EQ(node("node_result")->find<ImageView>("img_des2")->pictureName(), "tm_lab9.png");
  EXPECT_TRUE(shows(texts::worldcup2018("wp_tm_totle_win", 17)));
  EXPECT_FALSE(canTap("cansai"));
  picture("top-match-won.png");

  press("back");
  EXPECT_TRUE(shows("1350")) << "the day's score";
  // The one entry the club had is used up by now, so taking part is refused until another is
  // bought.
  press("cansai");
  EXPECT_TRUE(shows(toast("wp_tm_no_match_count")));
  press("buy match");
  press("ok");
  EXPECT_EQ(text("matches left"), texts::worldcup2018("wp_tm_count_lab", 1));
  press("btn_exchangeGroup");
  press("ok");
  // Leaving the group is sent as a choice of group 0, after which the boxes for choosing return.
  EXPECT_EQ(sent("1861", "matchGroup"), "0");
  EXPECT_TRUE(has("checkBox4"));
  expectSameAfterNewLogin(*this);
}

TEST_F(TopMatchWalk, ThePreliminaryOpenedAloneLeadsBackToTheMainScreen) {
  enter("TopMatchYuSaiLayer", 0, "");
  tap(node("match9")->find("img_bg"));
  step(0.2f);
  EXPECT_TRUE(shows(toast("wp_tm_match_no_open")));
  // The main screen was never opened here, yet going back has to lead to it first; only the second
  // press leaves it.
  press("back");
  EXPECT_TRUE(has("btn_final"));
  press("back");
  EXPECT_FALSE(has("btn_final"));
}

TEST_F(TopMatchWalk, GroupsArePreviewedReplayedAndTurned) {
  enter("TopMatchFinalLayer", TopMatchFinalLayer::Groups, "club.topMatch.stage = 4");
  // Group 0 asks for the club's own group, which the title below shows to be B.
  EXPECT_EQ(sent("1863", "matchGroup"), "0");
  press("bnt_yulan");
  EXPECT_EQ(text("matchName"), texts::main("top_match_xiaozu", 'B', 5));
  press("btn");
  press("btn1");
  press("bnt_yulan");
  playToTheEnd();
  ASSERT_TRUE(waitFor("btn1"));
  EXPECT_EQ(net().count("1863"), 2);
  press("groups");
  // Less than a whole turn still settles on the next group, so the request goes from B to group 3,
  // shown as C.
  turnWheel("group wheel", 0.8f);
  EXPECT_EQ(sent("1863", "matchGroup"), "3");
  EXPECT_TRUE(shows(texts::worldcup2018("wp_tm_match_name", 'C', 5)));
}

TEST_F(TopMatchWalk, AClubIsCheeredOnceAndTheStagesLeadToEachOther) {
  enter("TopMatchFinalLayer", TopMatchFinalLayer::KnockOut, "club.topMatch.stage = 6");
  EXPECT_FALSE(has("btn_zhuwei1")) << "the match has been played";
  press("btn_yulan");
  EXPECT_EQ(net().count("1751"), 1);
  playToTheEnd();
  ASSERT_TRUE(waitFor("btn_xiaozusai"));
  press("juesai");
  EXPECT_EQ(text("lab_atkName"), node("img_top")->find<TextView>("atk_name")->text());
  // Read before cheering, since the reward is checked as a difference: the club must own exactly
  // 20000 coins more afterwards.
  const int coins = static_cast<int>(user().teamInfo.getCoin());
  press("btn_zhuwei2");
  EXPECT_EQ(sent("1867", "type"), "2");
  EXPECT_EQ(user().teamInfo.getCoin(), coins + 20000);
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  // One cheer uses up the choice for both clubs, so neither button may remain, and the number of
  // supporters takes their place.
  EXPECT_FALSE(has("btn_zhuwei1") || has("btn_zhuwei2"));
  EXPECT_NE(text("lab_support2"), "");
  picture("top-match-cheered.png");
  press("btn_yulan");
  EXPECT_EQ(text("matchName"), texts::main("3_12top_match_jeusai"));
  press("btn");
  // From here the knock-out is answered with a fixed match type of 4, which makes the title
  // picture below predictable.
  answerWith(1864, R"({"matchType":4,"matchvo7":{"matchType":4}})");
  press("btn_taotai");
  EXPECT_EQ(part<ImageView>("node_match", "img_title")->pictureName(), "tm_lab7.png");
  EXPECT_EQ(net().count("1864"), 3);
  EXPECT_FALSE(has("btn_taotai"));
  press("btn_xiaozusai");
  EXPECT_EQ(net().count("1863"), 1);
  // The same change of stage can be asked for by a notification, without a button on the screen.
  notifications::post(TopMatchFinalLayer::kGoTo);
  EXPECT_TRUE(has("taotai"));
  press("back");
  EXPECT_FALSE(has("taotai"));
  expectSameAfterNewLogin(*this);
}

TEST_F(TopMatchWalk, TheOverallRankingShowsAnUnrankedClubAsSuch) {
  enter("TopMatchMainLayer", 0, "");
  press("btn_rank");
  EXPECT_TRUE(shows("x550") && !shows(toast("wp_tm_promotion")));
  // Both 0 and 101 must read as not ranked instead of appearing as a number.
  for (const int unranked : {0, 101}) {
    answerWith(1862, formatted(R"({"myRank":%d,"myScore":7,
                                   "rankList":[{"rank":1,"sid":2,"channel":1,"matchRank":1},{"rank":2}]})",
                               unranked));
    press("zpm");
    EXPECT_EQ(sent("1862", "type"), "0");
    EXPECT_TRUE(shows(toast("wp_tm_promotion")) && shows(toast("ranknone")));
    EXPECT_EQ(text("own rank"), toast("no_in_rank"));
    press("back");
    // The ranking is opened afresh so that the next pass reads its own fixed answer.
    press("btn_rank");
  }
}

// Builds matches 1 to last, with the user as visitor in the match numbered own. Numbering starts
// at 1, so an own of 0 gives a set without the user.
Dictionary<TopMatchMatchVo> matchesWith(int own, int last = 7) {
  Dictionary<TopMatchMatchVo> matches;
  for (int number = 1; number <= last; ++number)
    matches.need(number).setVisitingUid(number == own ? user().getUid() : "other");
  return matches;
}

using TopMatchRules = ModelTest;

TEST_F(TopMatchRules, TheClubsOwnMatchIsShownFirst) {
  // Round 1 covers matches 1 to 4, round 2 matches 5 and 6, and later rounds match 7. The club's
  // own match wins only inside the round shown: in round 2 an own match 6 gives 6, but an own
  // match 1 falls back to 5. Rounds outside -1 < round < 5 give 0.
  const struct {
    int round, own, first;
  } cases[] = {{0, 3, 3}, {1, 0, 1}, {1, 6, 1}, {2, 6, 6}, {2, 1, 5}, {3, 1, 7}, {4, 0, 7}, {5, 7, 0}, {-1, 1, 0}};
  for (const auto& [round, own, first] : cases)
    EXPECT_EQ(TopMatchBracket::firstMatch(round, matchesWith(own)), first) << round << " " << own;

  // The user's match comes first when there is one. Otherwise types 0 and 1 start with match 2,
  // type 2 with match 1, and type 3 has none to show.
  const struct { int type, own, first; } finals[] = {{2, 2, 2}, {0, 1, 1}, {0, 0, 2}, {1, 0, 2}, {2, 0, 1}, {3, 0, 0}};
  for (const auto& [type, own, first] : finals) {
    TopMatchJueSaiVo stage;
    stage.setMatchType(type);
    stage.matchDic = matchesWith(own, 2);
    EXPECT_EQ(TopMatchJueSaiLayer::firstMatch(stage), first) << type << " " << own;
  }
}

TEST_F(TopMatchRules, AMatchIsNamedAfterItsStage) {
  const struct {
    int stage, group, round, number;
    // Match 1 of round 2 in group 3 is called C with number 3, as when two matches make a round:
    // (2 - 1) * 2 + 1. In the last round number 2 is the match for third place. A round or stage
    // outside the known ones gives an empty name.
    std::string name;
  } cases[] = {{1, 3, 2, 1, texts::main("top_match_xiaozu", 'C', 3)},
               {2, 0, 1, 1, texts::main("18juesai")},
               {2, 0, 4, 1, texts::main("zongjuesai")},
               {2, 0, 5, 1, ""},
               {3, 0, 4, 2, texts::main("3_34top_match_jeusai")},
               {4, 0, 1, 1, ""}};
  for (const auto& [stage, group, round, number, name] : cases) {
    TopMatchMatchVo match;
    match.setMatchType(round), match.setMatchNumber(number);
    auto* pop = TopMatchPreviewPop::show(MatchPreViewVo(), match, stage, group);
    EXPECT_EQ(pop->find<TextView>("matchName")->text(), name) << stage << " " << round;
    pop->close();
  }
}

TEST_F(TopMatchRules, EachStageIsReadFromItsResponse) {
  // The match of type 4 belongs to no group round and is dropped. The two of type 1 keep their
  // order, so index 1 holds id 6.
  answerWith(1863, R"({"matchList":[{"matchType":1,"id":4},{"matchType":4,"id":5},{"matchType":1,"id":6}]})");
  const auto groups = carryOut(&WorldCupTopMatchModel::getXiaozuInfo, 0);
  EXPECT_EQ(groups->xiaoZuVo.roundDic.count(), 1);
  EXPECT_EQ(groups->xiaoZuVo.roundDic.at(1)->at(1)->getId(), 6);
  // One answer serves both requests to show where the readers differ: the knock-out takes over the
  // cheer status, while the preliminary leaves it at 0 but still reads the counts. The null match
  // gets no entry.
  for (const int command : {1864, 1871})
    answerWith(command, R"({"matchvo1":{"cheerStatus":1,"homeCount":9},"matchvo2":null,"matchvo7":{"id":7}})");
  const auto section = carryOut(&WorldCupTopMatchModel::getTaoTaiInfo, 0);
  EXPECT_EQ(section->taoTaiVo.matchDic.keys(), (std::vector<long long>{1, 7}));
  EXPECT_EQ(section->taoTaiVo.matchDic.at(1)->getCheerStatus(), 1);
  const auto preliminary = carryOut(&WorldCupTopMatchModel::getYuSaiInfo);
  EXPECT_EQ(preliminary->yuSaiVo.matchDic.at(1)->getCheerStatus(), 0);
  EXPECT_EQ(preliminary->yuSaiVo.matchDic.at(1)->getHomeCount(), 9);
  // The main answer's match rank must not be taken for a promotion, which stays at 0.
  answerWith(1860, R"({"rankList":[{"rank":1,"matchRank":1}]})");
  EXPECT_EQ(carryOut(&WorldCupTopMatchModel::geTopMatchMainInfo)->topMatchMainVo.rankDic.at(0)->getPromotion(), 0);
}

TEST_F(TopMatchRules, ASignUpOpensThePreliminary) {
  auto* screen = show(make<TopMatchMainLayer>());
  step(0.2f);
  screen->requestParticMatch();
  step(0.2f);
  EXPECT_EQ(net().count("1869"), 1);
}

}  // namespace
