#pragma once
#include "Data/Table.h"

struct VipInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, Diamond)  // bought in all when the level begins
};

// The VIP levels.
class UserVip : public Reader<UserVip> {
 public:
  int getMinDiamondWithLevel(int level);
  int getMaxDiamondWithLevel(int level);  // where the next level begins; 0 at the highest
  int getMaxVip();
  void getVipInfoDic(Dictionary<VipInfoVo>& levels);
  int getDiamondWithResetCount(int count);  // the price of a campaign match's so manieth reset
};
