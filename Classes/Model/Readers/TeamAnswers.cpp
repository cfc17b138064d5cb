/*
 * Copies parts of the team state from a response into the user's shared data. Card times become
 * one text for the team and one for each listed player. The glory bonuses are rebuilt by matching
 * the reached levels against the table of known ones.
 */
#include "Model/Readers/TeamAnswers.h"

#include "Data/Club/CommonHallHonorLevel.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

void readCard(const Json::Value& card, std::string& teamTime, Dictionary<Box<std::string>>& playerTimes, bool isAll) {
  if (!card.isObject()) return;
  teamTime = text(card, "teamEndTime");
  if (!hasList(card, "playerEndList")) return;
  // Without this flag the list is an update, and players it leaves out keep their times.
  if (isAll) playerTimes.clear();
  for (const Json::Value& player : card["playerEndList"])
    playerTimes.set(number(player, "id"), make<Box<std::string>>(text(player, "endTime")));
}

}  // namespace

void readTeamCards(const Json::Value& cards, bool isAll) {
  readCard(member(cards, "statusVo"), user().mTeamStatusCardTime, user().playerStatusCardDic, isAll);
  readCard(member(cards, "powerVo"), user().mTeamTiliCardTime, user().playerTiliCardDic, isAll);
}

void readGlory(const Json::Value& data, const char* name) {
  // Returns before the clearing below, so the old bonuses survive a response without the list.
  if (!hasList(data, name)) return;
  TextDictionary<GuideGloryGoalVo> known;
  CommonHallHonorLevel::getInstance()->getAllHonorLevelData(known);
  Dictionary<GuideGloryAddVo>& additions = user().gloryAddDic;
  additions.clear();
  for (const Json::Value& entry : data[name]) {
    const long long goal = number(entry, "id"), reached = number(entry, "level");
    for (auto [key, level] : known) {
      // A reached level includes those below it: if 3 is reached, levels 1, 2 and 3 of the goal
      // each add a bonus.
      if (level.getId() != goal || level.getGoalLevel() < 1 || level.getGoalLevel() > reached) continue;
      auto bonus = make<GuideGloryAddVo>();
      bonus->setId(level.getId());
      bonus->setGoalLevel(level.getGoalLevel());
      bonus->setAddition(level.getAddition());
      bonus->setMainAddition(level.getMainAddition());
      bonus->setPos(level.getPos());
      bonus->setMainPos(level.getMainPos());
      bonus->setIsHomeTeam(integer(entry, "main"));
      // The key joins goal and level, so several levels of one goal stay side by side.
      additions.set(pairKey(level.getId(), level.getGoalLevel()), bonus);
    }
  }
}
