#pragma once
#include <string>

#include "Data/Record.h"

// The store's review mode, the player's age as the store channel knows it, and the play time that is kept for each
// server and account.
class FunctionUtil : public Object {
 public:
  static FunctionUtil* getInstance();

  FIELD(int, IsShenHe)  // 1: the store reviews the game
  FIELD(long long, LongTime)
  FIELD(int, RealNameStatus, 18)  // age in years; there are no limits from 18 on

  void quitGame(const std::string& text);
  int getOfficialSattus() const { return 0; }
  int getOfficialFirstLoginStatus() const { return 0; }

  void setLoginCumulativeTime(int time);
  int getLoginCumulativeTime() const;
  void setLoginFinishTime(long long seconds);  // on the game clock
  long long getLoginFinishTime() const;
};
