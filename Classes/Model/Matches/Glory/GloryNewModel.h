#pragma once
#include "Net/BaseModel.h"

// A stage on the map of the glory road.
struct GloryNewMatchVo : BaseObject {
  static constexpr int kTitled = 1, kCurrent = 3, kCleared = 4;  // values of Type, Status and WholeStatus

  FIELD(int, Id)
  FIELD(int, StoryId)
  FIELD(int, MatchId)  // number of the stage's node on the map
  FIELD(std::string, Name)
  FIELD(int, Type)
  FIELD(int, Status)
  FIELD(int, MatchType)
  FIELD(int, MatchStar)
  FIELD(int, NextMatchId)
  FIELD(int, PreviousMatchId1)  // 0: there is no such stage
  FIELD(int, PreviousMatchId2)
  FIELD(int, WholeStatus)
};

struct GloryNewAwardDetailVo : BaseObject {
  enum Category { BigBoss = 1, SmallBoss = 2, Chapter = 3 };

  FIELD(int, BossCategory)
  FIELD(int, Status)  // 0: not earned, 1: can be claimed, 2: claimed
  FIELD(int, Num)     // progress towards the award
  Dictionary<GoodsExVo> propDic;
};

// The rewards of a line, either the normal or the elite one.
struct GloryNewAwardVo : BaseObject {
  FIELD(int, MatchType)
  Dictionary<GloryNewAwardDetailVo> detailDic;
};

struct GloryNewMatchConditionVo : BaseObject {
  FIELD(std::string, Desc)
  FIELD(int, Status)
};

struct GloryNewMatchInfoVo : BaseObject {
  enum Kind { Match = 1, Event = 2 };

  FIELD(int, Id)
  FIELD(int, MatchId)
  FIELD(int, StoryId)
  FIELD(int, MatchType)
  FIELD(int, Type)
  FIELD(int, IsEnd)
  FIELD(int, GloryName1)  // in an event: picture of the choice that keeps the lineup
  FIELD(int, GloryName2)  // in an event: picture of the choice that exchanges the lineup
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  Dictionary<GloryNewMatchConditionVo> conditionDic;
  Dictionary<GoodsExVo> awardDic;
};

// The goods won in one stage of a sweep.
struct GloryNewSaodangVo : BaseObject {
  FIELD(int, Id)
  Dictionary<GoodsExVo> awardDic;
};

// The requests of the glory road, except its matches.
class GloryNewModel : public BaseModel {
 public:
  enum Line { Normal = 0, Elite = 1 };  // values of "matchType"
  enum Choice { Exchange = 1, Keep = 2 };
  enum Progress { Choosing = 0, UnderWay = 1 };  // values of "matchStatus"

  bool gloryNewInfo(Call<> done) { return post(1692, &GloryNewModel::onGloryNewInfoCb, done); }
  bool gloryNewMatchInfo(int id, Call<> done) {
    return post(1693, {{"id", id}}, &GloryNewModel::onGloryNewMatchInfoCb, done, Asking);
  }
  bool glotyNewGetReward(int bossCategory, int matchType, Call<> done) {
    return post(1695, {{"bossCategory", bossCategory}, {"matchType", matchType}}, &GloryNewModel::onGloryNewGetRewardCb,
                done);
  }
  bool gloryNewResetMatch(Call<> done) { return post(1696, {}, done); }
  bool selsetMatchType(int matchType, Call<> done) {
    return post(1697, {{"matchType", matchType}}, &GloryNewModel::onSelectMatchTypeCb, done);
  }
  bool glotyNewExchageLineup(int status, Call<> done) { return post(1700, {{"status", status}}, done); }
  bool glotyNewSaodang(int matchType, int bossCategory, Call<> done) {
    return post(1964, {{"matchType", matchType}, {"bossCategory", bossCategory}}, &GloryNewModel::onGloryNewSaodangCb,
                done);
  }

  FIELD(std::string, Name)
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(int, StoryId)  // 1: league, 2: euro
  FIELD(int, MatchStatus)
  FIELD(int, EliteStatus)   // 1: open
  FIELD(int, MatchBigBoss)  // for all four bosses; not 0: was beaten before, so the stages up to the boss can be swept
  FIELD(int, MatchSmallBoss)
  FIELD(int, EliteBigBoss)
  FIELD(int, EliteSmallBoss)

  Dictionary<GloryNewMatchVo> matchDic;         // by MatchId
  Dictionary<GloryNewAwardVo> chapterAwardDic;  // by line
  const Ref<GloryNewMatchInfoVo> matchInfoVo = make<GloryNewMatchInfoVo>();
  Dictionary<GoodsExVo> rewardDic;
  Dictionary<GloryNewSaodangVo> saodangDic;

 private:
  void onGloryNewInfoCb(const Json::Value& data);
  void onGloryNewMatchInfoCb(const Json::Value& data);
  void onGloryNewGetRewardCb(const Json::Value& data);
  void onSelectMatchTypeCb(const Json::Value& data);
  void onGloryNewSaodangCb(const Json::Value& data);
  void readStages(const Json::Value& data);
};
