#pragma once
#include <optional>

#include "Model/Cards/Card/Fresh.h"
#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Cards/EquipRow.h"
#include "Scenes/Common/Pages/PickList.h"

// A pick list of the club's equipment, fetched first where it is stale. Recruits' pieces are never listed; a tap on a
// piece opens its screen. A list that only needs another filter and order is a mode of EquipListLayer instead.
//   class SpareList : public EquipPickList {
//     Score scoreOf(const Piece& piece, bool ticked) const override {
//       if (piece.getPid() != 0) return {};
//       return ticked * 100 + piece.getStar();
//     }
//     void chosen(const Ids& ids) override { if (!ids.empty()) done_(ids[0]); }
//   };
class EquipPickList : public PickList {
 public:
  using Piece = EquipmentInstanceVo;
  using Score = std::optional<long long>;

  bool init() override { return setUp("zblb", "equipRow.json"); }

 protected:
  virtual Score scoreOf(const Piece& piece, bool ticked) const = 0;  // none: not listed
  static Ref<ConfigEquipItem> itemOf(const Pick& pick);

  bool fetch() override;
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override { showEquipment(row, itemOf(pick), look_); }
  void showInfo(const Pick& pick) override;

  EquipRowLook look_;
  GearStore (*gear_)() = &clubGear;  // another squad's lists nothing that is fetched

 private:
  FreshEquipment equipment_;
};
