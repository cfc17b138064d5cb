/*
 * Sends the lineup commands from the table the caller passes in, and lets that table's hooks read
 * the responses to loads and saves.
 */
#include "Model/Squads/Lineup/SquadLineupModel.h"

// With player 55 pressed and the empty place 14 selected, the order is turned round: playerId1 is
// 14 and playerId2 is 55. Two taken seats keep the order pressed, selected.
Parameters LineupRequests::swapParameters(const Squad::Seat& pressed, const Squad::Seat& selected) {
  const Squad::Seat &first = selected.id ? pressed : selected, &second = selected.id ? selected : pressed;
  return {{"playerId1", first.id ? first.id : first.position}, {"playerId2", second.id}};
}

bool SquadLineupModel::load(const LineupRequests& requests, Call<> done) {
  // The callback gets only the response, so the table has to be stored before the request is
  // posted.
  requests_ = requests;
  return post(requests.load, &SquadLineupModel::onLoadCb, done);
}

bool SquadLineupModel::save(const LineupRequests& requests, int formationId,
                            const std::map<int, long long>& idsByPosition, Call<> done) {
  requests_ = requests;
  return post(requests.save, requests.saving(formationId, idsByPosition), &SquadLineupModel::onSaveCb, done);
}

void SquadLineupModel::onLoadCb(const Json::Value& data) {
  setLineupStatus(integer(data, "lineupStatus"));
  // The status is set even if the hook then rejects the response.
  if (requests_.loaded && !requests_.loaded(data)) fail();
}

void SquadLineupModel::onSaveCb(const Json::Value& data) {
  if (requests_.saved) requests_.saved(data);
}

void SquadLineupModel::onSwapCb(const Json::Value& data) {
  // Without a number in the response, the field keeps its former value.
  if (const Json::Value& shirt = member(data, "number"); !shirt.isNull()) setNumber(integer(shirt));
}
