#pragma once
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// The argument of the door "ActivityRedEnvelopePop".
struct RedEnvelopeWish {
  int entryType = 1;
  int chatId = 0;           // id of the chat message with the envelope
  bool jumpToChat = false;  // whether the chat opens when the pop is closed
};

// A rank in one of the two rankings: by diamonds given, and by diamonds received.
struct RedEnvelopeRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, GainDiamond)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  Dictionary<GoodsExVo> propDic;
  Dictionary<HonourInfoVo> honourDic;  // by id
};

// A player who has taken a share of an envelope.
struct RedEnvelopeInfoVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, GainDiamond)
  FIELD(int, LuckStatus)  // 1: this player has the largest share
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

// Requests for the red envelopes with diamonds that open without a phrase.
class ActivityRedEnvelopModel : public BaseModel {
 public:
  static constexpr int kFromPop = 1, kFromChat = 2;  // how the player has reached the envelope
  enum Channel { World = 0, Club = 1 };

  // ---- the activity
  FIELD(int, SendDiamond)   // diamonds that the player has put into envelopes
  FIELD(int, AwardDiamond)  // diamonds that the player has taken from envelopes
  FIELD(int, LeftCount)     // number of envelopes that the player can still send
  FIELD(int, ValueCount)    // diamonds in each envelope
  FIELD(int, RemainTime)    // seconds
  Dictionary<RedEnvelopeRankVo> usedRankDic, awardRankDic;

  // ---- an envelope
  FIELD(int, GainStatus)     // 0: the player can take a share
  FIELD(int, LeftGainCount)  // number of shares left
  FIELD(int, LeftDiamond)
  FIELD(std::string, SendTeamName)
  FIELD(int, SendTeamIcon)
  FIELD(int, TotalCount)
  FIELD(int, MinType)
  FIELD(int, GainDiamond)  // diamonds in the player's own share
  Dictionary<RedEnvelopeInfoVo> awardDic;
  Dictionary<HonourInfoVo> honourDic;  // titles of the sender

  Dictionary<RedEnvelopAfficheVo> afficheDic;

  bool getRedEnvelopeInfo(int activityId, Call<> done) {
    return post(1758, {{"activityId", activityId}}, &ActivityRedEnvelopModel::onRedEnvelopeInfoCb, done);
  }
  bool sendEnvelope(int channel, Call<> done) { return post(1759, {{"type", channel}}, done); }
  bool openRedEnvelope(int type, int chatId, Call<> done) {
    return post(1760, {{"type", type}, {"chatId", chatId}}, &ActivityRedEnvelopModel::onOpenRedEnvelopeCb, done,
                Asking);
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
