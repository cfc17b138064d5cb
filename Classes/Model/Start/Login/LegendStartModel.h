#pragma once
#include "Net/BaseModel.h"

// Stores on the server how far the player is in the opening story.
class LegendStartModel : public BaseModel {
 public:
  FIELD(int, Step)
  FIELD(int, LegendStep)  // 100: finished
  FIELD(int, Club)

  bool updateLegendStep(int step, Call<> done) {
    constexpr int kFinished = 100;
    return post(1518, {{"legendStep", step}}, &LegendStartModel::updateLegendStepCb, done,
                step == kFinished ? Loading : Quiet);
  }

 private:
  void updateLegendStepCb(const Json::Value& data) {
    setStep(integer(data, "step"));
    setLegendStep(integer(data, "legendStep"));
    setClub(integer(data, "club"));
  }
};
