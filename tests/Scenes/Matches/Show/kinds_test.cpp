// Every kind of match, from its start to its way back.
#include "Scenes/Matches/Show/ShownTeams.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/audio/audio.h"
#include "engine/base/json.h"
#include "engine/scene/backkey.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// Runs each test once for every entry of launches(), which holds the start of a match, the request
// expected from it and the responses to play.
class Kinds : public Launcher, public testing::WithParamInterface<Launch> {
 protected:
  // Most ways back end on the screen that started the match. A kind with "next" goes on to the
  // choice of a club instead, and a depth of 1 proves that no match is left beneath it.
  void expectBack() {
    step(0.2f);
    if (kind().next) {
      EXPECT_TRUE(waitFor("club 3", 5)) << "the new team chooses its club";
      EXPECT_EQ(stage::depth(), 1);
    } else {
      EXPECT_TRUE(isBack());
    }
  }
};

TEST_P(Kinds, EachMatchSendsItsParametersAndShowsARefusal) {
  const Launch& kind = GetParam();
  const std::string command = std::to_string(kind.command);
  net().answer(command, R"({"code":500,"msg":"no match today"})");
  ASSERT_TRUE(start(kind));
  Json::Value sent = net().last(command);
  // These two belong to the login and not to the match, so they are removed before the exact
  // comparison.
  sent.removeMember("uid");
  sent.removeMember("token");
  EXPECT_EQ(compactJson(sent), kind.parameters);
  EXPECT_EQ(model().getLuaMatchTypeName(), kind.luaTypeName);
  step(0.2f);
  // Depending on its kind, a match reports a refusal as a toast or by calling back the screen that
  // started it.
  EXPECT_TRUE(shows("no match today") || caller.calls == 1);
  EXPECT_TRUE(isBack());
}

// A kind can have a response for the scripts, one for the native match, or both. With both, the
// scripted match has to lead back first, since the native one starts from the same screen.
TEST_P(Kinds, EachMatchCanBePlayedAndLeadsBack) {
  const Launch& kind = GetParam();
  ASSERT_TRUE(kind.native || kind.scripted);
  if (kind.scripted) {
    useScript();
    answer(kind.command, kind.scripted);
    ASSERT_TRUE(start(kind));
    ASSERT_TRUE(waitFor("tiaoguo000", 2));
    EXPECT_EQ(parseJson(model().getLuaMatchData())["matchTypeName"], kind.luaTypeName);
    step(3);
    EXPECT_EQ(audio::music(), "match.mp3");
    tap("tiaoguo000");
    step(1);
    EXPECT_TRUE(shows("2/1"));
    tap("jieshu000");
    expectBack();
  }
  if (!kind.native) return;
  play(kind.name);
  EXPECT_EQ(model().getCode(), 200);
  if (kind.end == Launch::Result || kind.end == Launch::Pages) {
    toResult();
    EXPECT_EQ(text("home score"), "2");
  }
  if (*kind.shows) EXPECT_TRUE(shows(kind.shows));
  // Indexed by kind.end, so the buttons must stay in the order of its values. Nothing has no
  // button here and must not be used as an index.
  constexpr const char* kWayOut[] = {"result jieshu000", "jieshu000", "jieshu"};
  if (kind.end != Launch::Nothing) tap(kWayOut[kind.end]);
  EXPECT_FALSE(has("jieshu"));
  expectBack();
}

INSTANTIATE_TEST_SUITE_P(All, Kinds, testing::ValuesIn(launches()), [](const auto& info) {
  // GoogleTest allows no spaces in the names of tests: "legend review" becomes "legendreview".
  // Names that differ only in spaces would collide.
  std::string name = info.param.name;
  std::erase(name, ' ');
  return name;
});

// ---- the player gets back, whatever the response contains and the scripts do

TEST_F(Launcher, AMatchWithAnOddLogStillEndsAndLeadsBack) {
  // The expected score is atkScore, whatever the list contains: "cut off" ends with 1 although its
  // second entry has no list, and "out of order" with 2 although id 1 comes twice and the times
  // run backwards.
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
  for (const auto& log : kLogs) {
    SCOPED_TRACE(log.name);
    play("friend", log.data);
    toCommentary();
    ASSERT_TRUE(waitFor("result jieshu000", 60));
    EXPECT_EQ(text("home score"), log.home);
    tap("result jieshu000");
    step(0.2f);
    ASSERT_TRUE(isBack());
  }
}

TEST_F(Launcher, OpponentsTakeTheirPositionsFromTheResponseAndFriendsItsOrder) {
  const struct {
    const char* name;
    int place;  // position of the goalkeeper, who is last in the response
  } cases[] = {{"world rank", 1},    {"eliteDay", 1},     {"peak", 1},  {"business cell", 1},
               {"legend review", 1}, {"legend story", 1}, {"friend", 2}};
  for (const auto& [name, place] : cases) {
    // The goalkeeper has position 1 but comes second in the list. A mode that reads positions puts
    // him at place 1, one that goes by the order at place 2.
    play(name, R"({"oppPlayerList":{"formatId":8,"playerList":[{"playerId":10030203,"position":3},
                                                               {"playerId":10030201,"position":1}]}})");
    const PlayerInstanceVo* keeper = model().away.players.at(place);
    ASSERT_TRUE(keeper) << name;
    EXPECT_EQ(keeper->getPlayerId(), 10030201) << name;
    // Place 12 lies beyond the eleven, so it is filled only if substitutes are included.
    EXPECT_TRUE(ShownTeams(model(), kind(), ShownTeams::Commentary).home.players.has(12))
        << "substitutes may score, too: " << name;
    screen = show(make<Layer>());
  }
}

TEST_F(Launcher, ATapOnAPlayerSkipsTheRestOfHisTeamsIntroduction) {
  play("friend");
  const std::string keeper = clubSquad().lineup().at(1)->getName();
  ASSERT_TRUE(waitFor(keeper, 5));
  step(2);
  const Node& head = *node(keeper);
  tapAt(head.toWorld(head.size().middle()));
  step(0.7f);
  EXPECT_FALSE(has(keeper)) << "the other side is shown";
}

// These matches begin without a tap, when an opponent has been found.
TEST_F(Launcher, TheClubHasToBeLoadedAgainAfterAMatchWithoutAResponse) {
  net().trouble("", TestNet::Trouble::Silence);
  for (const char* name : {"ladder", "peak", "nation"}) {
    // Cleared in each round, or the flag left by one kind would let the next one pass.
    user().setDoubtful(false);
    ASSERT_TRUE(start(name));
    step(0.2f);
    EXPECT_TRUE(user().getDoubtful()) << name;
  }
}

TEST_F(Launcher, AResponseWithoutItsMatchDataStartsNoMatch) {
  for (const char* missing : {"matchLog", "statistics", "oppPlayerList"}) {
    step(4);  // until the previous toast has gone
    play("friend", formatted(R"({"%s":null})", missing));
    EXPECT_TRUE(shows("data error")) << missing;
    EXPECT_TRUE(isBack());
    EXPECT_EQ(caller.calls, 0);
  }
}

// Counts how often the screen it belongs to is entered. It is entered once when added to the
// running screen, and again when that screen returns.
struct Visits : Node {
  int count = 0;
  void onEnter() override {
    Node::onEnter();
    ++count;
  }
};

TEST_F(Launcher, GainsOfAMatchCountEvenIfItsScriptsAreFaulty) {
  const Visits* visits = screen->add(make<Visits>());
  // The script pushes a scene of its own before it fails, so the game has to remove that scene as
  // well as report the error.
  useScript("function enterMatch(text) pushScene(newScene())  error('broken') end");
  expectWarning("broken");
  expectWarning("the scripts could not start the match");
  play("career", R"({"luaMatchStatus":1})");
  EXPECT_TRUE(shows("data error"));
  EXPECT_TRUE(isBack());
  EXPECT_EQ(visits->count, 2) << "the screen is reloaded after the match";
  EXPECT_EQ(user().teamInfo.getTili(), 44);
}

TEST_F(Launcher, MatchScriptsThatFailDuringAMatchLeadBack) {
  // enterMatch succeeds and returns 1. The error comes a second later in a timer, where "nobody"
  // is nil, so the game has to end a match that is already running.
  useScript(
      "function enterMatch(text)\n"
      "  local scene = newScene()  scene:text('kick-off', 320, 500, 40)  pushScene(scene)\n"
      "  scene:after(1, function() nobody.plays = 1 end)  return 1 end");
  expectWarning("nobody");
  play("career", R"({"luaMatchStatus":1})");
  step(0.3f);
  EXPECT_TRUE(shows("kick-off"));
  EXPECT_TRUE(pressBackKey()) << "the back key does not leave a match";
  step(1);
  EXPECT_TRUE(isBack());
}

}  // namespace
