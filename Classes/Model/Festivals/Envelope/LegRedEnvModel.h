#pragma once
#include "Net/BaseModel.h"

// Someone who has taken a share.
struct LegRedEnvTeamVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(int, LuckStatus)  // 1: the luckiest
  FIELD(std::string, GainDate)
  FIELD(std::string, GainTime)
  FIELD(int, TeamIcon)
  FIELD(int, AwardDiamond)
};

// An envelope as one player sees it. The door "LegRedEnvPop" carries it.
struct LegRedEnvDetailVo : BaseObject {
  FIELD(int, Type)         // its chat channel: 1 world, 2 club, 3 team
  FIELD(int, NewId)        // the message that carries it
  FIELD(int, AwardStatus)  // 1: he can still take a share
  FIELD(int, PasswordId)   // its phrase; below 1 none
  FIELD(std::string, TeamName)
  FIELD(int, TeamIcon)
  FIELD(int, AwardCount)  // shares taken
  FIELD(int, MaxCount)
  FIELD(int, RemainDiamond)
  FIELD(int, GainDiamond)  // his own share
  Dictionary<LegRedEnvTeamVo> awardDic;
};

// Red envelopes of diamonds that players send into the chat.
class LegRedEnvModel : public BaseModel {
 public:
  FIELD(int, TotleDiamond)
  const Ref<LegRedEnvDetailVo> detailVo = make<LegRedEnvDetailVo>();

  bool showRedEnvInfo(int type, int chatId, Call<> done);

 private:
  void onShowRedEnvInfoCb(const Json::Value& data);
};
