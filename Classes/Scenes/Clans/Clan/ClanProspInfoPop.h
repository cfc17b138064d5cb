#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A bubble at the clan's header: what a coming level brings. A tap beside it closes it.
class ClanProspInfoPop : public Pop {
 public:
  static ClanProspInfoPop* show(int level) { return Pop::show<ClanProspInfoPop>(level); }
  explicit ClanProspInfoPop(int level);
};
