#pragma once
#include <functional>
#include <map>

#include "sample/tour/album.h"
#include "sample/tour/finger.h"
#include "sample/tour/view.h"

namespace sample {

// Finds every screen that can be reached by taps. Each thing that answers a finger is tried once on the page where it
// stands, of things that are alike and lead to the same place only two. It knows a page again by what it shows and
// remembers what led where, so it finds back to whatever is still untried.
class Explorer {
 public:
  // "enter" leads from the start of the program to the game, after a tap has ended it or logged out.
  Explorer(Game& game, Album& album, std::function<std::string()> enter);

  // Starts anywhere and ends at the home screen when nothing is untried, or after so many taps. The answer is the fault
  // that ended it; "" when it went well.
  std::string run(const std::string& home, int taps);
  void avoid(const std::string& name) { avoided_.insert(name); }  // a thing that is never tapped

 private:
  struct Page {
    std::string screen;
    std::set<std::string> untried, usable;                  // the latter: the finger has reached them
    int sought = 0;                                         // steps taken towards it since it was last seen
    std::map<std::string, int> ledTo;                       // the page, by thing
    std::map<std::string, std::vector<std::string>> alike;  // the place, by what the things have in common
  };

  std::string arrive(const std::string& how);
  void note(Page& page) const;
  void scrollThrough(Page& page);
  bool bringIntoView(const std::string& id);
  bool isDull(const Page& page, const Thing& thing) const;
  std::string untriedHere();
  std::string wayToUntried();  // the first tap of it
  std::string wayBack(int turn) const;
  std::string use(const std::string& id);
  bool touch(const Thing& thing);
  bool drag(const Thing& scroller, float way);
  std::string leaveByKey();

  Game& game_;
  Album& album_;
  std::function<std::string()> enter_;
  Finger finger_;
  std::set<std::string> avoided_;
  std::map<int, Page> pages_;  // by their number in the album
  std::string home_;
  View view_;
  int here_ = 0;
};

// Lets time go by until nothing changes any more. False when the game still takes no touches after long.
bool settle(Game& game);

}  // namespace sample
