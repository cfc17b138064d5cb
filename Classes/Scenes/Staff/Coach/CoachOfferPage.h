#pragma once
#include "Model/Staff/Coach/CoachRecruitModel.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class CoachSmallItem;
class LabelAtlasCoin;

// The ordinary tab of the recruitment: the coaches on offer, for coins or diamonds.
class CoachOfferPage : public ScreenPage {
 public:
  bool init() override;
  void showOffers(const Dictionary<CoachRecruitVo>& offers);  // offers beyond the last cell are not shown

  Call<const CoachRecruitVo&> onSign;
  Call<> onRefresh, onFeatured;

 private:
  struct Cell {
    Widget* root;
    CoachSmallItem* head;
    LabelAtlasCoin* price;
  };
  void addCells(Widget& board);
  static void showOffer(const Cell& cell, CoachRecruitVo* offer);
  void panelClicked(Widget* head);
  void signBtnCallback(Widget* button);
  void refreshBtnCallback() { onRefresh(); }
  void bqzhizunBtnCallback() { onFeatured(); }

  std::vector<Cell> cells_;
};
