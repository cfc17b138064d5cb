#pragma once
#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pages/EquipPickList.h"

// A list of equipment that can be upgraded, or of the pieces that it can become.
//   auto list = make<JerseyListLayer>();
//   list->setUpgradeList(recipes_, chosen_);  // or showUpgradedView(results_, recipe_), with results by recipe
//   list->chooseOne({this, &Panel::takePiece});  // void takePiece(long long id): id of the piece, or of the recipe
class JerseyListLayer : public EquipPickList {
 public:
  bool init() override;
  void onEnter() override;
  void setUpgradeList(const Dictionary<EquipUpgradeVo>& recipes, long long chosen);
  void showUpgradedView(const Dictionary<ConfigEquipItem>& results, long long chosen);
  void chooseOne(const Call<long long>& then);

  // Returns the number by which pieces are sorted: the ticked one first, then by stars, level, category and eid.
  static long long getCategoryEquipScore(bool ticked, int category, int star, int level, int eid);

 private:
  bool fetch() override { return results_.empty() && EquipPickList::fetch(); }
  void gather() override;
  Score scoreOf(const Piece& piece, bool ticked) const override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;
  void shaixuanCallback();
  void notificationCallback();

  Dictionary<EquipUpgradeVo> upgradeInfoDic_;
  Dictionary<ConfigEquipItem> results_;
  GuideFilterJersey filter_;
  bool filtered_ = false;
  ControlButton* filterBtn_ = nullptr;
  Call<long long> one_;
};
