/*
 * Binds the club's lineup commands to their numbers and passes what a save or a used card returns
 * on to the shared readers.
 */
#include "Model/Squads/Lineup/LineupListModel.h"

#include "Model/Readers/TeamAnswers.h"
#include "Util/Team/NationUserData.h"

// No load command is named, so it stays 0; saving and swapping keep the default parameters of
// LineupRequests.
constinit const LineupRequests LineupListModel::kRequests{
    .save = 1012, .swap = 1106, .takeOff = 1611, .saved = [](const Json::Value& data) {
      readGlory(data, "addDataRespList");
    }};

bool LineupListModel::exchangeNumber3(const std::string& numbers, Call<> done) {
  const bool melee = NationUserData::getInstance()->inMelee();
  return post(melee ? 2040 : 1910, {{"number", numbers}}, done);
}

void LineupListModel::onUseTeamCardCb(const Json::Value& data) { readTeamCards(data, true); }
void LineupListModel::onUseExpUpCardCb(const Json::Value& data) { setCardTime(text(data, "teamEndTime")); }
