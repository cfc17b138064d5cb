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

// What the player can send.
struct LegRedEnvInfoVo : BaseObject {
  FIELD(int, RemainTime)    // seconds
  FIELD(int, AwardCount)    // shares, and
  FIELD(int, AwardDiamond)  // diamonds that are suggested
  FIELD(int, MyDiamond)     // that he can put into envelopes
  FIELD(int, RedueDiamond)  // for so many diamonds spent
  FIELD(int, AddDiamond)    // he gets so many for envelopes
};

// Red envelopes of diamonds that players send into the chat. Some open only to a phrase.
class LegRedEnvModel : public BaseModel {
 public:
  static constexpr int kPhrases = 7;

  Ref<LegRedEnvInfoVo> infoVo = make<LegRedEnvInfoVo>();
  const Ref<LegRedEnvDetailVo> detailVo = make<LegRedEnvDetailVo>();

  bool getMainInfo(int activityId, Call<> done) {
    return post(2014, {{"activityId", activityId}}, &LegRedEnvModel::onGetMianInfoCb, done);
  }
  // "channel": 1 world, 2 club, 3 team; "passwordId": the phrase, 0 for none.
  bool sendRedEnv(int activityId, int channel, int passwordId, int awardNum, int awardDiamond, Call<> done) {
    return post(2016,
                {{"activityId", activityId},
                 {"type", channel},
                 {"passwordId", passwordId},
                 {"awardNum", awardNum},
                 {"awardDiamond", awardDiamond}},
                &LegRedEnvModel::onGetMianInfoCb, done);
  }
  bool showRedEnvInfo(int type, int chatId, Call<> done);
  bool lingquRedEnvInfo(int type, int chatId, const std::string& phrase, Call<> done);

 private:
  void onGetMianInfoCb(const Json::Value& data);
  void onShowRedEnvInfoCb(const Json::Value& data);
};
