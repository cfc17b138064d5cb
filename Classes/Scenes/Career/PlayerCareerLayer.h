#pragma once
#include "Data/Competitions/PlayerCareerCategory.h"
#include "Model/Career/PlayerCareerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MainTab.h"

// The career tab: a strip of chapters, the chosen one large, and how far the player is in all of them.
class PlayerCareerLayer : public MainTab {
 public:
  PlayerCareerLayer() : MainTab(2) {}
  bool init() override;
  void onEnter() override;

 private:
  void onCategoryInfoCb(PlayerCareerModel& model);
  void fillStrip();
  void choose(Widget* cell);
  void showChosen();
  void start();
  void notificationCallback(int lesson);

  PlayerCareerCategory::Categories categories_;
  Widget* root_ = nullptr;
  ListView* strip_ = nullptr;
  ControlButton* start_ = nullptr;
  int chosen_ = 0, open_ = 0;  // category ids; the furthest one that is open
  Pending<PlayerCareerModel> progress_;
};
