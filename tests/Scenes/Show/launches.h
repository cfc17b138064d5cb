#pragma once
#include <span>

#include "Scenes/Show/MatchCommon.h"
#include "tests/driver/game_test.h"

// One way to start a match, and what it asks the server for.
struct Launch {
  const char* name;
  bool (*start)(MatchCommon& matches, Node* layer, Call<> done);
  int type, command;
  const char* parameters;
  const char* luaTypeName = "";
};
std::span<const Launch> launches();  // all
// A good answer with both teams, a log and its statistics, whatever the kind; "more" comes into its data.
std::string anyMatch(const Launch& launch, const std::string& more = "{}");

// On a screen that starts matches.
class Launcher : public GameTest {
 protected:
  struct Screen : Layer {
    int calls = 0;
    void called() { ++calls; }
  };
  Launcher() : screen(show(make<Screen>())) {}
  const Launch& launch(const std::string& name);
  bool start(const Launch& launch) {
    return launch.start(*MatchCommon::getInstance(), screen, {screen, &Screen::called});
  }
  bool start(const std::string& name) { return start(launch(name)); }

  void answer(const Launch& launch, const std::string& more = "{}") {
    net().answer(std::to_string(launch.command), anyMatch(launch, more));
  }
  // Through the scenes before the kick-off, to the commentary.
  void toCommentary();
  // Skips the commentary and reads the result.
  void toResult();
  bool isBack() const { return stage::depth() == 1 && stage::running() == screen->parent(); }
  // The sample's scripts, or one in their place.
  void useScript(const std::string& text = "");
  Screen* screen;
};
