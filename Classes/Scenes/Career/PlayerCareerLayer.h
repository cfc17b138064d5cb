#pragma once
#include "Data/PlayerCareerCategory.h"
#include "Model/PlayerCareerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/BottomPanel.h"
#include "engine/ui/scroll.h"

// The career tab: a strip of chapters, the chosen one large, and how far the player is in all of them.
class PlayerCareerLayer : public WidgetLayer, public BottomPanelDelegate {
 public:
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;

 private:
  void onCategoryInfoCb(PlayerCareerModel& model);
  void fillStrip();
  void choose(Widget* cell);
  void showChosen();
  void start();
  void notificationCallback(Object* lesson);

  PlayerCareerCategory::Categories categories_;
  Widget* root_ = nullptr;
  ListView* strip_ = nullptr;
  ControlButton* start_ = nullptr;
  int chosen_ = 0, open_ = 0;  // category ids; the furthest one that is open
  Pending<PlayerCareerModel> progress_;
};
