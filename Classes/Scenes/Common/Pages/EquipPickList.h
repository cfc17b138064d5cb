#pragma once
#include <optional>

#include "Model/Cards/Card/Fresh.h"
#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Common/Cards/EquipRow.h"
#include "Scenes/Common/Pages/PickList.h"

// A PickList of the club's equipment, which is loaded first if it is outdated. Equipment that other clubs have lent
// with their players is never listed. A tap on a piece opens its screen. If a list only needs another filter and order,
// add a mode to EquipListLayer instead.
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
  virtual Score scoreOf(const Piece& piece, bool ticked) const = 0;  // returns {} for pieces that are not listed
  static Ref<ConfigEquipItem> itemOf(const Pick& pick);

  bool fetch() override;
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override { showEquipment(row, itemOf(pick), look_); }
  void showInfo(const Pick& pick) override;

  EquipRowLook look_;
  // The squad whose equipment is listed. Only the club's own is loaded again when it is outdated.
  GearStore (*gear_)() = &clubGear;

 private:
  FreshEquipment equipment_;
};
