#pragma once
#include "Model/MatchModel.h"

// A match of the player career against the computer, or its sweeps.
class PlayerCareerPveModel : public MatchModel {
 protected:
  void parseMode(const Json::Value& data) override;

 private:
  void parseSweeps(const Json::Value& data);
};
