// A match as it is watched.
#include "Data/Competitions/MatchLogInfo.h"
#include "Scenes/Matches/Career/CareerMatches.h"
#include "Scenes/Matches/Show/MatchFeed.h"
#include "Util/Team/UserData.h"
#include "engine/scene/backkey.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// Starts matches directly by the career function instead of a row of launches(), so the responses
// are those of the test server.
class Match : public GameTest {
 protected:
  void start() {
    startPlayerPveMatch(show(make<Layer>()), "赤岭流浪者", 10100, {});
    // A failed ASSERT leaves only start(); the test that called it goes on.
    ASSERT_TRUE(waitFor("tiaoguo000", 15));
  }
};

TEST_F(Match, AMatchIsFollowedToItsEndAndLeadsBack) {
  start();
  EXPECT_EQ(text("home score"), "0");
  EXPECT_LT(node("星河竞技")->position().x, node("赤岭流浪者")->position().x) << "the home club is on the left";
  std::vector<std::string> scores;
  // Looks at the score every tenth of a second for at most 100 seconds and notes it only when it
  // changes, so the list holds the course of the match. A goal that was skipped or counted twice
  // at once would show up as a missing entry.
  for (int tenth = 0; tenth < 1000 && !has("result jieshu000"); ++tenth) {
    step(0.1f);
    // Takes one picture every six seconds.
    if (tenth % 60 == 0) picture(formatted("match-%03d.png", tenth));
    const std::string score = text("home score") + ":" + text("away score");
    if (scores.empty() || scores.back() != score) scores.push_back(score);
  }
  EXPECT_EQ(scores, (std::vector<std::string>{"0:0", "1:0", "2:0", "2:1"}));
  step(2);
  picture("match-result.png");
  tap("result jieshu000");
  step(1);
  EXPECT_EQ(stage::depth(), 1);
}

TEST_F(Match, AMatchCanBeSkippedAndLookedAtAgain) {
  start();
  tap("bs2D000");
  step(0.5f);
  EXPECT_TRUE(shows("文字直播"));
  step(2.5f);
  tap("tiaoguo000");
  step(1);
  tap("result bstj000");
  step(2);
  picture("match-statistics.png");
  tap("bszr000");
  step(1);
  // This player belongs to the home side, so his name must vanish when the other side's lineup is
  // chosen.
  EXPECT_TRUE(shows("陈啸天"));
  picture("match-lineup.png");
  tap("other side");
  EXPECT_FALSE(shows("陈啸天"));
  tap("bsck000");
  step(1);
  picture("match-commentary.png");
  tap("jieshu000");
  step(1);
  EXPECT_EQ(stage::depth(), 1);
}

// Feeds a handmade round to MatchFeed, without a running match, and compares the areas of the
// minutes with those of the sentences.
TEST_F(Match, NoFullStopOfTheCommentaryCoversTheMinute) {
  MatchModel match;
  RoundVo& round = match.rounds.need(1);
  round.setRoundType(1);
  user().updateMatchLog();
  // Each sentence is one character longer than the one before, 10, 11 and 12 with the full stop,
  // so that the stop lands at different places near the minute.
  for (const char* words : {"他把球传回给门将了。", "他把球又传回给门将了。", "他把球又传回给了门将了。"}) {
    // The growing number of actions gives the ids 9000, 9001 and 9002, so that each action finds
    // its own sentence.
    const int id = 9000 + static_cast<int>(round.actions.size());
    user().matchLogDic.need(id).setDesc(words);
    round.actions.push_back(make<ActionVo>());
    round.actions.back()->setActId(id);
    round.actions.back()->args = {0};
  }
  show(make<Layer>())->add(make<MatchFeed>(Size{640, 900}, match))->showAllAnimation();
  step(1);
  // Without the three minutes the loops below would compare nothing and pass.
  ASSERT_EQ(find("00'00").size(), 3u);
  constexpr float kBlank = 5;  // empty part of the full stop's character
  for (const Node* minute : find("00'00"))
    for (const Node* words : seen::all())
      if (words->shownText().ends_with("。"))
        EXPECT_LT(seen::area(*minute).intersection(seen::area(*words)).width, kBlank) << words->shownText();
}

TEST_F(Match, TheBackKeyLeavesAMatchOnlyWhenItIsOver) {
  startPlayerPveMatch(show(make<Layer>()), "赤岭流浪者", 10100, {});
  // Presses the key once a second while the match opens. Each press must be taken by something,
  // yet the match must still be there afterwards, at depth 2.
  for (int second = 0; second < 15 && !has("tiaoguo000"); ++second) {
    step(1);
    EXPECT_TRUE(pressBackKey()) << second;
  }
  step(3);
  EXPECT_EQ(stage::depth(), 2);
  tap("tiaoguo000");
  step(1);
  back();
  step(0.1f);
  EXPECT_EQ(stage::depth(), 1);
}

TEST_F(Match, NewPlayersCannotSkipAMatchInItsFirstSixSeconds) {
  user().teamInfo.setVip(0);
  onServer("club.level, club.experience = 12, 13000");
  user().setHelpStep(20);
  start();
  // The first tap comes 4 seconds after the button has appeared and must do nothing; the second
  // comes 9.5 seconds after it and must work.
  step(4);
  tap("tiaoguo000");
  step(0.5f);
  EXPECT_FALSE(has("result jieshu000"));
  picture("match-wait.png");
  step(5);
  tap("tiaoguo000");
  step(1);
  EXPECT_TRUE(has("result jieshu000"));
}

TEST_F(Launcher, BothClubsAndTheirElevensAreIntroduced) {
  play("ladder");
  step(1.2f);
  EXPECT_TRUE(shows("rivals") && shows("away team"));
  picture("open-clubs.png");
  step(3);
  EXPECT_TRUE(shows("陈啸天"));
  picture("open-home.png");
  // The first tap moves on from the home eleven to the away eleven, the second to the commentary.
  tapAt({320, 200});
  step(0.7f);
  EXPECT_FALSE(shows("陈啸天"));
  EXPECT_TRUE(shows("rivals"));
  tapAt({320, 200});
  step(0.3f);
  EXPECT_TRUE(has("home score"));
}

}  // namespace
