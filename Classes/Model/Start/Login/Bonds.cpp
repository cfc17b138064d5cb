/*
 * Reads the bonds, badge values and reforms of the login response into the user's state. A missing
 * list leaves the stored values as they are.
 */
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

void LoginParser::readFetters() {
  if (hasList("playerFetterList")) readBonds(data_["playerFetterList"], user_.playerFetterDic);
}

void LoginParser::readBadges() {
  if (!hasList("badgeAttr")) return;
  user_.badgeAddDic.clear();
  for (const Json::Value& line : data_["badgeAttr"]) {
    // Checks the list inside this line, not in the whole response; without it the line gets no
    // entry.
    if (!::hasList(line, "attrVo")) continue;
    auto values = make<IntDictionary>();
    for (const Json::Value& one : line["attrVo"])
      values->set(integer(one, "attr"), make<Box<int>>(integer(one, "value")));
    user_.badgeAddDic.set(integer(line, "line"), values);
  }
  user_.caleBadgeAddZhanli();
}

void LoginParser::readReforms() {
  if (hasList("playerReformAdd")) ::readReforms(data_["playerReformAdd"], user_.playerReformAddDic);
}
