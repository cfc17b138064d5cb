/*
 * Declares the fitness centre page, which holds its items, the number of props and two separate
 * requests, one for the count and one for raising an item.
 */
#pragma once
#include "Data/Grounds/FitnessCenterData.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Grounds/FitnessCenter/FitnessCenterModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LabelCoin;

// The fitness centre: items that are activated and raised, each for one attribute of all starters.
class FitnessCenterLayer : public SubLayer {
 public:
  ~FitnessCenterLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(PropertyModel& model);
  void updateUI();
  void showRow(Widget& row, size_t index);
  Widget* addItem(Widget& row, int column);
  void levelUpCallback(Widget* button);
  void levelUpCb(FitnessCenterModle& model);
  void startAnim();
  void addProBtnCallback();
  void rankCallback();

  // Copied once in init; row index * 2 + column picks the item.
  std::vector<FitnessCenterActiveVo> items_;
  // Props the player owns, as last reported by a response.
  int proNum_ = 0;
  RowList* list_ = nullptr;
  LabelCoin* props_ = nullptr;
  // Weak, since the button may be gone when the response arrives.
  Weak<Widget> touchedBtn_;
  Weak<Sprite> animation_;
  Pending<PropertyModel> count_;
  Pending<FitnessCenterModle> levelUp_;
};
