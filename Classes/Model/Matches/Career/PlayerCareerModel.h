#pragma once
#include "Model/Readers/Balances.h"
#include "Net/BaseModel.h"

// The user's progress in a chapter of the career.
struct PlayerCareerCategoryResultVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Star)
  FIELD(int, NeedStar)
  FIELD(int, EliteStatus)  // 1: the elite matches are open
  FIELD(int, EliteStar)
  FIELD(int, DiamondCount)  // above 0: a reward can be claimed
};

struct PlayerCareerMatchResultVo : BaseObject {
  FIELD(int, MatchId)
  FIELD(int, Star)   // 0 to 3
  FIELD(int, Count)  // times played today
  FIELD(int, ResetCount)
  FIELD(int, TotalResetCount)
};

// The user's progress in the player career. Its matches are started by MatchCommon.
class PlayerCareerModel : public BaseModel {
 public:
  FIELD(int, CategoryId)
  FIELD(int, AwardStatus)  // reward for the chapter's stars; 0: not earned, 1: can be claimed, 2: claimed
  FIELD(int, EliteStatus)
  FIELD(int, EliteAwardStatus)
  FIELD(int, EliteOpenStatus)  // 1: the elite matches have just been opened
  FIELD(int, NextEliteStatus)  // 1: the list of elite matches leads on to the next chapter
  FIELD(int, Star)
  FIELD(int, NeedStar)
  FIELD(int, EliteStar)
  Dictionary<PlayerCareerCategoryResultVo> categoryResultDic;                 // the last one is the furthest chapter
  Dictionary<PlayerCareerMatchResultVo> matchResultDic, eliteMatchResultDic;  // by match id

  bool getCategoryInfo(Call<> done) { return post(1071, &PlayerCareerModel::onCategoryInfoCb, done); }
  bool getMatchInfoWithId(int categoryId, Call<> done) {
    return post(1072, {{"categoryId", categoryId}}, &PlayerCareerModel::onMatchInfoCb, done);
  }
  bool resetChallengeTimes(int matchId, Call<> done) {
    return post(1074, {{"matchId", matchId}}, &PlayerCareerModel::onDiamondCb, done);
  }
  // Claims the reward for a chapter's stars. "type": 1 for the normal matches, 2 for the elite ones.
  bool lingquJiangli(int categoryId, int type, Call<> done) {
    return post(1076, {{"categoryId", categoryId}, {"type", type}}, &PlayerCareerModel::onDiamondCb, done);
  }

 private:
  void onCategoryInfoCb(const Json::Value& data);
  void onMatchInfoCb(const Json::Value& data);
  void onDiamondCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
};
