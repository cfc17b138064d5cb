#pragma once
#include "Model/MatchModel.h"

// The scripted match that a new team sees before anything else. The answer brings both line-ups.
class FirstMatchModel : public MatchModel {
 public:
  bool viewMatch(Call<> done) { return match(1108, {}, std::move(done)); }

 protected:
  void parseMode(const Json::Value& data) override;
};
