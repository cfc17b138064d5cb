#pragma once
#include <vector>

#include "Scenes/Matches/Show/MatchCommon.h"
#include "tests/driver/game_test.h"

// Counts the callbacks of a match's start, for any model.
struct Caller : Object {
  int calls = 0;
  void called() { ++calls; }
  struct Done {
    Caller* to = nullptr;
    template <class M>
    operator Call<M&>() const {
      return {to, &Caller::called};
    }
  };
};
#define STARTS(...) []([[maybe_unused]] Node* screen, [[maybe_unused]] Caller::Done done) { return __VA_ARGS__; }

// One way to start a match: the request that it sends, and the "data" of successful responses with the mode's own
// members. Each feature adds its rows in its own tests (see tests/Scenes/Leagues/Ladder), and kinds_test.cpp plays them
// all. These words stand for the members that all modes have in common:
//   $home, $away  the players of a side          $eleven      {"formatId", "playerList"} of the opponent
//   $log          a log that ends 2:1            $statistics  with its three goals
//   $playback     "matchLog" and "statistics"    $played      "luaMatchvo" with that log
//   $totals       a team's level, experience, coin and stamina, as in "teaminfo"
struct Launch {
  const char* name;
  bool (*start)(Node* screen, Caller::Done done);
  int command;
  const char* parameters = "{}";  // as they are sent, sorted by name
  const char* luaTypeName = "";
  const char* native = nullptr;    // null: only the scripts play this match
  const char* shows = "";          // a text that the result shows
  const char* scripted = nullptr;  // null: the scripts never play this match
  // The last screen of a native match; Pages: those of the match itself.
  enum End { Result, Pages, Sweep, Nothing } end = Result;
};

struct Launches {
  Launches(std::initializer_list<Launch> more);
};
const std::vector<Launch>& launches();  // sorted by name

// Returns a successful response with this data. Members of "more" replace those of "data"; null removes one.
std::string matchAnswer(const std::string& data, const std::string& more = "{}");

// Fixture with a screen that starts matches.
class Launcher : public GameTest {
 public:
  // Installs the sample's match scripts, with "text" in place of main.lua if it is given.
  static void useScript(const std::string& text = "");

 protected:
  Launcher() : screen(show(make<Layer>())) {}
  const Launch& launch(const std::string& name);
  bool start(const Launch& launch) { return launch.start(screen, {&caller}); }
  bool start(const std::string& name) { return start(launch(name)); }
  // Starts a match with its native response, or with the scripted one if it has no other, changed by "more". The
  // response has arrived when this returns.
  void play(const std::string& name, const std::string& more = "{}");
  void answer(int command, const std::string& data, const std::string& more = "{}") {
    net().answer(std::to_string(command), matchAnswer(data, more));
  }
  template <class M = MatchModel>
  M& model() {
    return *MatchCommon::getInstance()->model<M>();
  }

  static const MatchKind& kind() { return MatchCommon::getInstance()->kind(); }

  // Passes the scenes before the kick-off and waits for the commentary.
  void toCommentary();
  // Skips the commentary, so that the result is shown.
  void toResult();
  bool isBack() const { return stage::depth() == 1 && stage::running() == screen->parent(); }
  Layer* screen;
  Caller caller;
};
