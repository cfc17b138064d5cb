#pragma once
#include <span>
#include <string>
#include <vector>

#include "sample/world/account.h"

// What the tour cannot find out by trying. A feature says it in its errands.cpp:
//   static const sample::Errands kErrands{{
//       {"DevelopPop", "lineup001, 顾长风, infoSheet>develop, develop 1"},
//       {"OutOfMoneyPop", "zhaomu_icon, draw 3, Button_3", "club.diamond = 0"},
//   }};
//   static const sample::NoWay kNoWay{{"OldLayer", "OldPop"}, "the new screens have taken their place"};
namespace sample {

class Album;
class Game;

// The way to a screen that takes several fitting choices or a club in a certain state, from the home screen.
struct Errand {
  const char* screen;  // its class
  // What is tapped, parted by ", ": "name", "row/part of it", "list>row" (it is scrolled to), or "<pages" (a page
  // back). "@Door" opens a screen to which no control leads. None: the screen comes by itself after the login.
  const char* taps;
  const char* before = "";             // Lua: what has become of the fresh club before the login
  Account account = Account::Veteran;  // or the manager
  bool logsOut = false;                // on the way
  std::string feature{};               // the folder in which it is registered
};

struct Errands {
  explicit Errands(std::vector<Errand> errands, const char* file = __builtin_FILE());
  static std::span<const Errand> all();  // by feature
};

// A hub for which the game has no button, but all that lies behind it. For the tour its door stands on the home
// screen: it is tried like a button there, and errands begin with it.
//   static const sample::SideDoor kHub{"CsEuroCupLayer"};
struct SideDoor {
  explicit SideDoor(const char* screen);
  static const std::vector<std::string>& all();  // as they are tapped: "@CsEuroCupLayer"
};

// Registered screens to which no control leads, by class. Any other one that the tour does not meet is a fault.
struct NoWay {
  NoWay(std::vector<const char*> screens, const char* why);
  static const char* to(const std::string& screen);  // why there is none; null when there is to be one
};

// Begins after the login and ends with the screen's picture. Answers the fault, or "".
std::string runErrand(Game& game, Album& album, const Errand& errand);

}  // namespace sample
