#pragma once
#include "Data/Record.h"

// A game server to choose.
struct ServerListVo : BaseObject {
  static constexpr int kReview = 999;  // server on which a store reviews the game; shown as number 1

  FIELD(int, ServerNo)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, Url)
  FIELD(int, Flag)  // 2: a new server

  int shownNumber() const { return getServerNo() == kReview ? 1 : getServerNo(); }
};
