#pragma once
#include "Data/Record.h"

// An activity that is open now.
struct ActivitySwitchVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Status)
  FIELD(int, Type)  // which activity it is
};
