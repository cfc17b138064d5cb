#pragma once
#include "Data/Record.h"

// A game server to choose.
struct ServerListVo : BaseObject {
  static constexpr int kReview = 999;  // the server for those who check the game for a store; shown as the first one

  FIELD(int, ServerNo)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, Url)
  FIELD(int, Flag)

  int shownNumber() const { return getServerNo() == kReview ? 1 : getServerNo(); }
};
