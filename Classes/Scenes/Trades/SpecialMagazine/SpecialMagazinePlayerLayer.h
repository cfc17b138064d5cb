#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"

// The player chooses the magazine's cover player among the stars of his club. Each star is listed once, even if the
// club has several of his cards.
class SpecialMagazinePlayerLayer : public PlayerPickList {
 public:
  using Chosen = Call<const PlayerInstanceVo&>;
  SpecialMagazinePlayerLayer(const IntDictionary& popularity, int coverPlayerId, const Chosen& chosen);
  bool init() override;

 private:
  void gather() override;
  Score scoreOf(const Card&, bool) const override { return 0; }  // gather() has already sorted them
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;
  int popularityOf(int playerId) const;

  IntDictionary popularityDic_;
  int coverPlayerId_;
  Chosen chosen_;
};
