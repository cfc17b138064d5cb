/*
 * Requests one historic match by its id, then stores the club's progress and passes the same
 * answer on to the playback of the base class.
 */
#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A historic match, read without the players of the opponent.
class CsStartGloryModel : public MatchModel {
 public:
  FIELD(int, NextMatchId)
  FIELD(int, NextCategoryId)
  FIELD(int, Status)
  FIELD(int, SumCount)

  bool match(int matchId, Call<> done) {
    return post(1373, {{"matchId", matchId}}, &CsStartGloryModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) {
    constexpr FieldOf<CsStartGloryModel> kProgress[] = {
        FIELDS(CsStartGloryModel, NextMatchId, NextCategoryId, Status, SumCount)};
    read(*this, data, kProgress);
    // "count" is the number of props won, so it goes to the gains and not into the progress table.
    gains.props = integer(data, "count");
    readPlayback(data);
  }
};
