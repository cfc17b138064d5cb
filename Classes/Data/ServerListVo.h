#pragma once
#include "Data/Record.h"

// A game server to choose.
struct ServerListVo : BaseObject {
  FIELD(int, ServerNo)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, Url)
  FIELD(int, Flag)
};
