#pragma once
#include <optional>

#include "Model/Matches/Show/MatchModel.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"

// The tactical campaign after an attack on a stronghold.
struct TacticalResult {
  Dictionary<PlayerInstanceVo> cards, injured, robots;  // by player id; the robots are the stronghold's
  int curMorale = 0, robotMorale = 0, curMove = 0;
  Ref<TacticalStrongholdVo> stronghold = make<TacticalStrongholdVo>();
};

// An attack on a block of the tactical campaign's maps.
class TacticalPveModel : public MatchModel {
 public:
  static constexpr int kOtherHolder = 8546;  // a code: no match is played, only the stronghold is told

  std::optional<TacticalResult> tacticalResult;  // with 200 and kOtherHolder

  bool tacticalAdvanceMatch(int pointId, int buffId, const std::string& lookUid, Call<> done) {
    return post(2184, {{"pointId", pointId}, {"buffId", buffId}, {"lookUid", lookUid}}, &TacticalPveModel::onMatchCb,
                done);
  }

 private:
  bool baseParser(const Json::Value& answer) override;
  void onMatchCb(const Json::Value& data);
};
