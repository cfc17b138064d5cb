#pragma once
#include "Model/Squads/Lineup/SquadLineupModel.h"

// Requests that change the club's lineup, and the shirt numbers, stamina and cards of its players.
class LineupListModel : public SquadLineupModel {
 public:
  static const LineupRequests kRequests;  // of the club: saving, swapping and taking off
  FIELD(std::string, CardTime)            // until when the experience cards last

  bool tiliAllup(Call<> done) { return post(1300, {}, done); }

  // Change the shirt numbers of the club, the clan, the national team, the best world cup and the tactical campaign.
  // ClothNumberPop writes the text.
  bool exchangeNumber(const std::string& numbers, Call<> done) { return post(1581, {{"number", numbers}}, done); }
  bool exchangeNumber2(const std::string& numbers, Call<> done) { return post(1739, {{"number", numbers}}, done); }
  bool exchangeNumber3(const std::string& numbers, Call<> done);
  bool exchangeNumber4(const std::string& numbers, Call<> done) { return post(2084, {{"number", numbers}}, done); }
  bool exchangeNumber5(const std::string& numbers, Call<> done) {
    return post(2178, {{"playerBattle", numbers}}, done);
  }

  // Condition and stamina cards. The response says how long they last, and updates UserData.
  bool useTeamCard(int item, Call<> done) {
    return post(2151, {{"propId", item}}, &LineupListModel::onUseTeamCardCb, done);
  }
  bool usePersonalCard(int item, long long playerId, Call<> done) {
    return post(2151, {{"propId", item}, {"playerId", playerId}}, &LineupListModel::onUseTeamCardCb, done);
  }
  bool useExpUpCard(int day, Call<> done) {
    return post(2239, {{"day", day}}, &LineupListModel::onUseExpUpCardCb, done);
  }

 private:
  void onUseTeamCardCb(const Json::Value& data);
  void onUseExpUpCardCb(const Json::Value& data);
};
