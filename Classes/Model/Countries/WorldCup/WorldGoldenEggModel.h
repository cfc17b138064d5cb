#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Net/BaseModel.h"

struct WorldGoldenEggVo : BaseObject {
  FIELD(int, Position)     // 1 to 9
  FIELD(int, AwardStatus)  // 1: the egg is smashed
};

// A prize that another club has won.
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
  FIELD(int, PropNum)  // the club's luck
  FIELD(int, MaxPropNum)
  FIELD(int, RemainCount)               // number of smashes left
  FIELD(int, Amount)                    // price of one smash in real money
  Dictionary<WorldGoldenEggVo> eggDic;  // by index, like the dictionaries below
  Dictionary<WorldGoldenEggLuckVo> luckDic;
  Dictionary<GoodsExVo> awardDic;

  bool getMainInfo(Call<> done) { return post(1858, &Self::onGetMainInfoCb, done, Asking); }
  bool sendSmashEggs(int position, Call<> done) {  // 0: the server chooses an egg
    return post(1859, {{"position", position}}, &Self::onsendSmashEggsCb, done, Ordered);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onsendSmashEggsCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
};
