#pragma once
#include "Data/Table.h"

// A cell of a business-game map.
struct BusinessExtendVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // the map
  FIELD(int, GridId)
  FIELD(int, GirdStatus)
  FIELD(int, Status)
};

class BusinessExtend : public Reader<BusinessExtend> {
 public:
  void getExtendDic(int type, Dictionary<BusinessExtendVo>& cells);  // of one map, by cell
};
