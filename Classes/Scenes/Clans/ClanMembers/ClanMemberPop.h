#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Lists the actions for a member, to the left of a point in the window. The callback gets the action's number.
class ClanMemberPop : public Pop {
 public:
  enum Kind { kOnDeputy = 1, kOnOneself = 2, kOnMember = 3, kOnBatter = 4 };
  static ClanMemberPop* show(Kind kind, Vec place, Call<int> chosen) {
    return Pop::show<ClanMemberPop>(kind, place, chosen);
  }
  ClanMemberPop(Kind kind, Vec place, Call<int> chosen);

 private:
  void choose(Widget* button);

  const Call<int> chosen_;
};
