#pragma once
#include "Model/Draws/Snatch/ActivitySnatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class MixedRowList;

// A list of goods that were won by a share, or of goods that were bought whole.
struct LegendKind {
  bool (ActivitySnatchModel::*ask)(int activityId, Call<> done);
  Dictionary<ActivitySnatchLegendVo> ActivitySnatchModel::*list;
  bool isDrawn;  // whether the goods were drawn; then a row has the winning number, and a button that shows all shares
};
extern const LegendKind kSnatchLegends, kBuyLegends;

class SnatchLegendPanel : public ScreenPage {
 public:
  SnatchLegendPanel(int activityId, const LegendKind* kind) : activityId_(activityId), kind_(*kind) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetSnatchLegendListCb(ActivitySnatchModel& model);
  void showLegend(Widget& row, size_t index);
  void addWinner(Widget& row, ActivitySnatchLegendVo& legend);
  void requestPlayerSnatchInfo(Widget* label);
  void viewBtnCallback(Widget* button);
  void onGetRecordInfoCallback(ActivitySnatchModel& model);

  int activityId_;
  const LegendKind& kind_;
  Dictionary<ActivitySnatchLegendVo> legends_;
  MixedRowList* list_ = nullptr;
  Sprite* empty_ = nullptr;
  Pending<ActivitySnatchModel> model_;
};
