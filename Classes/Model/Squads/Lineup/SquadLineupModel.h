#pragma once
#include <map>

#include "Model/Squads/Lineup/LineupParameters.h"
#include "Util/Team/Squad.h"

// The commands that load and change the lineup of one competition:
//   request_.send(this, &Page::onSaved, &SquadLineupModel::save, ClanLineupModel::kRequests, formationId, ids);
struct LineupRequests {
  // Returns playerId1 and playerId2. An empty place of the bench comes first, with its position as its id.
  static Parameters swapParameters(const Squad::Seat& pressed, const Squad::Seat& selected);

  int load = 0, save = 0, swap = 0, takeOff = 0;  // 0: there is no such command
  // Reads the response into the squad; returns false if it was malformed and nothing was changed.
  bool (*loaded)(const Json::Value& data) = nullptr;
  void (*saved)(const Json::Value& data) = nullptr;
  // Parameters of these commands.
  Parameters (*saving)(int formationId, const std::map<int, long long>& idsByPosition) = &lineupParameters;
  Parameters (*swapping)(const Squad::Seat& pressed, const Squad::Seat& selected) = &swapParameters;
  const char* takenOff = "playerId";
};

class SquadLineupModel : public BaseModel {
 public:
  FIELD(int, Number, -1)                       // after a swap: the shirt number of the player who joined the lineup
  FIELD(int, LineupStatus)                     // after a load; 1: the lineup needs attention
  static constexpr int kTutorInTheWay = 9634;  // response code: the change concerns a tutor of the youth academy

  bool load(const LineupRequests& requests, Call<> done);
  // Positions 1 to 11 are the starters, higher ones the bench.
  bool save(const LineupRequests& requests, int formationId, const std::map<int, long long>& idsByPosition,
            Call<> done);
  bool swap(const LineupRequests& requests, const Squad::Seat& pressed, const Squad::Seat& selected, Call<> done) {
    return post(requests.swap, requests.swapping(pressed, selected), &SquadLineupModel::onSwapCb, done);
  }
  bool takeOff(const LineupRequests& requests, long long playerId, Call<> done) {
    return post(requests.takeOff, {{requests.takenOff, playerId}}, done);
  }

 private:
  void onLoadCb(const Json::Value& data);
  void onSaveCb(const Json::Value& data);
  void onSwapCb(const Json::Value& data);
  LineupRequests requests_;
};
