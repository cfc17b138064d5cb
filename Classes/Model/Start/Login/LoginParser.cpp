/*
 * Runs the section readers in one fixed order and sets the game clock. Some readers leave values
 * in the parser for later ones, such as equipAwards_, so moving a call can change the result.
 * Sections read before a failure stay written, and the caller has to handle the false.
 */
#include "Model/Start/Login/LoginParser.h"

#include "Model/Readers/EquipmentReader.h"
#include "Model/Readers/HonourReader.h"
#include "Model/Start/Login/LoginModel.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/log.h"

LoginParser::LoginParser(const Json::Value& data, LoginModel& model)
    : data_(data), model_(model), user_(user()), tips_(*TipUtil::getInstance()) {}

bool LoginParser::lacks(const char* section) {
  logInfo("the response to the login has no \"%s\"", section);
  return false;
}

void LoginParser::readClock() {
  // The server's value is divided by 1000 and set back by kBehind: 60000 becomes 60 less kBehind.
  // The user and the scheduler get the same time.
  user_.setServerTime(number(data_, "serverTime") / 1000 - SchedulerUtil::kBehind);
  SchedulerUtil::getInstance()->serverTime = user_.getServerTime();
}

bool LoginParser::readAll() {
  readStatus();
  readActivities();
  readClock();
  readClubSkills();
  readCoaches();
  readFetters();
  readBadges();
  readReforms();
  readSupervisors(list(data_, "supervisorList"));
  readAcademy();
  readCards();
  readWardrobe();
  readSkins();
  readEquipCollection();
  if (!readTeam()) return false;
  readUsersHonourPlayers(data_, HonourSource::Login);
  readPosters();
  readSouvenirs();
  readPlayers();
  if (!readEquipment()) return false;
  readPlayerCollection();
  readKit();
  user_.setFormationOpen(integer(data_, "formationOpen"));
  readEquipRemoulds(list(data_, "equipReformAtt"), user_.equipRemouldDic);
  readRecruits();
  if (!readNotices()) return false;
  readRelations();
  readChampions();
  readHonours();
  readStaff();
  readGlory();
  readCheers();
  readFightSpirits();
  readBuildings();
  readClan();
  // Reached only if no required section was missing; an early return leaves the flag as it was.
  user_.setDoubtful(false);
  return true;
}
