#pragma once
#include <optional>

#include "Data/Competitions/CommonQualifyingData.h"
#include "Model/Matches/Show/MatchModel.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"

// The tactical campaign after an attack on a stronghold.
struct TacticalResult {
  Dictionary<PlayerInstanceVo> cards, injured, robots;  // by player id; the robots are the stronghold's
  int curMorale = 0, robotMorale = 0, curMove = 0;
  Ref<TacticalStrongholdVo> stronghold = make<TacticalStrongholdVo>();
};

// Seven modes whose matches only the scripts play.
class MatchesWorldCupReviewModel : public MatchModel {
  using Self = MatchesWorldCupReviewModel;

 public:
  static constexpr int kOtherHolder = 8546;       // a code: no match is played, only the stronghold is told
  static constexpr int kWaiting = 1, kReady = 3;  // for the qualifying match's opponent

  FIELD(int, MatchStatus)                        // of a qualifying match
  Ref<QualifyingInfoVo> qualifyingInfo;          // once it is ready
  std::optional<TacticalResult> tacticalResult;  // with 200 and kOtherHolder

  bool match(Call<> done) { return post(1842, &Self::onMatchCb, done); }
  bool topMatch(Call<> done) { return post(1870, &Self::onMatchCb, done); }
  bool nationMatch(Call<> done) { return post(1894, &Self::onMatchCb, done); }
  bool bestWorldCupMatch(Call<> done) { return post(2071, &Self::onMatchCb, done); }
  bool fightSpiritMatch(int diffGrade, Call<> done) {
    return post(2262, {{"diffGrade", diffGrade}}, &Self::onMatchCb, done);
  }
  bool qualifyingMatch(int matchId, Call<> done) {
    return post(2284, {{"matchId", matchId}}, &Self::onQualifyMatchCb, done);
  }
  bool tacticalAdvanceMatch(int pointId, int buffId, const std::string& lookUid, Call<> done) {
    isTactical_ = true;
    return post(2184, {{"pointId", pointId}, {"buffId", buffId}, {"lookUid", lookUid}}, &Self::onTaticalMatchCb, done);
  }

 private:
  bool baseParser(const Json::Value& answer) override;
  void onMatchCb(const Json::Value& data) { isForScripts(data); }
  void onQualifyMatchCb(const Json::Value& data);
  void onTaticalMatchCb(const Json::Value& data);

  bool isTactical_ = false;
};
