#include "Model/Squads/Lineup/SquadLineupModel.h"

#include "Model/Squads/Lineup/LineupParameters.h"

bool SquadLineupModel::load(const LineupRequests& requests, Call<> done) {
  requests_ = requests;
  return post(requests.load, &SquadLineupModel::onLoadCb, done);
}

bool SquadLineupModel::save(const LineupRequests& requests, int formationId,
                            const std::map<int, long long>& idsByPosition, Call<> done) {
  requests_ = requests;
  return post(requests.save, lineupParameters(formationId, idsByPosition), &SquadLineupModel::onSaveCb, done);
}

void SquadLineupModel::onLoadCb(const Json::Value& data) {
  setLineupStatus(integer(data, "lineupStatus"));
  if (requests_.loaded && !requests_.loaded(data)) fail();
}

void SquadLineupModel::onSaveCb(const Json::Value& data) {
  if (requests_.saved) requests_.saved(data);
}

void SquadLineupModel::onSwapCb(const Json::Value& data) {
  if (const Json::Value& shirt = member(data, "number"); !shirt.isNull()) setNumber(integer(shirt));
}
