/*
 * Fills a list with the kits whose bonus is of the kind chosen by label_, made or not; updateInfo
 * collects them and showRow draws each from a fresh KitView.
 */
#include "Scenes/Squads/Cloth/ClothPropLayer.h"

#include "Base/Texts.h"
#include "Scenes/Squads/Cloth/KitView.h"

bool ClothPropLayer::init() {
  setUp("cloth_bg.jpg", "qyxq", {.ground = PageFrame::UnderUpperEdge});
  rows_ = addRows("kitProp.json", {this, &ClothPropLayer::showRow});
  return true;
}

void ClothPropLayer::updateInfo() {
  kits_.clear();
  // label_ counts from 1, so label 2 reads kKitBonuses[1], which is kind 1.
  for (auto [place, kit] : mode_.kits())
    if (KitView(kit, mode_).row.getAddType() == kKitBonuses[label_ - 1]) kits_.emplace_back(&kit);
  rows_->setCount(kits_.size());
}

void ClothPropLayer::showRow(Widget& row, size_t index) {
  const KitView kit(*kits_[index], mode_);
  row.get<ImageView>("kit")->load(kit.picture());
  row.get<TextView>("name")->setText(kit.name());
  row.get<TextView>("bonus")->setText(kit.bonusText());
  // A need of 0 means that no further level exists, so the text for the maximum replaces the piece
  // count.
  row.get<TextView>("pieces")->setText(kit.need > 0 ? texts::cloth("count", kit.pieces, kit.need)
                                                    : texts::cloth("max"));
  row.get("locked")->setVisible(!kit.made());
}
