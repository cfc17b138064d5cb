#pragma once
#include "Model/Matches/Show/MatchModel.h"

// The match of the user and his two friends against three clubs.
class FiercePvpModel : public MatchModel {
 public:
  bool match(Call<> done) { return post(1773, &FiercePvpModel::onMatchCb, done); }

 private:
  void onMatchCb(const Json::Value& data) {
    if (isForScripts(data)) return;
    away.nickName = text(data, "defNickName");
    if (readOpponent(data, "defPlayerList") && readPlayback(data)) {
      home.score = integer(data, "atkScore");
      away.score = integer(data, "defScore");
    }
  }
};
