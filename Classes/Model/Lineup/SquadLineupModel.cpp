/*
 * Loads and saves a lineup for whichever competition the caller describes: LineupRequests brings
 * the request numbers and optional callbacks that read the responses.
 */
#include "Model/Lineup/SquadLineupModel.h"

bool SquadLineupModel::load(const LineupRequests& requests, Call<> done) {
  // Kept before posting because the handler looks up its callback here. A later load or save
  // replaces it.
  requests_ = requests;
  return post(requests.load, &SquadLineupModel::onLoadCb, done);
}

bool SquadLineupModel::save(const LineupRequests& requests, int formationId,
                            const std::map<int, long long>& idsByPosition, Call<> done) {
  constexpr int kStarters = 11;
  requests_ = requests;
  Parameters parameters{{"formatId", formationId}};
  std::string bench;
  for (const auto& [position, id] : idsByPosition) {
    if (position < 1) continue;
    if (position <= kStarters)
      parameters.set({"position" + std::to_string(position), id});
    else
      bench += (bench.empty() ? "" : ",") + std::to_string(position) + "-" + std::to_string(id);
  }
  // Sent even when it's empty, so the server gets the parameter for a lineup without a bench, too.
  parameters.set({"alternate", bench});
  return post(requests.save, parameters, &SquadLineupModel::onSaveCb, done);
}

void SquadLineupModel::onLoadCb(const Json::Value& data) {
  setLineupStatus(integer(data, "lineupStatus"));
  // The callback is optional; if it's there and returns false, the whole request counts as failed.
  if (requests_.loaded && !requests_.loaded(data)) fail();
}

void SquadLineupModel::onSaveCb(const Json::Value& data) {
  if (requests_.saved) requests_.saved(data);
}

void SquadLineupModel::onSwapCb(const Json::Value& data) {
  if (const Json::Value& shirt = member(data, "number"); !shirt.isNull()) setNumber(integer(shirt));
}
