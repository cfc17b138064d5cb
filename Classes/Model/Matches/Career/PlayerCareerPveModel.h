#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match of the player career against the computer, or one or several sweeps of it.
class PlayerCareerPveModel : public MatchModel {
 public:
  FIELD(int, MatchCount)                  // number of sweeps that were made
  FIELD(int, ScoutMallStatus)             // whether the scouts have an offer
  std::vector<MatchGains::Drops> sweeps;  // goods won in each sweep of a series
  int askedCount = 0;                     // number of sweeps in the requested series

  bool match(int matchId, Call<> done) {
    matchId_ = matchId;
    return post(1073, {{"matchId", matchId}}, &PlayerCareerPveModel::onMatchCb, done);
  }
  bool saodang(int matchId, Call<> done) {
    return post(1075, {{"matchId", matchId}}, &PlayerCareerPveModel::onSaodangCb, done);
  }
  bool saodangManyTimes(int matchId, int count, Call<> done) {
    askedCount = count;
    return post(1683, {{"matchId", matchId}, {"count", count}}, &PlayerCareerPveModel::onSaodangManyTimesCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data);
  void onSaodangCb(const Json::Value& data);
  void onSaodangManyTimesCb(const Json::Value& data);
  bool readGains(const Json::Value& data);
  void readScoutOffer(const Json::Value& data);
};
