#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"

// Chooses the magazine's cover player among the club's stars, of whom each is listed once.
class SpecialMagazinePlayerLayer : public PlayerPickList {
 public:
  using Chosen = Call<const PlayerInstanceVo&>;
  SpecialMagazinePlayerLayer(const IntDictionary& popularity, int coverPlayerId, const Chosen& chosen);
  bool init() override;

 private:
  void gather() override;
  Score scoreOf(const Card&, bool) const override { return 0; }  // gather() brings them in order
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;
  int popularityOf(int playerId) const;

  IntDictionary popularityDic_;
  int coverPlayerId_;
  Chosen chosen_;
};
