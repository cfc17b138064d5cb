/*
 * Claims the award for a number of draws in one edition of the activity. take() sends the edition
 * and the award's id, and the answer reaches onLingquCb(), which hands the goods to taken().
 */
#pragma once
#include "Model/Games/Bashen/ActivityBashenModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/CountAwardPop.h"

// The box for a number of draws. When it is claimed, the notification "BashenUpdateInfo" carries its id.
class BashenAwardPop : public CountAwardPop {
 public:
  static constexpr const char* kTaken = "BashenUpdateInfo";
  static BashenAwardPop* show(const CountAwardVo& award, ActivityBashenModel::Edition edition) {
    return Pop::show<BashenAwardPop>(award, edition);
  }
  BashenAwardPop(const CountAwardVo& award, ActivityBashenModel::Edition edition)
      : CountAwardPop(award), edition_(edition) {}

 private:
  void take() override {
    model_.send(this, &BashenAwardPop::onLingquCb, &ActivityBashenModel::getBashenLingqu, edition_, awardId());
  }
  // The id travels boxed, as the payload of kTaken.
  void onLingquCb(ActivityBashenModel& model) { taken(model, model.lingquAwardDic, kTaken, make<Box<int>>(awardId())); }

  ActivityBashenModel::Edition edition_;
  Pending<ActivityBashenModel> model_;
};
