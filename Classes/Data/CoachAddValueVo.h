#pragma once
#include "Data/Record.h"

// How much of a coach's additions counts at one place of the lineup, in percent.
struct CoachAddValueVo : BaseObject {
  FIELD(int, AtkAddRate)
  FIELD(int, DefAddRate)
  FIELD(int, GkAddRate)
};
