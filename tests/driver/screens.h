#pragma once
#include <set>
#include <string>
#include <vector>

#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

class Pop;

// The loops over all registered screens.
namespace loops {

// Runs a test for each registered screen. Such a loop can be in any file:
//
//   using loops::Screens;
//
//   TEST_P(Screens, ShowSomething) {
//     open();
//     EXPECT_FALSE(texts().empty());
//   }
//
// ./test runs a loop with sanitizers, unless tools/tests.sh lists it.
class Screens : public GameTest, public testing::WithParamInterface<const Screen*> {
 public:
  Screens();
  static bool isPreparedByTaps();  // such a screen does not send its requests again
  // Logs in again at the time at which each test begins, with a new club. "prepare" changes the club first, in Lua.
  void beginAnew(const std::string& prepare = "");
  void open();
  void openRefreshed();                         // as in the home scene, which loads missing data again
  void pass(float seconds, float step = 0.5f);  // without drawing, and in long steps
  static void comeBack(Node& page);             // reloads the page, as when the player turns back to its icon
  // The nodes over the page that take its touches: pops, and the covers of draws and animations.
  static std::vector<Weak<Node>> covers();
  // Describes a cover that has appeared since "before" and does not close on the back key. Returns "" if all covers
  // close; searches and animations may do so at their end.
  std::string staysOver(const std::vector<Weak<Node>>& before);
  void tapEverywhere();
  // Answers a new question with "yes". "before" has the controls that could be tapped before the question appeared.
  // Does nothing if the question also asks for an amount.
  void answerQuestion(const std::vector<Node*>& before);
  static bool saysYes(const Node* control);
  // The control with which a player answers a pop's question: "yes", or something that he chooses there first. Null:
  // the pop only shows something.
  Node* answerTo(const Pop& question, bool chooses);
  void tapAndType(Vec place);  // if the tap opens an edit box with a number, types the next higher number
  std::vector<TestNet::Request> sentSince(size_t asked);  // the requests from number "asked" on
  // Returns the first command that has changed the club, from request number "asked" on, or "".
  std::string orderSince(size_t asked);
  // Returns the indices of the controls to tap. Of controls that look alike this is only the last one, since the first
  // is often chosen already. Lists are included, and are tapped in their middle. With ALL_CHOICES=1 returns all
  // indices.
  static std::vector<size_t> someOf(const std::vector<Node*>& controls);
  // The visible texts and pictures with their positions, each relative to the nearest parent that has a name. Without
  // times, the light that circles a portrait, and toasts.
  static std::set<std::string> sight();
  static std::string shownOn(const Node& node);  // the node's own text and picture
  std::set<std::string> sightAfter(float seconds);
  static std::set<std::string> without(std::set<std::string> all, const std::set<std::string>& known);
};

}  // namespace loops
