#pragma once
#include "Model/Show/MatchModel.h"

// A match of the player career against the computer, or its sweeps.
class PlayerCareerPveModel : public MatchModel {
 protected:
  void parseMode(const Json::Value& data) override;
  virtual int lineupId(int matchId) const;  // of the computer's team

 private:
  void parseSweeps(const Json::Value& data);
  void addOpponent();
};

// A campaign stage or a match with an elite club: its number is the team's.
class PveModel : public PlayerCareerPveModel {
  int lineupId(int matchId) const override { return matchId; }
};

class MatchesLegendPveModel : public PlayerCareerPveModel {
  int lineupId(int matchId) const override;
};
