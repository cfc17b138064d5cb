#pragma once
#include <map>
#include <random>

#include "sample/tour/view.h"
#include "tests/Scenes/Start/Login/road.h"

// A player who does unexpected things: he taps anything, twice or two things in one frame, types odd texts, presses the
// back key, leaves and returns a month later, while the network fails in every way. All of it follows from the seed.
// Afterwards, with the network back, there must be a way out of every screen, and nothing may be left in memory.
//
//   RANDOM_SEEDS=1-500 RANDOM_ACTIONS=400 build/sanitize/tests --gtest_filter='*RandomPlayer*'
//
// plays longer. RANDOM_LOG=1 prints each action before it is done, for a seed that crashes the program.
class RandomPlayer : public Road, public testing::WithParamInterface<int> {
 public:
  static std::vector<int> seeds();
  static int actionsWanted(int usually);

 protected:
  RandomPlayer() : chance_(static_cast<unsigned>(GetParam())) {}

  void begin();  // at the login, in the tutorial, in a match or at home
  void play(int actions);
  void leave();  // finds a way to the home screen or the login
  void expectNothingStays();
  // Only taps things, and leaves the network alone. May stop early, at the home screen.
  void explore(int taps);
  // Opens a screen over the home screen. Returns false if it can't be opened there, such as a scene.
  bool visit(const Ref<Node>& made);
  void goHome(Account account);  // from a new start, through the login
  void note(const std::string& action);
  bool isFaulty() const { return faulty_; }

 private:
  struct Action;
  static const Action kActions[];

  int below(int limit) { return limit > 0 ? static_cast<int>(chance_() % static_cast<unsigned>(limit)) : 0; }
  bool oneIn(int count) { return below(count) == 0; }
  void fail(const std::string& fault);
  Node* anything();
  const sample::Thing* somethingNew(const sample::View& view);
  std::string nameOf(Node* node) const { return node ? seen::describe(*node) : "nothing"; }

  // ---- what it does
  void tapAnything();
  void tapSomethingNew();
  void tapTwice();
  void tapTwoAtOnce();
  void dragAnything();
  void holdAndWait();
  void typeOddly();
  void pressBack();
  void goAway();
  void jumpInTime();
  void changeNetwork();
  void loseContext();
  void startMatch();
  void logOut();
  void wait();

  // ---- what has to hold
  void check();
  void findDoubles();
  bool isLocked();
  bool isOut() {
    for (const char* place : {"more", "enter001_1t", "choose club", "team name"})
      if (canTapQuietly(place)) return true;
    return false;
  }
  bool canTapQuietly(const std::string& what) { return has(what) && canTap(what); }
  void makePeace();
  void startAgain();

  std::mt19937 chance_;
  std::vector<std::string> story_;
  std::map<std::string, int> tapped_;  // number of taps, by screen and control
  Weak<Node> stand_;                   // a visited layer that only holds a part of a screen, and so has no way back
  bool faulty_ = false;
  size_t sentBefore_ = 0;  // number of requests before the responses were held back
  bool held_ = false;
};
