#pragma once
#include "Data/Table.h"

// A grade of the cheerleaders of one line.
struct CheerleaderVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Grade)
  FIELD(int, Consume)  // number of items that this grade needs
  FIELD(int, PropId)
  FIELD(std::string, Power)  // "1-120|2-35": a flat bonus of 120 and one of 35 percent
  FIELD(int, Quality)
  FIELD(int, Space)  // the line: 1 forward, 2 midfield, 4 defence, 8 goal
  FIELD(int, Add)
  FIELD(int, Per)
};

// A range of some twenty grades that share a picture.
struct CheerleaderUnlockVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // the line
  FIELD(int, MinGrade)
  FIELD(int, MaxGrade)
  FIELD(int, Pic)
  FIELD(std::string, Introduce)
};

class CommonCheerleadingData : public Reader<CommonCheerleadingData> {
 public:
  IntDictionary cheerDic;  // the pictures that the user chose, by line
  void purgeSelf() { cheerDic.clear(); }

  const TextDictionary<CheerleaderVo>& getAllUpgradeDic();       // by "line-grade"
  const TextDictionary<CheerleaderUnlockVo>& getAllUnlockDic();  // by "line-firstGrade"
  int getMaxGrade();
  void getCheerLeadingInfo(int line, int grade, CheerleaderVo& cheerleaders);
  void getCheerLockInfo(int line, int grade, CheerleaderUnlockVo& stage);

 private:
  config::Kept<TextDictionary<CheerleaderVo>> grades_;
  config::Kept<TextDictionary<CheerleaderUnlockVo>> stages_;
};
