#pragma once
#include <deque>

#include "sample/tour/rover.h"

namespace sample {

// Finds every screen that can be reached by taps. It notes each thing that reacts to touches, with the route to it, and
// tries it once on its page. Things that are alike are only tried while they lead to something new. Some things can no
// longer be reached after earlier taps, for example because the money is spent. They are tried again with a new club.
class Explorer {
 public:
  // "enter" leads from the start of the program into the game. It is called after a tap has ended the game or logged
  // out.
  Explorer(Game& game, Album& album, std::function<std::string()> enter);

  // Starts at the home screen. Ends there when everything has been tried, or on any screen after this number of taps.
  // Returns the fault that has ended it, or "".
  std::string run(const std::string& home, int taps);
  void avoid(const std::string& name) { avoided_.insert(name); }  // a thing that is never tapped
  void keepClub() { mayStartAnew_ = false; }
  // Changes the order in which the things of a page are tried, for each "order" above 0. run() ends as soon as
  // hasFound() returns true.
  void search(unsigned order, std::function<bool()> hasFound);

 private:
  struct Kin {  // the results of tapping things that are alike
    std::set<std::string> ledTo;
    int repeats = 0;
  };
  struct Task {
    std::string place;
    Route route;    // the last step is the thing to try
    Route asFound;  // used again after a failure, since the shorter "route" may lead to the same page of another card
    Kin *kin, *cousins;  // things that are alike: on the same page, and on all pages of the screen
    bool isWayOut = false;
    enum { Open, Missed, Idle, Done } state = Open;  // Missed: failed with this club; Idle: the tap opened nothing
    int misses = 0, tries = 0;
    std::string opened{};  // the screen that the tap has opened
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
  std::set<std::string> avoided_{"ask again"};                  // "ask again" appears only after a response was lost
  std::deque<Task> tasks_;                                      // in the order in which they were found
  std::map<std::string, std::map<std::string, Task*>> placed_;  // by page and thing
  std::map<std::string, Kin> kin_;  // by page or screen, and by what the things have in common
  std::map<int, Route> ways_;       // shortest route to each page
  std::set<std::string> tabs_;      // things that change the page, and are the same on all pages of their screen
  std::set<std::string> pickers_;   // screens where the player chooses something for the screen before
  bool mayStartAnew_ = true;
  unsigned order_ = 0;
  std::function<bool()> hasFound_ = [] { return false; };
  size_t reach_ = 0;  // screens up to this distance from the home screen are explored at present
};

}  // namespace sample
