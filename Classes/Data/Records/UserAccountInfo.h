#pragma once
#include "Data/Record.h"

// A login account that is saved so that the user can choose it again.
struct UserAccountInfo : BaseObject {
  FIELD(std::string, Name)
  FIELD(std::string, Password)
};
