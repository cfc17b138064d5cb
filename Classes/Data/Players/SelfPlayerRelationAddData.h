#pragma once
#include "Data/Table.h"

// A group of up to six players that a club can combine into a relation.
struct SelfPlayerRelationAddVo : BaseObject {
  FIELD(int, RelationId)
  FIELD(std::string, Name)
  FIELD(int, PlayerId1)
  FIELD(int, PlayerId2)
  FIELD(int, PlayerId3)  // 0: none
  FIELD(int, PlayerId4)
  FIELD(int, PlayerId5)
  FIELD(int, PlayerId6)
  FIELD(int, AddValue1)
  FIELD(int, AddValue2)
  FIELD(int, PlayerIdSum)  // with the number of players the first test whether chosen players form the group
  FIELD(int, Num)
  FIELD(int, Club)
};

class SelfPlayerRelationAddData : public Reader<SelfPlayerRelationAddData> {
 public:
  using Groups = Dictionary<SelfPlayerRelationAddVo>;
  void getAllSelfPlayerRelationAddDataDic(Groups& groups);  // by relation id, with sum and number
  // By club: its last group of two or three players under 2, of four and more under 4. Earlier content goes.
  void getShowSelfPlayerRelationAddDataDic(Dictionary<Groups>& clubs);
};
