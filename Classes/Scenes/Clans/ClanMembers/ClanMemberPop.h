#pragma once
#include "Scenes/Common/Pops/Pop.h"

// What can be done with a member, left of a place in the window. It posts "MemberManage" with the action's number.
class ClanMemberPop : public Pop {
 public:
  enum Kind { kOnDeputy = 1, kOnOneself = 2, kOnMember = 3, kOnBatter = 4 };
  static ClanMemberPop* show(Kind kind, Vec place) { return Pop::show<ClanMemberPop>(kind, place); }
  ClanMemberPop(Kind kind, Vec place);

 private:
  void choose(Widget* button);
};
