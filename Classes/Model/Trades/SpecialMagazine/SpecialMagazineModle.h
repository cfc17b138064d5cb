#pragma once
#include <optional>

#include "Net/BaseModel.h"

// An award that an interview can draw.
struct SMProVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Status)     // 1: the award has reached its limit
  FIELD(int, SkillType)  // skill type of a special award
  FIELD(int, Vip)
  Dictionary<GoodsExVo> awardDic;
};

// A gift for the popularity of the cover player.
struct SMGiftVo : BaseObject {
  enum State { Locked = 0, Ready = 1, Taken = 2 };
  FIELD(int, Id)
  FIELD(int, Status)  // a value of State
  FIELD(int, Score)   // popularity that the gift needs
  Dictionary<GoodsExVo> awardDic;
};

// A club in the ranking of the magazine, with its cover player.
struct SMRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, PlayerName)
  FIELD(int, Propfile)  // popularity of the cover player
  FIELD(int, PlayerId)
  FIELD(std::string, Desc)
  FIELD(int, AcademyStatus)  // 1: a player of the academy, whose picture is Icon
  FIELD(int, Icon)
};

// The goods for a rank.
struct SMRankAwardVo : BaseObject {
  Dictionary<GoodsExVo> goods;
};

struct SpecialMaganizeVo : BaseObject {
  enum Phase { Interviews = 1, Published = 2 };
  enum Edit { MayWrite = 1, HasWritten = 2 };
  FIELD(int, CountDown)     // seconds left of the phase
  FIELD(int, Status)        // a value of Phase
  FIELD(int, CurPlayerId)   // id of the cover player; 0: none
  FIELD(int, CurProfile)    // popularity of the cover player
  FIELD(int, ProfileCount)  // number of interviews already held
  FIELD(int, OneDiamond)    // price of one interview; TenDiamond: of many
  FIELD(int, TenDiamond)
  FIELD(int, EditStatus)                // a value of Edit; any other value: the club has nothing to write
  IntDictionary popularityDic;          // by player id
  Dictionary<SMProVo> specialAwardDic;  // by skill type
  Dictionary<SMProVo> baseAwardDic;     // by index
  Dictionary<SMGiftVo> giftDic;         // by id
  Dictionary<SMRankVo> rankDic;         // by index
  std::vector<Ref<SMRankVo>> descRankArr;
};

// The magazine: interviews make a player popular, and the most popular ones get onto its cover.
class SpecialMagazineModle : public BaseModel {
 public:
  enum Interview { Single = 1, Many = 10 };
  FIELD(int, LastAwardId)                  // id of the award that the interview has drawn
  FIELD(int, BaseScore)                    // popularity that a player needs to be ranked
  std::optional<int> diamondsLeft;         // the club's diamonds after an interview, including its goods
  Dictionary<GoodsExVo> awardDic;          // goods of an interview or a gift
  Dictionary<SMRankAwardVo> rankAwardDic;  // by rank
  Ref<SpecialMaganizeVo> infoVo;           // null: the response has no data

  bool getActivityInfo(int activityId, Call<> done) {
    return post(2126, {{"activityId", activityId}}, &SpecialMagazineModle::onGetActivityInfoCb, done, Asking);
  }
  bool interView(int activityId, int type, Call<> done) {
    return post(2127, {{"activityId", activityId}, {"type", type}}, &SpecialMagazineModle::onInterViewCb, done);
  }
  bool lingquGift(int activityId, int packageId, Call<> done) {
    return post(2128, {{"activityId", activityId}, {"packageId", packageId}}, &SpecialMagazineModle::onLingquGiftCb,
                done);
  }
  bool getRank(int activityId, Call<> done) {
    return post(2129, {{"activityId", activityId}}, &SpecialMagazineModle::onGetRankCb, done, Asking);
  }
  bool editDesc(int activityId, int rank, const std::string& desc, Call<> done) {
    return post(2130, {{"activityId", activityId}, {"rank", rank}, {"desc", desc}}, done);
  }
  bool selectPlayer(int activityId, int playerId, Call<> done) {
    return post(2131, {{"activityId", activityId}, {"playerId", playerId}}, done);
  }

 private:
  void onGetActivityInfoCb(const Json::Value& data);
  void onInterViewCb(const Json::Value& data);
  void onLingquGiftCb(const Json::Value& data) { parseCommonAward(list(data, "awrads"), awardDic); }
  void onGetRankCb(const Json::Value& data);
};
