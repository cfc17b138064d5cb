/*
 * Declares a page that spends a selection of materials on its own copy of a spirit. The selection
 * drives the rest: its units give the coin cost and mark the page as unfinished, and its
 * experience decides whether the next star is reached.
 */
#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/FightSpirit/SpiritMaterials.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Feeds items and spare spirits to one of the club's fight spirits, towards its next star.
class FightSpiritEvoluteLayer : public SubLayer, public Choices {
 public:
  explicit FightSpiritEvoluteLayer(const FightSpiritVo& spirit) : spirit_(spirit) {}
  bool init() override;
  void onEnter() override;
  bool isUnfinished() const override { return materials_.units() > 0; }

 private:
  // Quality doubles as the star limit: a spirit of quality 3 is at the top with 3 stars.
  bool atTop() const { return spirit_.getStar() >= spirit_.getQuality(); }
  // With 30 experience, 70 chosen and nextExp_ at 100 this is true; at the top star it is false
  // whatever is chosen.
  bool full() const { return !atTop() && spirit_.getExp() + materials_.exp() >= nextExp_; }
  long long cost() const { return materials_.units() * coinPrice_; }
  void askMaterials();
  void enterCb(FightSpititModel& model);
  void restock(const FightSpititModel& model);
  void showPreview();
  void showChoice();
  void showStar() { star_->setText(std::to_string(spirit_.getStar())); }
  void showNextStar() { star_->setText(std::to_string(spirit_.getStar() + 1)); }
  void showTile(Widget& tile, size_t index);
  void itemCallback(size_t index);
  void onekeyBtnCallback();
  void cancelBtnCallback();
  void evolutBtnCallback();
  void evoluteCb(FightSpititModel& model);

  FightSpiritVo spirit_;
  SpiritMaterials materials_;
  int nextExp_ = 0, coinPrice_ = 0;
  Widget* root_ = nullptr;
  RowList* grid_ = nullptr;
  AtlasLabel* star_ = nullptr;
  LabelCoin *cost_ = nullptr, *coins_ = nullptr;
  ControlButton *evolve_ = nullptr, *oneKey_ = nullptr, *cancel_ = nullptr;
  Pending<FightSpititModel> request_;
};
