#pragma once
#include "Data/Table.h"

// An option of the older tactics. Options for the match script (LuaTacticsAttInfo) have only the first four settings,
// and no tactics.
struct TacticsAttInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(int, Jing)
  FIELD(int, Fangs)
  FIELD(int, Zhongl)
  FIELD(int, Bianl)
  FIELD(int, Chuanq)
  FIELD(int, Guoren)
  FIELD(int, AtkTactics)
  FIELD(int, DefTactics)
};

class TacticsAttInfo : public Reader<TacticsAttInfo> {
 public:
  void getTacticsAttInfoById(int id, TacticsAttInfoVo& option);
  void getTacticsAttInfos(int type, Dictionary<TacticsAttInfoVo>& options);
};

class LuaTacticsAttInfo : public Reader<LuaTacticsAttInfo> {
 public:
  void getLuaTacticsAttInfoById(int id, TacticsAttInfoVo& option);
  void getLuaTacticsAttInfos(int type, Dictionary<TacticsAttInfoVo>& options);
};
