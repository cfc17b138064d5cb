#pragma once
#include "Model/Leagues/Qualifying/QualifyingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// The home of the qualifying season: grade, stars and what they win. It stays beneath all screens of a match.
class QualifyingLayer : public SubLayer {
 public:
  // Given the season's state, it first leads on to a match that is under way; without one it asks.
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

  Ref<QualifyingInfoVo> given_;  // until the first entry
  QualifyingInfoVo info_;
  ServerStamp told_;
  Widget* root_ = nullptr;
  BitmapLabel* season_ = nullptr;
  Pending<QualifyingModel> request_;
};
