#pragma once
#include "Data/Table.h"

// A grade of one of the three bonuses that the stadium's cheers give to a line of the lineup.
struct StadiumCheerVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Nid)          // the next grade; below 1: none
  FIELD(int, BoostSplace)  // the line: 1, 2, 4 or 8
  FIELD(int, GrowthType)
  FIELD(int, GrowthGrade)
  FIELD(int, BattleNum)
  FIELD(int, BattlePerc)
  FIELD(int, Prop1)  // the item that the grade needs; Num1: how many
  FIELD(int, Num1)
  FIELD(int, Num2)      // coins
  FIELD(int, Num3)      // break-through items
  FIELD(int, TotleAdd)  // total of all grades up to this one
  FIELD(int, TotlePer)
};

class StadiumCheerData : public Reader<StadiumCheerData> {
 public:
  // Lines are 1 to 4 here: forward, midfield, defence, goal.
  void getSCAddInfo(int line, int type, int grade, StadiumCheerVo& cheer);
  void getSCAddInfoById(int id, StadiumCheerVo& cheer);

 private:
  const TextDictionary<StadiumCheerVo>& grades();
  config::Kept<TextDictionary<StadiumCheerVo>> grades_;
};
