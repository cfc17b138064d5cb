#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"

// Picks players for relations: one card of each player who can have one. Set one mode, then push it.
class RelationPlayerListLayer : public PlayerPickList {
 public:
  void setCombineArr(const Ids& chosen, const Call<const Ids&>& done);  // up to six, or none
  // One player who is in a group; without a choice nothing is handed back.
  void setWash(long long chosen, const Call<long long>& done);
  void setRemove(long long chosen, const Call<long long>& done);

 private:
  bool combines() const { return kind_.most > 1; }
  void gather() override;
  void fetchFailed() override {}
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void chosen(const Ids& ids) override;

  std::unordered_map<int, long long> firstCards_;  // by player
  Call<const Ids&> combined_;
  Call<long long> selected_;
};
