/*
 * Ties the finals screen to the euro cup's model: both requests go through one Pending and answer
 * to the same onInfoCb, and dropNews drops that Pending.
 */
#pragma once
#include "Model/Countries/CupFinals/CsFinalModel.h"
#include "Scenes/Countries/CupFinals/FinalsLayer.h"

class CsFinalLayer : public FinalsLayer {
 public:
  CsFinalLayer() : FinalsLayer(kEuroFinals) {}

 private:
  void requestRecentInfo() override { request_.send(this, &CsFinalLayer::onInfoCb, &CsFinalModel::recentInfo); }
  void requestPageInfo(int matchDay) override {
    request_.send(this, &CsFinalLayer::onInfoCb, &CsFinalModel::pageInfo, matchDay);
  }
  void dropNews() override { request_.drop(); }
  Pending<CsFinalModel> request_;
};
