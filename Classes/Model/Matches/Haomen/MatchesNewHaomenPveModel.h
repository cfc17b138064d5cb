#pragma once
#include <optional>

#include "Model/Matches/Haomen/HaomenRecords.h"
#include "Model/Matches/Show/MatchModel.h"

// A match of the elite-club challenge against the present opponent.
class MatchesNewHaomenPveModel : public MatchModel {
 public:
  std::optional<int> prestige;  // the club's prestige after the match

  bool match(Call<> done) { return post(1154, &MatchesNewHaomenPveModel::onMatchCb, done); }
  // Updates the state of the day after the match: with the next opponent, or with the day's result.
  void advance(NewHaomenEnterCbVo& day) const;

 private:
  void onMatchCb(const Json::Value& data);
  bool readDay(const Json::Value& data);

  enum Outcome { kGoesOn, kDayIsOver };
  int matchStatus_ = kGoesOn;
  NewHaomenEnterCbVo after_;
};
