#pragma once
#include <set>
#include <string>
#include <vector>

#include "sample/world/screen.h"
#include "tests/driver/game_test.h"

class Pop;

// The loops over all registered screens.
namespace loops {

// Each registered screen in turn. A loop over all of them can stand in any file:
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
 protected:
  Screens();
  static bool isPreparedByTaps();  // what such a screen has asked, it doesn't ask again by itself
  void open();
  void openRefreshed();                         // as in the home scene, where it asks anew for what it was not told
  void pass(float seconds, float step = 0.5f);  // without pictures, and in long steps
  static void comeBack(Node& page);             // it enters again, as one to whose icon the player has turned
  // What lies over the page and takes its touches: pops, and the covers of draws and animations.
  static std::vector<Weak<Node>> covers();
  // Of what has come there since, what doesn't go by the back key; "": all goes, a search or an animation at its end.
  std::string staysOver(const std::vector<Weak<Node>>& before);
  void tapEverywhere();
  // With yes, when it has come since those nodes were all that a finger reached. How many of something he wants, nobody
  // has said.
  void answerQuestion(const std::vector<Node*>& before);
  static bool saysYes(const Node* control);
  // What he answers to a pop that asks: yes, or something that he chooses there first. None: it only tells.
  Node* answerTo(const Pop& asks, bool chooses);
  void tapAndType(Vec place);            // one more, where a number is asked for
  std::string orderSince(size_t asked);  // the first request from that one on that has changed the club; "": none
  // Which of them to tap: of those that look alike the last, since the first is often chosen already, and the middle of
  // a list. With ALL_CHOICES=1 all.
  static std::vector<size_t> someOf(const std::vector<Node*>& controls);
  // What is seen, and where: the texts and pictures, by the nearest thing above them that has a name. Not the times,
  // the light that goes round a head, and what only tells something for a moment.
  static std::set<std::string> sight();
  std::set<std::string> sightAfter(float seconds);
  static std::set<std::string> without(std::set<std::string> all, const std::set<std::string>& known);
};

}  // namespace loops
