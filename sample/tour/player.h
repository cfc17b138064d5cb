#pragma once
#include "sample/tour/album.h"
#include "sample/tour/finger.h"

namespace sample {

// Plays by a script, step after step; after the first fault nothing more is done. Each page that stands
// for a moment gets its picture.
class Player {
 public:
  Player(Game& game, Album& album);

  void tap(const std::string& what, int which = 1);  // waits for it, too
  void tapPart(const std::string& whole, const std::string& part);
  void scrollTo(const std::string& what, const std::string& list);
  void turnBack(const std::string& pages);
  void closeNotices(const std::string& but);  // that lie over the home screen after a login, until one of this class
  // To a screen of this class, which may close by itself, like a download that is over.
  void setGoal(const std::string& screen) { goal_ = screen; }
  void arrive();  // waits for it, and takes its picture
  void type(const std::string& box, const std::string& text);
  void waitFor(const std::string& what, float seconds = 30);
  void tapOn(const std::string& what, const std::string& until);  // again and again
  void watch(float seconds);
  void picture();      // of the present page at once, if it has none yet
  void keep();         // the same, even if it looks like another one
  void followGuide();  // taps where the tutorial points, as long as it does
  bool sees(const std::string& what) const { return !seen::find(what).empty(); }

  const std::string& fault() const { return fault_; }

 private:
  void fail(const std::string& fault);
  bool isFaulty() const { return !fault_.empty(); }
  Game& game_;
  Album& album_;
  Finger finger_;
  std::string fault_, shown_, goal_;
  bool hasCome_ = false;  // the goal, since the last tap
  float calm_ = 0;        // how long the same has been shown
};

}  // namespace sample
