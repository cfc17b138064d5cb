/*
 * Feeds the shared finals page from StarsFinalModel. Recent and per-day information share
 * request_, so dropNews drops either; the schedule has its own Pending and is not touched by that.
 */
#pragma once
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Scenes/Countries/CupFinals/FinalsLayer.h"

class StarsFinalLayer : public FinalsLayer {
 public:
  StarsFinalLayer() : FinalsLayer(kStarsFinals) {}
  bool init() override;

 private:
  void requestRecentInfo() override { request_.send(this, &StarsFinalLayer::onInfoCb, &StarsFinalModel::recentInfo); }
  void requestPageInfo(int matchDay) override {
    request_.send(this, &StarsFinalLayer::onInfoCb, &StarsFinalModel::pageInfo, matchDay);
  }
  void dropNews() override { request_.drop(); }
  void scheduleBtnCallback() {
    schedule_.ask(this, &StarsFinalLayer::onScheduleInfoCb, &StarsFinalModel::scheduleInfo);
  }
  void onScheduleInfoCb(StarsFinalModel& model);
  void gzBtnCallback();

  Pending<StarsFinalModel> request_, schedule_;
};
