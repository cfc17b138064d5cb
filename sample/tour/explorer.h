#pragma once
#include <deque>

#include "sample/tour/rover.h"

namespace sample {

// Finds every screen that can be reached by taps. Each thing that answers a finger is noted with the way to it, and
// tried once on the page where it stands; things that are alike only as long as they lead to something new. What
// earlier taps have put out of reach (the clan was left, the money is spent) is tried again with a new club.
class Explorer {
 public:
  // "enter" leads from the start of the program to the game, after a tap has ended it or logged out.
  Explorer(Game& game, Album& album, std::function<std::string()> enter);

  // Starts at the home screen and ends there when nothing is untried, or anywhere after so many taps. The answer is the
  // fault that ended it; "" when it went well.
  std::string run(const std::string& home, int taps);
  void avoid(const std::string& name) { avoided_.insert(name); }  // a thing that is never tapped
  void keepClub() { mayStartAnew_ = false; }
  // Tries the things of a page in another order for each number above 0, and ends as soon as it has found enough.
  void search(unsigned order, std::function<bool()> hasFound);

 private:
  struct Kin {  // things that are alike
    std::set<std::string> ledTo;
    int repeats = 0;
  };
  struct Task {
    std::string place;
    Route route;         // its last step is the task
    Route asFound;       // a shorter way may lead to the same page of another card
    Kin *kin, *cousins;  // at its place, and on all pages of its screen
    bool isWayOut = false;
    enum { Open, Missed, Idle, Done } state = Open;  // missed: with this club; idle: its tap opened nothing
    int misses = 0, tries = 0;
    std::string opened{};  // a screen
  };

  std::string place() const;
  bool isPicking() const { return pickers_.contains(rover_.view().screen); }
  std::vector<Thing> things() const;  // in the order in which they are tried
  void note();
  void noteWay();
  void shorten(Route& route) const;
  static bool isDull(const Task& task);
  Task* taskHere();
  Task* nextTask();
  bool takeUpMissed();
  void miss(Task& task);
  void carryOut(Task& task);
  void takeChoice(const std::string& picker);

  Rover rover_;
  std::set<std::string> avoided_{"ask again"};                  // which comes only where an answer was lost
  std::deque<Task> tasks_;                                      // in the order found
  std::map<std::string, std::map<std::string, Task*>> placed_;  // by place and thing
  std::map<std::string, Kin> kin_;                              // by place or screen, and what they have in common
  std::map<int, Route> ways_;      // the shortest to each page: jumps from other features depend on the moment
  std::set<std::string> tabs_;     // the same on all pages of their screen
  std::set<std::string> pickers_;  // screens that hand a choice back to their opener
  bool mayStartAnew_ = true;
  unsigned order_ = 0;
  std::function<bool()> hasFound_ = [] { return false; };
  size_t reach_ = 0;  // screens so far from home are looked into
};

}  // namespace sample
