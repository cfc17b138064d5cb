#pragma once
#include <optional>

#include "Model/Matches/Show/MatchModel.h"
#include "Model/Matches/Tactical/TacticalStrongholdVo.h"

// The state after a match of the tactical campaign.
struct TacticalResult {
  // By player id. cards: booked players; robots: the opponent's wounded players.
  Dictionary<PlayerInstanceVo> cards, injured, robots;
  int curMorale = 0, robotMorale = 0, curMove = 0;
  Ref<TacticalStrongholdVo> stronghold = make<TacticalStrongholdVo>();
};

// A match against the opponent on a block of the tactical campaign's maps.
class TacticalPveModel : public MatchModel {
 public:
  // Error code: another club has taken the stronghold, so no match is played. The response only has the stronghold.
  static constexpr int kOtherHolder = 8546;

  std::optional<TacticalResult> tacticalResult;  // only set after a success or with kOtherHolder

  bool tacticalAdvanceMatch(int pointId, int buffId, const std::string& lookUid, Call<> done) {
    return post(2184, {{"pointId", pointId}, {"buffId", buffId}, {"lookUid", lookUid}}, &TacticalPveModel::onMatchCb,
                done);
  }

 private:
  bool baseParser(const Json::Value& answer) override;
  void onMatchCb(const Json::Value& data);
};
