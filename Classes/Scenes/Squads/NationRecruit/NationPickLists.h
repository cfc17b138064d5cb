#pragma once
#include <set>

#include "Data/Records/NationPlayerInfoVo.h"
#include "Scenes/Common/Pages/PlayerPickList.h"

// Lists the players recommended for one line, from whom the manager selects the squad. "done" gets their index ids.
class NationRecruitPlayerListLayer : public PickList {
 public:
  NationRecruitPlayerListLayer(int type, const Call<const Ids&>& done);
  bool init() override;

 private:
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override;
  bool mayTick(const Pick& pick) override;
  void chosen(const Ids& indexIds) override;

  Dictionary<NationPlayerInfoVo> candidates_;  // by index id
  std::multiset<int> others_;                  // battle ids of the squad's players in other lines
  const Call<const Ids&> done_;
};

// Lets the user recommend one of his players for a line. "done" gets the player's id, or 0 for nobody.
class NationPlayerListLayer : public PlayerPickList {
 public:
  NationPlayerListLayer(int type, long long recommended, const Call<long long>& done);
  bool init() override;
  static bool fits(const Card& player, int type, bool melee);

 private:
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick&) override {}
  void fetchFailed() override {}
  void ticksChanged() override { choice_ = ticked().empty() ? 0 : ticked().front(); }
  void chosen(const Ids&) override { done_(choice_); }

  const int type_;
  long long choice_;  // the player recommended before, until the ticks change; he need not be listed
  const Call<long long> done_;
};
