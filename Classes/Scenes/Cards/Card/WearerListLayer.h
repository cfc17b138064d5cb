#pragma once
#include "Scenes/Common/Pages/PlayerPickList.h"

// Chooses which lineup player wears a piece of equipment. If nobody is ticked, the piece is taken off.
class WearerListLayer : public PlayerPickList {
 public:
  explicit WearerListLayer(long long equipId) : equipId_(equipId) {}
  bool init() override;
  void onEnter() override;

 private:
  void gather() override;
  Score scoreOf(const Card& player, bool wears) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;
  void onChanged();
  long long wearer() const;  // 0: nobody

  long long equipId_, newWearer_ = 0;
  long long preset_ = -1;  // the wearer who was last ticked automatically; -1: none yet
  Pending<EquipmentModel> change_;
};
