/*
 * Sends the ranking request for a type; the inherited handler reads the reply.
 */
#pragma once
#include "Model/Readers/AchieveRanks.h"

// The club's collection of equipment.
class EquipAchieveModle : public AchieveRanksModel {
 public:
  bool getRankInfo(int type, Call<> done) {
    return post(2246, {{"type", type}}, &EquipAchieveModle::onGetRankInfoCb, done);
  }
};
