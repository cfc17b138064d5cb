#pragma once
#include "Data/Club/ClanData.h"
#include "Scenes/Common/Pops/Pop.h"

class EmblemGrid;

// The choice of another emblem. It posts "IconChange" with the emblem's id.
class ClanIconPop : public Pop {
 public:
  static ClanIconPop* show(const Dictionary<ClanIconVo>& earned) { return Pop::show<ClanIconPop>(earned); }
  explicit ClanIconPop(const Dictionary<ClanIconVo>& earned);

 private:
  void allowConfirming() { confirm_->setEnabled(true); }
  void confirm();

  EmblemGrid* grid_;
  Button* confirm_;
};
