#pragma once
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// The home screen of the qualifying season: grade, stars and awards. It stays below all screens of a match.
class QualifyingLayer : public SubLayer {
 public:
  // "info": the state of the season, if it is loaded. The first entry then opens a match that is under way; otherwise
  // it loads the state.
  explicit QualifyingLayer(const Ref<QualifyingInfoVo>& info = {}) : given_(info) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void show(const QualifyingInfoVo& info);
  void updateStar();
  void resumeMatch();

  void matchBtnCallback();
  void rankBtnCallback();
  void guizeBtCallback();
  void enterCb(QualifyingModel& model);
  void matchCb();
  void onRankInfoCb(QualifyingModel& model);

  Ref<QualifyingInfoVo> given_;  // the constructor's "info", until the first entry
  QualifyingInfoVo info_;
  ServerStamp loadedState_;
  Widget* root_ = nullptr;
  BitmapLabel* season_ = nullptr;
  Pending<QualifyingModel> request_;
};
