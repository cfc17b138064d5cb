#pragma once
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// What the door "ActivityRedEnvelopePop" carries.
struct RedEnvelopeWish {
  int entryType = 1;
  int chatId = 0;           // the message that carries the envelope
  bool jumpToChat = false;  // when the pop is closed
};

// A place in one of the two rankings: by diamonds given, by diamonds received.
struct RedEnvelopeRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, GainDiamond)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  Dictionary<GoodsExVo> propDic;
  Dictionary<HonourInfoVo> honourDic;  // by id
};

// Somebody who has taken a share of an envelope.
struct RedEnvelopeInfoVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, GainDiamond)
  FIELD(int, LuckStatus)  // 1: the luckiest
  FIELD(std::string, GainDate)
  FIELD(std::string, GainTime)
  FIELD(int, TeamIcon)
  Dictionary<HonourInfoVo> honourDic;
};

struct RedEnvelopAfficheVo : BaseObject {
  FIELD(std::string, SendTeamName)
  FIELD(std::string, GainTeamName)
  FIELD(int, GainDiamond)
};

// Red envelopes of diamonds without a phrase.
class ActivityRedEnvelopModel : public BaseModel {
 public:
  static constexpr int kFromPop = 1, kFromChat = 2;  // how an envelope is reached
  enum Channel { World = 0, Club = 1 };

  // ---- the activity
  FIELD(int, SendDiamond)   // what the player has put into envelopes
  FIELD(int, AwardDiamond)  // and has taken from them
  FIELD(int, LeftCount)     // envelopes that he can still send
  FIELD(int, ValueCount)    // diamonds in each
  FIELD(int, RemainTime)    // seconds
  Dictionary<RedEnvelopeRankVo> usedRankDic, awardRankDic;

  // ---- an envelope
  FIELD(int, GainStatus)     // 0: the player can take a share
  FIELD(int, LeftGainCount)  // shares left
  FIELD(int, LeftDiamond)
  FIELD(std::string, SendTeamName)
  FIELD(int, SendTeamIcon)
  FIELD(int, TotalCount)
  FIELD(int, MinType)
  FIELD(int, GainDiamond)  // the player's share
  Dictionary<RedEnvelopeInfoVo> awardDic;
  Dictionary<HonourInfoVo> honourDic;  // the sender's

  Dictionary<RedEnvelopAfficheVo> afficheDic;

  bool getRedEnvelopeInfo(int activityId, Call<> done) {
    return post(1758, {{"activityId", activityId}}, &ActivityRedEnvelopModel::onRedEnvelopeInfoCb, done);
  }
  bool sendEnvelope(int channel, Call<> done) { return post(1759, {{"type", channel}}, done); }
  bool openRedEnvelope(int type, int chatId, Call<> done) {
    return post(1760, {{"type", type}, {"chatId", chatId}}, &ActivityRedEnvelopModel::onOpenRedEnvelopeCb, done);
  }
  bool lingquRedEnvelope(int type, int chatId, Call<> done) {
    return post(1761, {{"type", type}, {"chatId", chatId}}, &ActivityRedEnvelopModel::onOpenRedEnvelopeCb, done);
  }
  bool getAfficheInfo(Call<> done) { return post(1772, &ActivityRedEnvelopModel::onGetAfficheInfoCb, done, Quiet); }

 private:
  void onRedEnvelopeInfoCb(const Json::Value& data);
  void onOpenRedEnvelopeCb(const Json::Value& data);
  void onGetAfficheInfoCb(const Json::Value& data);
};
