#pragma once
#include <optional>

#include "Model/Cards/Card/Fresh.h"
#include "Scenes/Common/Pages/PickList.h"

// A PickList of the club's players, who are loaded first if they are outdated. Players whom other clubs have lent are
// never listed. A tap on a head opens the card. If a list only needs another filter and order, add a mode to
// ReinforceListLayer instead.
//   class WoundedList : public PlayerPickList {
//     bool init() override { return setUp("qylb", "playerRow.json"); }
//     Score scoreOf(const Card& player, bool ticked) const override {
//       if (player.getWound() == 0) return {};
//       return ticked * 100 + player.getStar();
//     }
//     void chosen(const Ids& ids) override { if (!ids.empty()) done_(ids[0]); }
//   };
class PlayerPickList : public PickList {
 public:
  using Card = PlayerInstanceVo;
  using Score = std::optional<long long>;

 protected:
  virtual Score scoreOf(const Card& player, bool ticked) const = 0;  // returns {} for players who are not listed
  virtual bool isLocked(const Card&) const { return false; }
  virtual void fetchFailed() { build(); }
  static Ref<ConfigCardItem> itemOf(const Pick& pick);
  static void openCard(const Pick& pick, bool relationsOpen);

  bool fetch() override;
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override { openCard(pick, true); }

 private:
  FreshSquad squad_;
};
