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
  FIELD(int, PlayerIdSum)  // sum of the player ids; with Num, a quick first test whether chosen players are this group
  FIELD(int, Num)
  FIELD(int, Club)
};

class SelfPlayerRelationAddData : public Reader<SelfPlayerRelationAddData> {
 public:
  using Groups = Dictionary<SelfPlayerRelationAddVo>;
  void getAllSelfPlayerRelationAddDataDic(Groups& groups);  // by relation id, with PlayerIdSum and Num
  // Replaces the dictionary's content. For each club, key 2 is its last group of two or three players, and key 4 its
  // last group of four or more.
  void getShowSelfPlayerRelationAddDataDic(Dictionary<Groups>& clubs);
};
