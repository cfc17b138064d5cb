#pragma once
#include "Net/BaseModel.h"

// The content of the packet on one day.
struct DiamondAwardListVo : BaseObject {
  FIELD(std::string, DayTime)
  FIELD(int, Type)
  FIELD(int, PropId)
  FIELD(int, PropNum)
};

// Requests for the red packet of diamonds on a new server.
class NewServerDiamondModel : public BaseModel {
 public:
  enum Phase { Announced = 1, Open = 2 };

  FIELD(int, ActivityStatus)  // a value of Phase
  FIELD(std::string, TimeDesc)
  FIELD(std::string, Desc)
  FIELD(std::string, AwardTime)
  FIELD(std::string, AwardNewTime)  // text that says when the packet opens
  FIELD(int, AwardStatus)           // 1: the packet can be opened
  Dictionary<DiamondAwardListVo> awardListDic;
  Dictionary<GoodsExVo> gainDic;

  bool getMainInfo(int activityId, Call<> done) {
    return post(1563, {{"activityId", activityId}}, &NewServerDiamondModel::onMainInfoCb, done);
  }
  bool getAwardInfo(int activityId, Call<> done) {
    return post(1564, {{"activityId", activityId}}, &NewServerDiamondModel::onAwardInfoCb, done);
  }

 private:
  void onMainInfoCb(const Json::Value& data) {
    static constexpr FieldOf<NewServerDiamondModel> kInfo[] = {
        FIELDS(NewServerDiamondModel, ActivityStatus, TimeDesc, Desc, AwardTime, AwardNewTime, AwardStatus)};
    static constexpr FieldOf<DiamondAwardListVo> kDay[] = {FIELDS(DiamondAwardListVo, DayTime, Type, PropId, PropNum)};
    read(*this, data, kInfo);
    readList(awardListDic, member(data, "awardList"), kDay);
  }
  void onAwardInfoCb(const Json::Value& data) {
    setAwardStatus(integer(data, "awardStatus"));
    parseCommonAward(member(data, "awardList"), gainDic);
  }
};
