#pragma once
#include "Data/Table.h"

// A profile of play: how much of a player's growth each attribute gets, in percent. The tactical campaign's types have
// rates per mille, a name, a buff and a skill.
struct PlayerGrowTypeVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, SheMen)
  FIELD(int, DaiQiu)
  FIELD(int, ChuanQiu)
  FIELD(int, JieWei)
  FIELD(int, DingRen)
  FIELD(int, QiangDuan)
  FIELD(int, LiLiang)
  FIELD(int, JiShu)
  FIELD(int, SuDu)
  FIELD(int, PuJiu)
  FIELD(int, 1VS1)
  FIELD(int, ZhiKong)
  FIELD(std::string, Name)
  FIELD(std::string, Buff)
  FIELD(int, Skill)
};

class PlayerGrowType : public Reader<PlayerGrowType> {
 public:
  void getAllPlayerGrowType(Dictionary<PlayerGrowTypeVo>& types);  // by type
  void getNameByType(int type, std::string& name);                 // "" if the type is unknown
};
