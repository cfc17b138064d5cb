#pragma once
#include "Model/Countries/WorldCup/WorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TipItem;
class TouchCover;

// The main page of the world cup season: the cup that the club builds up, and buttons for the season's events.
class WorldCupLayer : public SubLayer {
 public:
  static constexpr const char* kUpdate = "updateWorldCupInfo";  // notification that the data on this page has changed

  bool init() override;
  void onEnter() override;
  void onExit() override;
  static int percentOf(const WorldCupMainVo& cup);  // progress towards the next level

 private:
  void requestEnter();
  void enterCb(WorldCupModel& model);
  void initMainLayer();
  void updateTimeLab();
  void updateTips();

  void updateCupStatus();
  void showProgress();
  void showStars();
  void runGlowAni();
  void runParticleAni();
  void clearAni();

  void btnEvent(Widget* entrance);
  void enterTopMatchLogic();
  void zhuLiClick();
  void onGetPhaseAwardCb(WorldCupModel& model);
  void runStarAni();
  void lightStar(int star, float after, bool last);
  void runAniEnd();
  void awardClick();
  void saichenBtnCb();
  void ruleCallback();

  Ref<WorldCupModel> info_ = make<WorldCupModel>();  // the last response
  int cupLevel_ = 0;
  Pending<WorldCupModel> request_;
  Widget* form_ = nullptr;  // null before the first response
  TipItem *entranceTips_[7] = {}, *cupTip_ = nullptr;
  TouchCover* cover_ = nullptr;
};
