/*
 * Sends changes to the club's lineup and shirt numbers, and stores what the responses bring about
 * glory, team cards and the shirt number. Dictionaries of players by position become the flat
 * parameters that the server expects.
 */
#include "Model/Lineup/LineupListModel.h"

#include "Model/Readers/TeamAnswers.h"
#include "Util/Team/NationUserData.h"

bool LineupListModel::getModifyLineup(int formationId, const Dictionary<Box<long long>>& positions, Call<> done) {
  Parameters parameters{{"formatId", formationId}};
  std::string bench;
  // Positions 1 to 11 each become a parameter, such as "position7"; later ones are joined into one
  // text, such as "12-5001,14-5002". Positions below 1 aren't sent.
  for (auto [position, player] : positions) {
    if (position < 1) continue;
    if (position <= 11)
      parameters.set({"position" + std::to_string(position), player.value});
    else
      bench += (bench.empty() ? "" : ",") + std::to_string(position) + "-" + std::to_string(player.value);
  }
  parameters.set({"alternate", bench});
  return post(1012, parameters, &LineupListModel::onGetModifyLineupCb, done);
}

bool LineupListModel::exchangeNumber3(const std::string& numbers, Call<> done) {
  // The melee has its own request for the same change, with the same parameter.
  const bool melee = NationUserData::getInstance()->getPromoteMeleeSyncFlag() == 1;
  return post(melee ? 2040 : 1910, {{"number", numbers}}, done);
}

void LineupListModel::onGetModifyLineupCb(const Json::Value& data) { readGlory(member(data, "addDataRespList")); }
void LineupListModel::onUseTeamCardCb(const Json::Value& data) { readTeamCards(data, true); }
void LineupListModel::onUseExpUpCardCb(const Json::Value& data) { setCardTime(text(data, "teamEndTime")); }
void LineupListModel::onGetPlayerSwapCb(const Json::Value& data) {
  // Without a number in the response, the one already stored stays.
  if (const Json::Value& shirt = member(data, "number"); !shirt.isNull()) setNumber(integer(shirt));
}
