#pragma once
#include <functional>

#include "Scenes/Common/Pages/EquipPickList.h"

struct ConvertItemVo;

// Lists the club's equipment that qualifies for one operation. The player chooses one piece or, to decompose, several.
//   auto list = make<EquipListLayer>();
//   list->setEquipId(EquipListLayer::kEvolve, equipId_);
//   list->chooseOne({this, &EvolvePanel::showPiece});  // void showPiece(const Ref<ConfigEquipItem>& piece)
class EquipListLayer : public EquipPickList {
 public:
  enum Craft { kLevelUp, kEvolve, kRemould, kBreakThrough, kIdentify, kConvertIdentified };

  // Both functions open the list above the present screen. chooseOne() calls "then" only if a piece is ticked.
  void chooseOne(const Call<const Ref<ConfigEquipItem>&>& then);
  void chooseSeveral(const Call<const Ids&>& then);

  // "id" is the caller's present piece, or 0. That piece is ticked if it is in the list.
  void setEquipId(Craft craft, long long id);
  void setConvertEquipId(const ConvertItemVo& slot, int type, int star, int category, const ConvertItemVo& otherSlot);
  void setBusinessmenId(long long id, int eid);
  // With an icon above 0, category and star are ignored.
  void setLegendMerChannt(long long id, int category, int initStar, int icon);
  void setEquipTransferId(long long id, long long otherId);
  void setEquipSoulId(long long id, int category);
  void setDecomposeEquipList(const Ids& chosen);  // at most six can be chosen

 private:
  using Lists = std::function<bool(const Piece&)>;
  using Scores = long long (*)(const Piece&, bool ticked);
  void setMode(Lists lists, Scores scores, Ids chosen, const PickKind& kind = {});
  Score scoreOf(const Piece& piece, bool ticked) const override;
  void chosen(const Ids& ids) override;

  Lists lists_;
  Scores scores_ = nullptr;
  Call<const Ref<ConfigEquipItem>&> one_;
  Call<const Ids&> several_;
};
