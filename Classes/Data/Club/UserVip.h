#pragma once
#include "Data/Table.h"

struct VipInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Diamond)  // total number of bought diamonds at which the level begins
};

// The VIP levels.
class UserVip : public Reader<UserVip> {
 public:
  int getMinDiamondWithLevel(int level);
  int getMaxDiamondWithLevel(int level);  // diamonds at which the next level begins; 0 at the highest level
  int getMaxVip();
  void getVipInfoDic(Dictionary<VipInfoVo>& levels);
  int getDiamondWithResetCount(int count);  // price of the first, second ... reset of a campaign match
};
