#pragma once
#include <functional>
#include <map>

#include "sample/tour/album.h"
#include "sample/tour/finger.h"
#include "sample/tour/view.h"

namespace sample {

// A tap, and where it is made.
struct Step {
  std::string screen;
  int page = 0;  // its number in the album
  std::string id, like;
  bool isInPop = false;
  std::string after{};  // the tap that brought it up, where the same button serves several: a building's, for instance
  bool isOnEveryPage = false;

  bool isSame(const Step& other) const { return screen == other.screen && id == other.id && after == other.after; }
};
using Route = std::vector<Step>;  // from the home screen on; each step but the last opens the screen of the next

// Moves through the game by taps, and learns how: which tab or switch brings a thing into view, and what leaves a
// screen. After the first fault it does nothing more.
class Rover {
 public:
  // "enter" leads from the start of the program to the game, after a tap has ended it or logged out.
  Rover(Game& game, Album& album, std::function<std::string()> enter);
  void begin(const std::string& home, int taps);
  std::function<void()> onLook;  // whenever the view may have changed

  bool tap(const std::string& id);  // false: the finger does not reach it
  bool goTo(const Route& route);    // until the thing of its last step is in view
  void goHome();
  void startAnew();  // with the club as it was at first

  const View& view() const { return view_; }
  int page() const { return page_; }
  Step stepTo(const Thing& thing) const;
  const Route& trail() const { return trail_; }  // what has opened the present screen
  bool isOnAWayFromHome() const { return trail_.empty() || trail_.front().screen == home_; }
  bool canGoOn() const { return fault_.empty() && taps_ > 0; }
  const std::string& fault() const { return fault_; }

 private:
  void arrive(const std::string& how);
  void restart();
  void waitForAnother();  // screen, some time at most
  bool touch(const std::string& id);
  void learn(const View& before, const Step& step, Thing::Kind kind);
  void learnSwitch(const View& before, const Step& step, Thing::Kind kind);
  void backTo(size_t length);
  bool drag(const Thing& scroller, float way);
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
  std::vector<Weak<Node>> beneath_;                 // the screens of the trail's steps
  std::set<std::pair<int, std::string>> scrolled_;  // pages, by who opened them
  std::map<std::string, std::string> cameAfter_;    // by thing of the present screen
  // All by screen and thing.
  using Key = std::pair<std::string, std::string>;
  std::map<Key, std::vector<std::string>> switches_;  // the taps with which it came or went, the likeliest first
  std::set<Key> exits_;
  std::map<std::tuple<size_t, int, std::string>, int> leftBy_;  // tries on the present way, by depth and page
};

// Lets time go by until nothing changes any more. False when the game still takes no touches after long.
bool settle(Game& game);

}  // namespace sample
