#pragma once
#include "Data/Record.h"

// What the team's coaches add: eight attributes, and the value of each tactic.
struct CoachInfoVo : BaseObject {
  FIELD(int, Shemen)
  FIELD(int, Chuanqiu)
  FIELD(int, Daiqiu)
  FIELD(int, Jiewei)
  FIELD(int, Dingren)
  FIELD(int, Qiangduan)
  FIELD(int, Pujiu)
  FIELD(int, Vs1)
  int tactics[11] = {};  // by tactic id, 1 to 10
};

// How far the coaches reach a position, in percent.
struct CoachAddValueVo : BaseObject {
  FIELD(int, AtkAddRate)
  FIELD(int, DefAddRate)
  FIELD(int, GkAddRate)
  FIELD(int, Percent)
};

// What the coaches bring to one player: power by attribute, and its sum.
struct PlayerCoachInfoVo : BaseObject {
  FIELD(int, Shemen)
  FIELD(int, Chuanqiu)
  FIELD(int, Daiqiu)
  FIELD(int, Jiewei)
  FIELD(int, Dingren)
  FIELD(int, Qiangduan)
  FIELD(int, Pujiu)
  FIELD(int, Vs1)
  FIELD(int, Zhanli)
};
