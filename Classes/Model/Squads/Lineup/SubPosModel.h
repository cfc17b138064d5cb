/*
 * Asks for the bench places together with the card status, or for the card status alone.
 */
#pragma once
#include "Data/Lineup/SubPos.h"
#include "Net/BaseModel.h"

// Which places of the bench are open.
class SubPosModel : public BaseModel {
 public:
  // Set by both requests, while alternateDic changes only with getSubPosStatusList().
  FIELD(int, CardStatus)
  Dictionary<SubPosVo> alternateDic;  // by place

  bool getSubPosStatusList(Call<> done) { return post(1107, &SubPosModel::onGetSubPosStatusList, done); }
  bool getTrainValueStatus(Call<> done) { return post(1625, &SubPosModel::onGetTrainValueStatus, done); }

 private:
  void onGetSubPosStatusList(const Json::Value& data);
  void onGetTrainValueStatus(const Json::Value& data);
};
