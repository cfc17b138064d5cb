// What a match or a sweep has brought.
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "tests/Scenes/Show/launches.h"

namespace {

// A bare member without braces, so that it can stand alone in an object or follow another member,
// as in the row for business.
constexpr const char* kGoods = R"("awardList":[{"id":706,"num":3,"type":3},{"id":701,"num":1,"type":3}])";

// Plays the modes one after another in the same game. Each round has to end on the launching
// screen, since the next one starts from there, and so the last check is an ASSERT.
TEST_F(Launcher, TheResultShowsWhatTheModeBrings) {
  // The multiple is in hundredths: 150 has to appear as 1.5.
  const std::string review =
      R"({"fall":1,"successNum":4,"multiple":150,"oneAward":30,"allNum":120,"znbAward":7,"matchLog":{"atkScore":2,"star":2,"list":[]}})";
  const struct {
    const char* name;
    // "data" is laid over the default answer, and "seen" is a text that the result has to show for
    // it. The loss of 12 ladder points checks that the minus sign is kept.
    std::string data, seen;
  } kResults[] = {{"world rank", R"({"addScore":35,"activityNum":3})", "35"},
                  {"new elite club", R"({"addPrestige":12})", "12"},
                  {"business", format(R"({"matchStatus":1,%s})", kGoods), "x3"},
                  {"smackdown", R"({"addScore":44})", "44"},
                  {"stadium", R"({"addScore":15,"addProp":6})", "6"},
                  {"peak", R"({"integral":18,"score":2})", "进球积分 2"},
                  {"glory", format("{%s}", kGoods), "x3"},
                  {"euro ladder", R"({"addScore":21})", "21"},
                  {"euro history", R"({"count":5})", "历史战绩 +5"},
                  {"stars prepare", R"({"addScore":21,"addProp":8})", "x8"},
                  {"legend review", review, "1.5"},
                  {"story", format("{%s}", kGoods), "x3"},
                  {"ladder", R"({"addScore":-12})", "天梯积分 -12"}};
  for (const auto& result : kResults) {
    SCOPED_TRACE(result.name);
    answer(launch(result.name), result.data);
    start(result.name);
    toResult();
    // Together with the second in toResult this gives the result 2.5 seconds before its texts are
    // read.
    step(1.5f);
    EXPECT_TRUE(shows(result.seen));
    picture(format("result-%s.png", result.name));
    tap("result jieshu000");
    step(0.2f);
    ASSERT_TRUE(isBack());
  }
}

// With 0 : 1 in the log the result offers a button for getting stronger. It leaves the match like
// the normal close button, but also sets the help flag in the user data.
TEST_F(Launcher, ALossGivesAdvice) {
  answer(launch("career"), R"({"matchLog":{"atkScore":0,"defScore":1,"list":[]}})");
  start("career");
  toResult();
  picture("result-loss.png");
  tap("stronger");
  step(0.2f);
  EXPECT_TRUE(UserData::getInstance()->getHelpPop());
  EXPECT_TRUE(isBack());
}

// The boss status and the card list put a draw before the end of the result: the close button is
// missing until a card has been taken.
TEST_F(Launcher, ABeatenBossLeavesACardToDraw) {
  answer(launch("career"), R"({"bossStatus":1,"cardList":[{"type":2,"playerId":10030207},{"type":1,"playerId":10030203},
    {"type":2,"playerId":10030302},{"type":2,"playerId":10030304}]})");
  UserData::getInstance()->teamInfo.setPrivilege(2);
  start("career");
  toResult();
  ASSERT_TRUE(waitFor("card 3", 5));
  EXPECT_FALSE(has("result jieshu000"));
  tap("card 3");
  step(0.6f);
  EXPECT_FALSE(has("card 3"));
  // A second tap, on another card, must change nothing. The first card went away when it was
  // drawn, so card 1 still being there shows that the draw is over.
  tap("card 1");
  step(0.3f);
  EXPECT_TRUE(has("card 1")) << "only one is drawn";
  ASSERT_TRUE(waitFor("result jieshu000", 5));
  step(1);
  picture("result-cards.png");
  tap("result jieshu000");
  step(0.1f);
  EXPECT_TRUE(isBack());
}

TEST_F(Launcher, ANewLevelIsAnnounced) {
  // Read before the match, because the answer brings the new level. One above the present level is
  // a rise whatever the account starts with.
  const int level = UserData::getInstance()->teamInfo.getLevel() + 1;
  answer(launch("career"), format(R"({"teaminfo":{"level":%d}})", level));
  start("career");
  toCommentary();
  // Stops at the commentary to forget the messages posted so far. The single "tips" expected below
  // then belongs to the result.
  forget();
  tap("tiaoguo000");
  step(1);
  EXPECT_EQ(posted("tips"), 1);
  EXPECT_TRUE(shows(std::to_string(level)));
  picture("result-level.png");
}

// The log says 6 : 4, and the shoot-out is expected on its own as 4 : 3.
TEST_F(Launcher, PenaltiesAreNotAmongTheGoals) {
  answer(launch("friend"), R"({"matchLog":{"atkScore":6,"defScore":4,"list":[]}})");
  start("friend");
  toResult();
  EXPECT_TRUE(shows("点球大战 4 : 3"));
}

// A sweep plays no scenes: the callback runs at once, the stage depth stays 1 and the result lies
// on the launching screen.
TEST_F(Launcher, SweepsShowTheirResultOnTheScreen) {
  // Both answers are made for a count of 3. The row "career sweeps" asks for 5, but the gains
  // follow the answer, hence the three sweeps expected below.
  for (const char* sweep : {"1075", "1683"})
    net().answer(sweep, compactJson(net().answers().ask(sweep, parseJson(R"({"matchId":"10097","count":"3"})"))));
  start("career sweep");
  step(0.1f);
  EXPECT_EQ(screen->calls, 1);
  EXPECT_EQ(stage::depth(), 1);
  step(2);
  picture("result-sweep.png");
  // Sweeping again posts its message and also closes the result, which clears the screen for the
  // next sweep.
  tap("zcsd");
  EXPECT_EQ(posted("zaicisaodang"), 1);
  EXPECT_FALSE(has("zcsd"));

  start("career sweeps");
  step(0.1f);
  EXPECT_EQ(screen->calls, 2);
  EXPECT_EQ(posted("saodangManyTimes"), 1);
  const MatchGains& gains = MatchCommon::getInstance()->model()->gains;
  EXPECT_EQ(gains.sweeps.size(), 3u);
  // The coins of the team have to equal the total in the answer, so the gains are not added a
  // second time on top of it.
  EXPECT_EQ(UserData::getInstance()->teamInfo.getCoin(), gains.totalCoin);
  EXPECT_GT(gains.totalCoin, 25800);

  // A lost sweep has its own result, and closing it posts the update message.
  answer(launch("legend sweep"), R"({"matchLog":{"atkScore":0,"defScore":2,"star":0,"list":[]}})");
  start("legend sweep");
  step(2);
  picture("result-sweep-lost.png");
  tap("jieshu");
  EXPECT_EQ(posted("updatesaodang"), 1);
}

// Unlike after a played match, the close button is already there but cannot be tapped until the
// card is drawn.
TEST_F(Launcher, ABossBeatenInASweepLeavesACardToDraw) {
  answer(launch("career sweep"),
         R"({"bossStatus":1,"cardList":[{"type":1,"playerId":10030203},{"type":2,"playerId":10030207}]})");
  start("career sweep");
  step(1);
  EXPECT_FALSE(canTap("jieshu")) << "a card is to be drawn first";
  ASSERT_TRUE(waitFor("card 2", 5));
  tap("card 2");
  step(3);
  picture("result-sweep-cards.png");
  tap("jieshu");
  EXPECT_FALSE(has("jieshu"));
}

}  // namespace
