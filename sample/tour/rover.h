#pragma once
#include <functional>
#include <map>

#include "sample/tour/album.h"
#include "sample/tour/finger.h"
#include "sample/tour/view.h"

namespace sample {

// A tap, and the place where it is made.
struct Step {
  std::string screen;
  int page = 0;  // number of the page in the album
  std::string id, like;
  bool isInPop = false;
  // The tap that has shown the button, if several things share it: for example the buttons of a building.
  std::string after{};
  bool isOnEveryPage = false;

  bool isSame(const Step& other) const { return screen == other.screen && id == other.id && after == other.after; }
};
// Begins at the home screen; each step except for the last opens the screen of the next one.
using Route = std::vector<Step>;

// Moves through the game by taps, and learns how: which tab or switch shows a thing, and what leaves a screen. After
// the first fault it does nothing more.
class Rover {
 public:
  // "enter" leads from the start of the program into the game. It is called after a tap has ended the game or logged
  // out.
  Rover(Game& game, Album& album, std::function<std::string()> enter);
  void begin(const std::string& home, int taps);
  std::function<void()> onLook;  // called each time that the view may have changed

  bool tap(const std::string& id);  // false: the thing could not be tapped
  bool goTo(const Route& route);    // until the thing of the last step can be seen; returns whether that worked
  void goHome();
  void startAnew();  // restarts the game with a new club

  const View& view() const { return view_; }
  int page() const { return page_; }
  Step stepTo(const Thing& thing) const;
  const Route& trail() const { return trail_; }  // the steps that have opened the present screen
  bool isOnAWayFromHome() const { return trail_.empty() || trail_.front().screen == home_; }
  bool canGoOn() const { return fault_.empty() && taps_ > 0; }
  const std::string& fault() const { return fault_; }

 private:
  void arrive(const std::string& how);
  void restart();
  void waitForAnother();  // waits some seconds at most for another screen
  bool touch(const std::string& id);
  void learn(const View& before, const Step& step, Thing::Kind kind);
  void learnSwitch(const View& before, const Step& step, Thing::Kind kind);
  void backTo(size_t length);
  bool drag(const Thing& scroller, float amount);
  void scrollThrough();
  bool scrollTo(const std::string& id);
  bool reveal(const std::string& what, int depth);
  bool shows(const std::string& what) const;
  bool bringUp(const Step& step, bool onItsPage);
  bool take(const Step& step);
  size_t stepsMade(const Route& route) const;
  void leave();
  void leaveByKey();

  Game& game_;
  Album& album_;
  std::function<std::string()> enter_;
  Finger finger_;
  std::string home_, fault_;
  int taps_ = 0;
  View view_;
  int page_ = 0;
  Route trail_;
  std::vector<Weak<Node>> beneath_;  // for each step of the trail, the screen on which it was made
  // Pages whose lists were scrolled through, with the screen that has opened them.
  std::set<std::pair<int, std::string>> scrolled_;
  std::map<std::string, std::string> cameAfter_;  // for things of the present screen, the tap that has shown them
  // The keys of these are screen and thing.
  using Key = std::pair<std::string, std::string>;
  // Taps that have shown or hidden the thing, the most promising first.
  std::map<Key, std::vector<std::string>> switches_;
  std::set<Key> exits_;
  std::map<std::tuple<size_t, int, std::string>, int> leftBy_;  // number of attempts to leave: by depth, page and thing
};

// Waits until nothing changes any more. Returns false if the game still blocks touches after a long time.
bool settle(Game& game);

}  // namespace sample
