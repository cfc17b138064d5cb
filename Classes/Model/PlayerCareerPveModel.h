#pragma once
#include "Model/MatchModel.h"

// A match of the player career against the computer, and its sweeps.
class PlayerCareerPveModel : public MatchModel {
 public:
  bool match(int matchId, Call<> done);
  bool saodang(int matchId, Call<> done);
  bool saodangManyTimes(int matchId, int count, Call<> done);

 protected:
  void parseMode(const Json::Value& data) override;

 private:
  void saodangCb(const Json::Value& data) { parseMode(data); }
  int matchId_ = 0;
};
