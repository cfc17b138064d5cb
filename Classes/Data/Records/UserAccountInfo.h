#pragma once
#include "Data/Record.h"

// A login account that is kept to be picked again.
struct UserAccountInfo : BaseObject {
  FIELD(std::string, Name)
  FIELD(std::string, Password)
};
