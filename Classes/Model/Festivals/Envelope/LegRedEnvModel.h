#pragma once
#include "Net/BaseModel.h"

// A player who has taken a share.
struct LegRedEnvTeamVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(int, LuckStatus)  // 1: this player has the largest share
  FIELD(std::string, GainDate)
  FIELD(std::string, GainTime)
  FIELD(int, TeamIcon)
  FIELD(int, AwardDiamond)
};

// An envelope, with the player's own share of it. The record is also the argument of the door "LegRedEnvPop".
struct LegRedEnvDetailVo : BaseObject {
  FIELD(int, Type)         // chat channel of the envelope; 1: world, 2: club, 3: team
  FIELD(int, NewId)        // id of the chat message with the envelope
  FIELD(int, AwardStatus)  // 1: the player can still take a share
  FIELD(int, PasswordId)   // number of the phrase; below 1: there is none
  FIELD(std::string, TeamName)
  FIELD(int, TeamIcon)
  FIELD(int, AwardCount)  // number of shares taken
  FIELD(int, MaxCount)
  FIELD(int, RemainDiamond)
  FIELD(int, GainDiamond)  // diamonds in the player's own share
  Dictionary<LegRedEnvTeamVo> awardDic;
};

// What the player can put into envelopes.
struct LegRedEnvInfoVo : BaseObject {
  FIELD(int, RemainTime)    // seconds
  FIELD(int, AwardCount)    // suggested number of shares
  FIELD(int, AwardDiamond)  // suggested number of diamonds
  FIELD(int, MyDiamond)     // diamonds that the player can put into envelopes
  FIELD(int, RedueDiamond)  // number of diamonds that the player spends to get AddDiamond once
  FIELD(int, AddDiamond)    // number of diamonds that are then added to MyDiamond
};

// Requests for the red envelopes with diamonds that players send into the chat. Some open only with a phrase.
class LegRedEnvModel : public BaseModel {
 public:
  static constexpr int kPhrases = 7;

  Ref<LegRedEnvInfoVo> infoVo = make<LegRedEnvInfoVo>();
  const Ref<LegRedEnvDetailVo> detailVo = make<LegRedEnvDetailVo>();

  bool getMainInfo(int activityId, Call<> done) {
    return post(2014, {{"activityId", activityId}}, &LegRedEnvModel::onGetMianInfoCb, done);
  }
  // "channel" is 1 for the world, 2 for the club, 3 for the team. "passwordId" is the number of the phrase, or 0 for
  // none.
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
