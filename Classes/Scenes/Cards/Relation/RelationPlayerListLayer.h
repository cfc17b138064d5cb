#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"

// Picks players for relations: one card of each player who can have one. Call one of the set functions, then push the
// layer.
class RelationPlayerListLayer : public PlayerPickList {
 public:
  void setCombineArr(const Ids& chosen, const Call<const Ids&>& done);  // "done" gets up to six players, or none
  // For one player who is in a group. "done" is only called if somebody is ticked.
  void setWash(long long chosen, const Call<long long>& done);
  void setRemove(long long chosen, const Call<long long>& done);

 private:
  bool combines() const { return kind_.most > 1; }
  void gather() override;
  void fetchFailed() override {}
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void chosen(const Ids& ids) override;

  std::unordered_map<int, long long> firstCards_;  // by player id
  Call<const Ids&> combined_;
  Call<long long> selected_;
};
