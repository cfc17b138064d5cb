#pragma once
#include <span>
#include <string>
#include <vector>

#include "sample/world/account.h"

// An errand tells the tour how to reach a screen that it cannot find by trying. Each feature registers its own in a
// file errands.cpp:
//   static const sample::Errands kErrands{{
//       {"DevelopPop", "lineup001, 顾长风, infoSheet>develop, develop 1"},
//       {"OutOfMoneyPop", "zhaomu_icon, draw 3, Button_3", "club.diamond = 0"},
//   }};
//   static const sample::NoWay kNoWay{{"OldLayer", "OldPop"}, "the new screens have taken their place"};
namespace sample {

class Album;
class Game;

// The taps from the home screen to a screen that needs several fitting choices, or a club in a certain state.
struct Errand {
  const char* screen;  // class of the screen
  // The things to tap, separated by ", ": "name", "row/part of it", "list>row" (scrolls to the row) or "<pages" (turns
  // a page back). "@Door" opens a screen to which no control leads. Empty: the screen opens automatically after the
  // login.
  const char* taps;
  const char* before = "";             // Lua code that changes the new club before the login
  Account account = Account::Veteran;  // Veteran or Manager
  bool logsOut = false;                // whether the taps log the player out
  std::string feature{};               // the folder in which the errand is registered
};

struct Errands {
  explicit Errands(std::vector<Errand> errands, const char* file = __builtin_FILE());
  static std::span<const Errand> all();  // sorted by feature
};

// A hub to which no button of the game leads, although all screens behind it are complete. The tour treats it as if the
// home screen had a button for it, and errands can begin with it.
//   static const sample::SideDoor kHub{"CsEuroCupLayer"};
struct SideDoor {
  explicit SideDoor(const char* screen);
  static const std::vector<std::string>& all();  // in the form in which errands name them: "@CsEuroCupLayer"
};

// Classes of registered screens to which no control leads, with the reason. Any other screen that the tour does not
// reach is a fault.
struct NoWay {
  NoWay(std::vector<const char*> screens, const char* why);
  static const char* to(const std::string& screen);  // returns the reason, or null if a control should lead there
};

// Carries out an errand after the login, and takes a picture of its screen. Returns the fault, or "".
std::string runErrand(Game& game, Album& album, const Errand& errand);

}  // namespace sample
