#pragma once
#include "Data/Record.h"

// The bonuses of the team's coaches: eight attributes, and the value of each tactic.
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

// The part of the coaches' bonuses that a position gets, in percent.
struct CoachAddValueVo : BaseObject {
  FIELD(int, AtkAddRate)
  FIELD(int, DefAddRate)
  FIELD(int, GkAddRate)
  FIELD(int, Percent)
};

// The coaches' bonuses for one player: power by attribute, and its sum.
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
