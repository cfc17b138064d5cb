#pragma once
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Dims all but the offers of the page beneath. A tap on a free one chooses its number.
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
