#pragma once
#include <vector>

#include "Scenes/Matches/Show/MatchCommon.h"
#include "tests/driver/game_test.h"

// Counts how often a start calls back, whatever its model.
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

// One way to start a match: what it asks for, and the "data" of its good answers, with the mode's own members. Each
// feature adds its rows in its own tests (see tests/Scenes/Leagues/Ladder), and kinds_test.cpp plays them all. What all
// modes have in common is written short:
//   $home, $away  the players of a side          $eleven      {"formatId", "playerList"} of the opponent
//   $log          a log that ends 2:1            $statistics  with its three goals
//   $playback     "matchLog" and "statistics"    $played      "luaMatchvo" with that log
//   $totals       a team's level, experience, coin and stamina, as in "teaminfo"
struct Launch {
  const char* name;
  bool (*start)(Node* screen, Caller::Done done);
  int command;
  const char* parameters = "{}";  // as they are sent, in the order of their names
  const char* luaTypeName = "";
  const char* native = nullptr;                             // none: only the scripts play it
  const char* shows = "";                                   // a text on its result
  const char* scripted = nullptr;                           // none: they never do
  enum End { Result, Pages, Sweep, Nothing } end = Result;  // of the native answer; Pages: the match's own
};

struct Launches {
  Launches(std::initializer_list<Launch> more);
};
const std::vector<Launch>& launches();  // all, by name

// A whole good answer with this data. The members of "more" take the place of its own; null removes one.
std::string matchAnswer(const std::string& data, const std::string& more = "{}");

// On a screen that starts matches.
class Launcher : public GameTest {
 public:
  // The sample's scripts, or one in their place.
  static void useScript(const std::string& text = "");

 protected:
  Launcher() : screen(show(make<Layer>())) {}
  const Launch& launch(const std::string& name);
  bool start(const Launch& launch) { return launch.start(screen, {&caller}); }
  bool start(const std::string& name) { return start(launch(name)); }
  // With its native answer if it has one, changed by "more". The answer has come when this returns.
  void play(const std::string& name, const std::string& more = "{}");
  void answer(int command, const std::string& data, const std::string& more = "{}") {
    net().answer(std::to_string(command), matchAnswer(data, more));
  }
  template <class M = MatchModel>
  M& model() {
    return *MatchCommon::getInstance()->model<M>();
  }

  static const MatchKind& kind() { return MatchCommon::getInstance()->kind(); }

  // Through the scenes before the kick-off, to the commentary.
  void toCommentary();
  // Skips the commentary and reads the result.
  void toResult();
  bool isBack() const { return stage::depth() == 1 && stage::running() == screen->parent(); }
  Layer* screen;
  Caller caller;
};
