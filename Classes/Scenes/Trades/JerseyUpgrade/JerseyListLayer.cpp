/*
 * Offers either pieces that a recipe can take or the results of one piece. The opener fills it
 * with setUpgradeList or showUpgradedView, then calls chooseOne, which stores the receiver and
 * pushes the list as a sublayer. In the first mode the base class gathers and scoreOf judges the
 * pieces; in the second, gather offers results_ by recipe. The picked id reaches the receiver
 * through chosen.
 */
#include "Scenes/Trades/JerseyUpgrade/JerseyListLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"

bool JerseyListLayer::init() {
  if (!EquipPickList::init()) return false;
  filterBtn_ = add(GmControl::createImageButton("btn_text_sx.png", {this, &JerseyListLayer::shaixuanCallback}),
                   Vec{560, barButtonY()}, 1);
  filterBtn_->setName("filter");
  return true;
}

void JerseyListLayer::onEnter() {
  EquipPickList::onEnter();
  observe("GuideJerseyPanel", &JerseyListLayer::notificationCallback);
}

void JerseyListLayer::setUpgradeList(const Dictionary<EquipUpgradeVo>& recipes, long long chosen) {
  upgradeInfoDic_ = recipes;
  if (chosen != 0) preset({chosen});
}

// Needs init to have run, because it hides the button made there.
void JerseyListLayer::showUpgradedView(const Dictionary<ConfigEquipItem>& results, long long chosen) {
  results_ = results;
  if (chosen != 0) preset({chosen});
  filterBtn_->setVisible(false);
}

void JerseyListLayer::chooseOne(const Call<long long>& then) {
  one_ = then;
  LayerController::getInstance()->pushSubLayer(Ref<Layer>(this));
}

// All results have the id of the piece that is given, so they are listed by the id of their recipe.
void JerseyListLayer::gather() {
  if (results_.empty()) return EquipPickList::gather();
  for (auto [recipe, result] : results_) offer(recipe, Ref<ConfigItem>(&result));
}

long long JerseyListLayer::getCategoryEquipScore(bool ticked, int category, int star, int level, int eid) {
  // Unticked, 5 stars, level 30, category 2 and eid 417 give 53,002,417. The order holds while
  // level and category stay below 100 and eid below 1000.
  return ticked * 1'000'000'000LL + star * 10'000'000LL + level * 100'000LL + category * 1000LL + eid;
}

JerseyListLayer::Score JerseyListLayer::scoreOf(const Piece& piece, bool ticked) const {
  // Until the filter is used, 7 - category puts low categories first: 1 counts as 6, 5 as 2.
  constexpr int kCategories = 7;
  if (piece.getPid() != 0 || piece.getLockStatus() != 0) return {};
  // The ticked piece skips the filter, so the current choice is not filtered out.
  if (!ticked && !filter_.positions.passes(piece.getCategory())) return {};
  for (auto [id, recipe] : upgradeInfoDic_)
    if (recipe.getOutEquip() == piece.getEid() && recipe.getOutStar() == piece.getStar())
      return getCategoryEquipScore(ticked, filtered_ ? piece.getCategory() : kCategories - piece.getCategory(),
                                   piece.getStar(), piece.getLevel(), piece.getEid());
  return {};
}

void JerseyListLayer::showInfo(const Pick& pick) {
  LayerController::getInstance()->pushSubLayer(
      make<GoodsInfoLayer>(*itemOf(pick), GoodsInfoLayer::Wish{.jerseyUpgrade = true}));
}

void JerseyListLayer::chosen(const Ids& ids) {
  if (!ids.empty()) one_(ids.front());
}

void JerseyListLayer::shaixuanCallback() { GuideFilterPop::show(filter_); }

void JerseyListLayer::notificationCallback() {
  // Stays set, so later builds use the plain category.
  filtered_ = true;
  build();
  rows().scrollToTop();
}
