// Every kind of match, from its start to its way back.
#include "Util/Team/UserData.h"
#include "engine/audio/audio.h"
#include "engine/base/json.h"
#include "tests/Scenes/Show/launches.h"

namespace {

// After this match there is no old screen to return to, which is why expectBack() treats it apart.
constexpr int kFirstMatch = 8;

// Goes by the name in the table of launches, so an entry renamed without "sweep" would be sent
// down the path of a played match.
bool isSweep(const Launch& launch) { return std::string(launch.name).find("sweep") != std::string::npos; }
// Without the scripts these kinds show no match: the native test expects them to be back right
// after the start.
bool onlyByScripts(int type) { return type == 5 || type >= 24; }
// Their result stays on the match itself.
bool endsWithoutResult(int type) { return type == 7 || type == 15; }

// Runs each test below once for every entry of launches(), with the entry as its parameter.
class Kinds : public Launcher, public testing::WithParamInterface<Launch> {
 protected:
  // The short step lets the change of scenes finish before the stage is examined.
  void expectBack() {
    step(0.2f);
    if (GetParam().type == kFirstMatch) {
      EXPECT_TRUE(waitFor("club 3", 5)) << "the new team chooses its club";
      EXPECT_EQ(stage::depth(), 1);
    } else {
      EXPECT_TRUE(isBack());
    }
  }
};

TEST_P(Kinds, AreFollowedNativelyAndLeadBack) {
  const Launch& kind = GetParam();
  // Status 0 leaves the match to the native view, status 1 hands it to the scripts, as in the next
  // test. The answer must be in place before start() sends the request.
  answer(kind, R"({"luaMatchStatus":0})");
  ASSERT_TRUE(start(kind));
  step(0.2f);
  if (isSweep(kind)) {
    if (kind.command != 1683) tap("jieshu");  // of several, the screen shows the result
    EXPECT_FALSE(has("jieshu"));
    return expectBack();
  }
  if (onlyByScripts(kind.type)) return expectBack();
  toResult();
  EXPECT_EQ(text("home score"), "2");
  tap(endsWithoutResult(kind.type) ? "jieshu000" : "result jieshu000");
  expectBack();
}

TEST_P(Kinds, AreShownByTheScriptsAndLeadBack) {
  const Launch& kind = GetParam();
  // A kind without a type name for Lua has nothing the scripts could be called with. Such entries,
  // and type 18, count as passed, not as skipped.
  if (!*kind.luaTypeName || kind.type == 18) return;
  useScript();
  answer(kind, R"({"luaMatchStatus":1})");
  ASSERT_TRUE(start(kind));
  ASSERT_TRUE(waitFor("tiaoguo000", 2));
  step(3);
  EXPECT_EQ(audio::music(), "match.mp3");
  // The match is cut short by this button, and the scripts' result must then show the final score
  // before the way back is tried.
  tap("tiaoguo000");
  step(1);
  EXPECT_TRUE(shows("2/1"));
  tap("jieshu000");
  expectBack();
}

// GoogleTest allows no spaces in the names of parameterized tests, so "euro ladder" becomes
// "euroladder". Names must stay different from each other without their spaces.
INSTANTIATE_TEST_SUITE_P(All, Kinds, testing::ValuesIn(launches().begin(), launches().end()), [](const auto& info) {
  std::string name = info.param.name;
  std::erase(name, ' ');
  return name;
});

// ---- whatever the answer or the scripts do, the player gets back

TEST_F(Launcher, OddMatchLogsDoNotHoldThePlayer) {
  // The expected home score is the atkScore of the log, however few usable goals its list holds:
  // "cut off" still ends with 1.
  const struct {
    const char *name, *data, *home;
  } kLogs[] = {
      {"empty", R"({"matchLog":{"atkScore":0,"list":[]},"statistics":{"goalList":[]}})", "0"},
      {"cut off",
       R"({"matchLog":{"atkScore":1,"list":[{"id":1,"type":1,"list":["600,9801,100301","720,98","8",""]},{"id":2}]}})",
       "1"},
      {"out of order", R"({"matchLog":{"atkScore":2,"list":[
         {"id":9,"type":2,"list":["5000,5001,10030209,10030209"]},{"id":1,"type":1,"list":["90,9801,10030110,10030110"]},
         {"id":25,"type":0,"list":["6000,11101,10030110,10030110"]},{"id":1,"type":7,"list":["1,9801,5,5"]},
         {"id":2,"type":1,"list":["60,9804,10030111,10030111"]}]}})",
       "2"},
      {"strangers", R"({"matchLog":{"atkScore":1,"list":[{"id":1,"type":1,"list":["9,9823,1,2,3,4,5,6,7,8,9,10",
         "10,9801,77,77","-1,1001,5,5","11,123456,5,5"]}]}})",
       "1"}};
  // All the logs are played as a friend match, whatever the variable is called.
  const Launch& career = launch("friend");
  for (const auto& log : kLogs) {
    SCOPED_TRACE(log.name);
    answer(career, log.data);
    ASSERT_TRUE(start(career));
    toCommentary();
    ASSERT_TRUE(waitFor("result jieshu000", 60));
    EXPECT_EQ(text("home score"), log.home);
    tap("result jieshu000");
    step(0.2f);
    // Stops the test on failure, because the next log has to start from this screen.
    ASSERT_TRUE(isBack());
  }
}

TEST_F(Launcher, AnswersWithoutAMatchStayOnTheScreen) {
  for (const char* missing : {"matchLog", "statistics"}) {
    answer(launch("friend"), format(R"({"%s":null})", missing));
    ASSERT_TRUE(start("friend"));
    step(0.2f);
    EXPECT_TRUE(shows("data error")) << missing;
    EXPECT_TRUE(isBack());
    // The error is told by a message alone; the screen that started the match is not called back.
    EXPECT_EQ(screen->calls, 0);
  }
}

TEST_F(Launcher, AMatchThatNobodyCanPlayIsNotKeptQuiet) {
  answer(launch("stage"), R"({"luaMatchStatus":1,"matchLog":null})");  // the scripts do not know this kind
  start("stage");
  step(0.2f);
  EXPECT_TRUE(shows("data error"));
  EXPECT_TRUE(isBack());
}

TEST_F(Launcher, AMatchWithoutAnIdLeadsBackBeforeTheKickOff) {
  answer(launch("euro ladder"));
  ASSERT_TRUE(MatchCommon::getInstance()->startCSEULadderPvpMatch(screen, -1, {}));
  ASSERT_TRUE(waitFor("data error", 5));
  step(2);
  EXPECT_TRUE(isBack());
}

TEST_F(Launcher, FaultyScriptsLeaveTheMatchToTheGame) {
  // The script fails after it has pushed a scene of its own. That scene has to be removed before
  // the native match opens, which the depth of 2 checks: the screen and one match above it.
  useScript("function enterMatch(text) pushScene(newScene())  error('broken') end");
  expectWarning("broken");
  expectWarning("the match scripts do not play the match");
  answer(launch("career"), R"({"luaMatchStatus":1})");
  start("career");
  toCommentary();
  EXPECT_EQ(stage::depth(), 2);
}

TEST_F(Launcher, ScriptsThatFailInTheMiddleLeadBack) {
  // Here enterMatch returns 1, so the match already belongs to the scripts when they fail a second
  // later on the undefined "nobody". There is no change to the native view any more, only the way
  // back.
  useScript(
      "function enterMatch(text)\n"
      "  local scene = newScene()  scene:text('kick-off', 320, 500, 40)  pushScene(scene)\n"
      "  scene:after(1, function() nobody.plays = 1 end)  return 1 end");
  expectWarning("nobody");
  answer(launch("career"), R"({"luaMatchStatus":1})");
  start("career");
  step(0.5f);
  EXPECT_TRUE(shows("kick-off"));
  step(1);
  EXPECT_TRUE(isBack());
}

}  // namespace
