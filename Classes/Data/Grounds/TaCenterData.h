#pragma once
#include "Data/Table.h"

// A slot of the assistant-coach centre, which makes items.
struct TaCenterVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, VipLevel)  // VIP level that opens the slot
  FIELD(int, Diamond)
  FIELD(long long, MakeTime)      // seconds left
  FIELD(long long, MakePropTime)  // seconds in all
  FIELD(int, Status)              // 1: at work, 2: ready to collect
  FIELD(int, CurNum)
  FIELD(int, MaxNum)
};

class TaCenterData : public Reader<TaCenterData> {
 public:
  void getAllTaCenterData(Dictionary<TaCenterVo>& slots);
};
