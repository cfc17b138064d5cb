#pragma once
#include "Data/Campaigns/GloryRoadAwardDesc.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Glory/GloryStageMap.h"

// The glory road: the chapter with its two lines and their rewards, or the map of the line that is being played.
class GloryNewLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addControls();
  void showRules();
  void showView(bool map);

  void requestGloryInfo();
  void glorygNewInfoCb(GloryNewModel& model);
  void updateTip();

  void showChapter();
  void onLineBox(Widget* box);
  void selectLine(int line);
  bool isLineOpen() const;
  Ref<GloryNewRoadAwardDescVo> describe(int category) const;
  void showReward(Widget& panel, const GloryNewAwardDetailVo& reward);
  void requestGloryGetReward(Widget* button);
  void gloryGetRewardCb(GloryNewModel& model);

  void startBtCallback();
  void requestGlorySelectMatch();
  void glorySelectMatchCb(GloryNewModel& model);
  void sweep(int category);
  void requestSaodang();
  void saodangCb(GloryNewModel& model);

  void showMap(const Dictionary<GloryNewMatchVo>& stages);
  void requestGloryNewMatchInfo();
  void gloryNewMatchInfoCb(GloryNewModel& model);
  void resetBtCallback();

  Ref<GloryNewModel> road_ = make<GloryNewModel>();  // the last response with the road's state
  int line_ = GloryNewModel::Normal;
  int sweptBoss_ = 0;
  bool hasSwept_ = false;  // that boss was swept, so road_ is outdated
  Widget* root_ = nullptr;
  Ref<GloryStageMap> map_;
  CheckBox *normal_ = nullptr, *elite_ = nullptr;
  Button* rules_ = nullptr;
  ControlButton *start_ = nullptr, *challenge_ = nullptr, *reset_ = nullptr;
  Label *stamina_ = nullptr, *cost_ = nullptr;
  Pending<GloryNewModel> request_;
};
