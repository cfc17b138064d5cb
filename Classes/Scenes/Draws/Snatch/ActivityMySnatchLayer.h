#pragma once
#include "Model/Draws/Snatch/ActivitySnatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MixedRowList;

// The goods of which a player has bought shares. The user's own list also opens his shares, and the lists of the
// winners.
class ActivityMySnatchLayer : public SubLayer {
 public:
  using List = ActivitySnatchModel::List;
  static void open(int activityId, const std::string& uid, List kind);

  ActivityMySnatchLayer(int activityId, const std::string& uid, List kind)
      : activityId_(activityId), uid_(uid), kind_(kind) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetMySnatchListCb(ActivitySnatchModel& model);
  void showEntry(Widget& row, size_t index);
  void requestPlayerSnatchInfo(Widget* label);
  void requestJoinInfo(Widget* label);
  void onGetRecordInfoCallback(ActivitySnatchModel& model);

  int activityId_;
  std::string uid_;
  List kind_;
  Dictionary<ActivityPlayerSnatchVo> entries_;
  MixedRowList* list_ = nullptr;
  Sprite* empty_ = nullptr;
  Pending<ActivitySnatchModel> model_;
};
