#pragma once
#include <optional>

#include "Net/BaseModel.h"

// An award that an interview can draw.
struct SMProVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Status)     // 1: it has reached its limit
  FIELD(int, SkillType)  // of a special one
  FIELD(int, Vip)
  Dictionary<GoodsExVo> awardDic;
};

// A gift for the cover player's popularity.
struct SMGiftVo : BaseObject {
  enum State { Locked = 0, Ready = 1, Taken = 2 };
  FIELD(int, Id)
  FIELD(int, Status)  // State
  FIELD(int, Score)   // the popularity that it needs
  Dictionary<GoodsExVo> awardDic;
};

// A club of the magazine, with its cover player.
struct SMRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Channel)
  FIELD(int, Sid)
  FIELD(std::string, PlayerName)
  FIELD(int, Propfile)  // popularity
  FIELD(int, PlayerId)
  FIELD(std::string, Desc)
  FIELD(int, AcademyStatus)  // 1: a player of the academy, who has Icon for a picture
  FIELD(int, Icon)
};

// What a rank earns.
struct SMRankAwardVo : BaseObject {
  Dictionary<GoodsExVo> goods;
};

struct SpecialMaganizeVo : BaseObject {
  enum Phase { Interviews = 1, Published = 2 };
  enum Edit { MayWrite = 1, HasWritten = 2 };
  FIELD(int, CountDown)     // seconds left of the phase
  FIELD(int, Status)        // Phase
  FIELD(int, CurPlayerId)   // the cover player; 0: none
  FIELD(int, CurProfile)    // his popularity
  FIELD(int, ProfileCount)  // interviews done
  FIELD(int, OneDiamond)    // the prices of one interview and of many
  FIELD(int, TenDiamond)
  FIELD(int, EditStatus)                // Edit; else the club has nothing to write
  IntDictionary popularityDic;          // by player id
  Dictionary<SMProVo> specialAwardDic;  // by skill type
  Dictionary<SMProVo> baseAwardDic;     // 0, 1, 2 ...
  Dictionary<SMGiftVo> giftDic;         // by id
  Dictionary<SMRankVo> rankDic;         // 0, 1, 2 ...
  std::vector<Ref<SMRankVo>> descRankArr;
};

// The magazine: interviews make a player popular, and the most popular ones get onto its cover.
class SpecialMagazineModle : public BaseModel {
 public:
  enum Interview { Single = 1, Many = 10 };
  FIELD(int, LastAwardId)                  // what the interview has drawn
  FIELD(int, BaseScore)                    // the least popularity in the ranking
  std::optional<int> diamondsLeft;         // after an interview, with what it has brought
  Dictionary<GoodsExVo> awardDic;          // of an interview or a gift
  Dictionary<SMRankAwardVo> rankAwardDic;  // by rank
  Ref<SpecialMaganizeVo> infoVo;           // none: the answer has told nothing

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
