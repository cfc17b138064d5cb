/*
 * Requests the state and times of the stars league's phases with a single command and copies them
 * straight into the model's own fields, without a separate record.
 */
#pragma once
#include "Net/BaseModel.h"

// The request for the phases of the stars league.
class StarsMainModel : public BaseModel {
 public:
  FIELD(int, LadderStatus)
  FIELD(int, MatchStatus)
  FIELD(int, LadderTeamStatus)
  FIELD(int, CheerStatus)
  FIELD(int, FinalStatus)
  FIELD(int, LegendStatus)
  FIELD(std::string, ActivityTime)
  FIELD(std::string, LadderTime)
  FIELD(std::string, FinalMatchTime)
  FIELD(std::string, CheerTime)
  FIELD(std::string, LegendTime)
  FIELD(int, PropNum)

  bool info(Call<> done) { return post(1531, &StarsMainModel::onInfoCb, done); }

 private:
  void onInfoCb(const Json::Value& data) {
    // A new field needs both a FIELD declaration above and an entry here; with the declaration
    // alone, read() would not fill it.
    static constexpr FieldOf<StarsMainModel> kStars[] = {
        FIELDS(StarsMainModel, LadderStatus, MatchStatus, LadderTeamStatus, CheerStatus, FinalStatus, LegendStatus),
        FIELDS(StarsMainModel, ActivityTime, LadderTime, FinalMatchTime, CheerTime, LegendTime, PropNum)};
    read(*this, data, kStars);
  }
};
