#pragma once
#include "Data/Competitions/CommonQualifyingData.h"
#include "Net/BaseModel.h"

// The ranked season.
class QualifyingModel : public BaseModel {
 public:
  Ref<QualifyingInfoVo> mainInfoVo;
  Ref<QualifyingInfoVo> lastSeasonInfoVo;  // only when a new season has begun

  bool getMainInfo(Call<> done) { return post(2278, &QualifyingModel::onGetMainInfoCb, done); }

 private:
  void onGetMainInfoCb(const Json::Value& data);
};
