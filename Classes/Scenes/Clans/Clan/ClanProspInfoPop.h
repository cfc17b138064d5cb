#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A bubble at the clan's header that says what a coming level brings. A tap outside closes it.
class ClanProspInfoPop : public Pop {
 public:
  static ClanProspInfoPop* show(int level) { return Pop::show<ClanProspInfoPop>(level); }
  explicit ClanProspInfoPop(int level);
};
