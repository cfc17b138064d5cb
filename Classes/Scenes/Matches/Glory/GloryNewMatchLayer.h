#pragma once
#include "Model/Matches/Glory/GloryNewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class GloryPveModel;

// A stage of the glory road before its match: its story, its conditions and its rewards.
class GloryNewMatchLayer : public SubLayer {
 public:
  explicit GloryNewMatchLayer(const Ref<GloryNewMatchInfoVo>& stage) : stage_(stage) {}
  bool init() override;
  void onEnter() override;

 private:
  void showStage(Widget& root);
  void roadCb(GloryNewModel& model);
  void tioZhanBtCallback();
  void tiaozhanCb(GloryPveModel& match);
  void lineUpBtnCallback();

  Ref<GloryNewMatchInfoVo> stage_;
  ServerStamp loadedState_ = ServerStamp::now();
  Pending<GloryNewModel> road_;
};
