#pragma once
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Dims everything except the offers on the page below. A tap on a free offer calls back with its number.
class ClanSelectPop : public Pop {
 public:
  static ClanSelectPop* show(Call<int> chosen, const Dictionary<ClanRentPlayerVo>& offers) {
    return Pop::show<ClanSelectPop>(chosen, offers);
  }
  ClanSelectPop(Call<int> chosen, const Dictionary<ClanRentPlayerVo>& offers);

 private:
  void dimAround(const Rect& hole);
  void playerTouchEvent(Widget* cell);

  const Call<int> chosen_;
};
