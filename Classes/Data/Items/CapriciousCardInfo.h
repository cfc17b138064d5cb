#pragma once
#include "Data/Table.h"

// A caprice card.
struct CapriciousCardMapVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Suit)
  FIELD(int, Number)
  FIELD(int, Icon)
  FIELD(std::string, Name)
  FIELD(int, quality)
  FIELD(int, AwardType)
  FIELD(int, ComposeNum)
  FIELD(int, DecomposeNum)
  FIELD(int, Weight)
  FIELD(int, MaxNum)
  FIELD(int, Sort)
  FIELD(int, CardStatus)
};

class CapriciousCardInfo : public Reader<CapriciousCardInfo> {
 public:
  void getAllCapriciousCardMap(Dictionary<CapriciousCardMapVo>& cards);  // in the order in which the screen shows them
  void getCapriciousCardInfoById(int id, CapriciousCardMapVo& card);
};
