/*
 * Reads relations, champions, honours, staff and glory from the login response. Each section is
 * optional, and a missing list leaves the records as they were.
 */
#include "Data/Competitions/FuzionWindow.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Relation/RelationReader.h"
#include "Model/Readers/ClerkReader.h"
#include "Model/Readers/TeamAnswers.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

void LoginParser::readRelations() {
  replace(user_.relationDic, "relationList", kSelfRelationList, &SelfRelationListVo::mRelationId);
  if (hasList("playerRelation")) readMemberships(data_["playerRelation"], user_.playerRelationDic);
}

void LoginParser::readChampions() {
  readFuzionTimes(data_, SchedulerUtil::getInstance()->fuztionTimes);
  if (!hasList("teamList")) return;
  // The dictionary serves as a set: the team's uid is the key and the boxed 1 only marks its
  // presence. Entries without a uid are skipped.
  for (const Json::Value& entry : data_["teamList"])
    if (const std::string team = text(entry, "teamUid"); !team.empty())
      user_.crossServerChampionDic.set(team, make<Box<int>>(1));
  user_.getSelfCrosSerChamStatus(true);
}

void LoginParser::readHonours() {
  readList(user_.honourDic, list(data_, "honorList"), kHonourInfo, &HonourInfoVo::mId);
}

void LoginParser::readStaff() {
  if (hasList("managerList")) readClerks(data_["managerList"], user_.managerDic);
}

// The leading colons select the free function; without them the name would mean this method, which
// takes no arguments.
void LoginParser::readGlory() { ::readGlory(data_, "hallOfHonorAddDataList"); }
