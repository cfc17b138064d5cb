#pragma once
#include "Model/Show/MatchModel.h"

// A match that the answer tells whole, with both line-ups: one played before, or the first match of a new team.
class MatchViewModel : public MatchModel {
 protected:
  void parseMode(const Json::Value& data) override;
};

// A match of an old tournament, which the player replays with one of its teams.
class MatchHistoryModel : public MatchModel {
 protected:
  void parseMode(const Json::Value& data) override;
};
