/*
 * Requests the ranking of the given type; the inherited handler parses the response.
 */
#pragma once
#include "Model/Readers/AchieveRanks.h"

// The club's collection of players.
class PlayerAchieveModle : public AchieveRanksModel {
 public:
  bool getRankInfo(int type, Call<> done) {
    return post(2251, {{"type", type}}, &PlayerAchieveModle::onGetRankInfoCb, done);
  }
};
