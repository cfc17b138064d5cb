#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

struct WorldGoldenEggVo : BaseObject {
  FIELD(int, Position)     // 1 to 9
  FIELD(int, AwardStatus)  // 1: smashed
};

// What another club has won.
struct WorldGoldenEggLuckVo : BaseObject {
  FIELD(int, AwardType)
  FIELD(int, ChannelId)
  FIELD(int, ServerId)
  FIELD(std::string, AwardName)
  FIELD(std::string, TeamName)
};

class WorldGoldenEggModel : public BaseModel {
  using Self = WorldGoldenEggModel;

 public:
  FIELD(std::string, ActivityTime)
  FIELD(int, PropNum)  // luck
  FIELD(int, MaxPropNum)
  FIELD(int, RemainCount)               // smashes
  FIELD(int, Amount)                    // of money, for one
  Dictionary<WorldGoldenEggVo> eggDic;  // these by place in their lists
  Dictionary<WorldGoldenEggLuckVo> luckDic;
  Dictionary<GoodsExVo> awardDic;

  bool getMainInfo(Call<> done) { return post(1858, &Self::onGetMainInfoCb, done, Asking); }
  bool sendSmashEggs(int position, Call<> done) {  // 0: whichever
    return post(1859, {{"position", position}}, &Self::onsendSmashEggsCb, done, Ordered);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onsendSmashEggsCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
};
