#pragma once
#include "sample/tour/album.h"
#include "sample/tour/finger.h"

namespace sample {

// Plays the game step by step, as a script tells it. After the first fault the other steps do nothing. Each page that
// stays for a moment gets a picture in the album.
class Player {
 public:
  Player(Game& game, Album& album);

  void tap(const std::string& what, int which = 1);  // also waits until it is there
  void tapPart(const std::string& whole, const std::string& part);
  void scrollTo(const std::string& what, const std::string& list);
  void turnBack(const std::string& pages);
  // Closes what covers the home screen after a login, until a screen of this class is there.
  void closeNotices(const std::string& but);
  // Sets the class of the screen to reach. It may close again automatically, as a finished download does.
  void setGoal(const std::string& screen) { goal_ = screen; }
  void arrive();  // waits for the screen of setGoal(), and takes its picture
  void type(const std::string& box, const std::string& text);
  void waitFor(const std::string& what);
  void tapOn(const std::string& what, const std::string& until);  // taps "what" repeatedly until "until" is there
  void watch(float seconds);
  void picture();      // takes a picture of the present page if there is none yet
  void keep();         // takes a picture even if the page looks like another one
  void followGuide();  // taps where the tutorial points, until it ends
  bool sees(const std::string& what) const { return !seen::find(what).empty(); }

  const std::string& fault() const { return fault_; }

 private:
  void fail(const std::string& fault);
  bool isFaulty() const { return !fault_.empty(); }
  Game& game_;
  Album& album_;
  Finger finger_;
  std::string fault_, shown_, goal_;
  bool hasCome_ = false;  // whether the goal has been seen since the last tap
  float calm_ = 0;        // seconds since the screen has last changed
};

}  // namespace sample
