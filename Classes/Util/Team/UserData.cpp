/*
 * Holds the logged-in team's session and keeps track of whether its data can still be believed.
 * When an answer is lost, distrust() changes the server state, which makes every noted Told old,
 * and sets the load flags of the club and of all squads. Nothing is loaded here.
 */
#include "Util/Team/UserData.h"

#include "Base/ConfigInfo.h"
#include "Data/Competitions/MatchLogInfo.h"
#include "Data/CoreHooks.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/ServerState.h"
#include "Util/Team/SquadData.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

OwnClub ownClub() {
  const UserData& club = user();
  return {club.teamInfo.getLevel(), club.teamInfo.getIcon(), club.getHelpStep(), club.getServerTime(),
          club.teensPlayerDic,      club.equipmentDic,       club.equipSoulDic};
}
long long changes = 0;

void doubt() {
  // Comes before the notification, so that its receivers find the flags already set.
  user().distrust();
  notifications::post("answerLost");
}
// The constant exists for its initialiser, which sets both hooks while static objects are being
// built.
const bool kIsGiven = (coreHooks.club = &ownClub, coreHooks.answerLost = &doubt, true);

}  // namespace

// The count sits above the lower 32 bits, which hold the day, so a change of either gives a new
// value: count 2 on day 20000 is 8589954592.
long long serverState() { return (changes << 32) + serverDay(); }
void distrustServerState() { ++changes; }

UserData::UserData() { initStadiumCheerData(); }

UserData* UserData::getInstance() { return single<UserData>(); }

std::string UserData::getUid() const { return ConfigInfo::getInstance()->getPlayerUid(); }

int UserData::parseUid(const std::string& identity) {
  std::vector<std::string> parts;
  Util::split(identity, "-", parts);
  // "12-3456" gives 3456; an identity without exactly two parts gives 0.
  return parts.size() == 2 ? toInt(parts[1]) : 0;
}

bool UserData::getCrossServerChamStatus(const std::string& identity) const {
  return crossServerChampionDic.has(identity);
}

bool UserData::getSelfCrosSerChamStatus(bool recheck) {
  if (recheck) setCrossServerChampion(getCrossServerChamStatus(getUid()));
  return getCrossServerChampion();
}

RecruitPlayerVo* UserData::isRecruitPlayer(long long instanceId) const { return recruitPlayerDic.at(instanceId); }

int UserData::getPlayerExp(long long instanceId) const {
  const Card* card = playerDic.at(instanceId);
  return card ? card->getExp() : 0;
}

void UserData::updateMatchLog() {
  if (matchLogDic.empty()) MatchLogInfo::getInstance()->getAllInfo(matchLogDic);
}

void UserData::purgeSelf() {
  // Assigns only the session base, so the account, the server lists and HelpStep survive. The
  // twelve cheers are lost with it and have to be made again.
  static_cast<TeamSession&>(*this) = TeamSession();
  initStadiumCheerData();
}

void UserData::distrust() {
  distrustServerState();
  setDoubtful(true);
  for (const auto set : {&TeamSession::setPlayerSyncFlag, &TeamSession::setEquiptSyncFlag,
                         &TeamSession::setClothSyncFlag, &TeamSession::setHpSyncFlag, &TeamSession::setFsSyncFlag})
    (this->*set)(1);
  for (SquadData* squad : SquadData::all()) squad->setPlayerSyncFlag(1);
}
