#pragma once
#include <map>

#include "Net/BaseModel.h"

// The commands by which one competition keeps its lineup:
//   request_.send(this, &Page::onSaved, &SquadLineupModel::save, ClanLineupModel::kRequests, formationId, ids);
struct LineupRequests {
  int load = 0, save = 0, swap = 0, takeOff = 0;      // 0: there is no such command
  bool (*loaded)(const Json::Value& data) = nullptr;  // reads into the squad; false: malformed, and nothing was written
  void (*saved)(const Json::Value& data) = nullptr;
};

class SquadLineupModel : public BaseModel {
 public:
  FIELD(int, Number, -1)                       // after a swap: the shirt of who has come in
  FIELD(int, LineupStatus)                     // after a load; 1: the lineup needs attention
  static constexpr int kTutorInTheWay = 9634;  // a code: the change concerns a tutor of the youth academy

  bool load(const LineupRequests& requests, Call<> done);
  // 1 to 11 start, higher positions sit on the bench.
  bool save(const LineupRequests& requests, int formationId, const std::map<int, long long>& idsByPosition,
            Call<> done);
  // An empty place of the bench comes first, and is named by its position.
  bool swap(const LineupRequests& requests, long long first, long long second, Call<> done) {
    return post(requests.swap, {{"playerId1", first}, {"playerId2", second}}, &SquadLineupModel::onSwapCb, done);
  }
  bool takeOff(const LineupRequests& requests, long long playerId, Call<> done) {
    return post(requests.takeOff, {{"playerId", playerId}}, done);
  }

 private:
  void onLoadCb(const Json::Value& data);
  void onSaveCb(const Json::Value& data);
  void onSwapCb(const Json::Value& data);
  LineupRequests requests_;
};
