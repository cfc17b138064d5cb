/*
 * Reads the parts of the login answer that add to players: fetters, badges, reforms and
 * supervisors. Badges and reforms keep their old values if the answer has no such list, while
 * supervisors are always emptied first.
 */
#include "Data/Records/TeamRecords.h"
#include "Model/Login/LoginParser.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

void LoginParser::readFetters() {
  replace(user_.playerFetterDic, "playerFetterList", kPlayerFetterItem, &PlayerFetterItemVo::mPlayerId);
}

void LoginParser::readBadges() {
  if (!hasList("badgeAttr")) return;
  user_.badgeAddDic.clear();
  for (const Json::Value& line : data_["badgeAttr"]) {
    // A line without values is skipped and gets no entry, so a reader must expect missing lines.
    if (!hasList(line, "attrVo")) continue;
    auto values = make<IntDictionary>();
    for (const Json::Value& one : line["attrVo"])
      values->set(integer(one, "attr"), make<Box<int>>(integer(one, "value")));
    user_.badgeAddDic.set(integer(line, "line"), values);
  }
  // Runs after the loop because it needs the badge values of every line.
  user_.caleBadgeAddZhanli();
}

void LoginParser::readReforms() {
  if (!hasList("playerReformAdd")) return;
  user_.playerReformAddDic.clear();
  for (const Json::Value& entry : data_["playerReformAdd"]) {
    auto reform = make<ReformUserVo>();
    read(*reform, entry, kReformUser);
    // The inner key joins type and value, so a player can have several reforms of one type if
    // their values differ.
    user_.playerReformAddDic.need(reform->getPlayerId())
        .set(pairKey(reform->getType(), reform->getAddValue1()), reform);
  }
}

void LoginParser::readSupervisors() {
  user_.supervisorDic.clear();
  // Only the key matters: the 1 merely marks the id as present. Empty ids are left out.
  for (const Json::Value& entry : list(data_, "supervisorList"))
    if (const std::string id = text(entry); !id.empty()) user_.supervisorDic.set(id, make<Box<int>>(1));
}
