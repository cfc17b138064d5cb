#pragma once
#include "Data/Club/ClanData.h"
#include "Scenes/Common/Pops/Pop.h"

class EmblemGrid;

// Lets the player choose another emblem. The callback gets the emblem's id.
class ClanIconPop : public Pop {
 public:
  static ClanIconPop* show(const Dictionary<ClanIconVo>& earned, Call<int> chosen) {
    return Pop::show<ClanIconPop>(earned, chosen);
  }
  ClanIconPop(const Dictionary<ClanIconVo>& earned, Call<int> chosen);

 private:
  void allowConfirming() { confirm_->setEnabled(true); }
  void confirm();

  const Call<int> chosen_;
  EmblemGrid* grid_;
  Button* confirm_;
};
