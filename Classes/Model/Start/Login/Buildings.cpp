/*
 * Reads cheers, fight spirits, building grades and clan data from the login response into the
 * user's state. Where a bonus is recalculated, this follows the loop, once the dictionary is
 * filled. The dictionaries of spirits and buildings are cleared first, so a missing list leaves
 * them empty, while cheers are updated in place.
 */
#include "Data/Competitions/CulturalTourismData.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

namespace {

int lineOf(int place) { return place == 1 ? 1 : place == 2 ? 2 : place == 4 ? 3 : place == 8 ? 4 : 0; }

void readGrades(IntDictionary& grades, const Json::Value& entries) {
  for (const Json::Value& entry : entries) grades.set(integer(entry, "type"), make<Box<int>>(integer(entry, "grade")));
}

}  // namespace

void LoginParser::readCheers() {
  if (!hasList("courtBoost")) return;
  for (const Json::Value& entry : data_["courtBoost"]) {
    const int line = lineOf(integer(entry, "boostSplace")), place = integer(entry, "pos");
    const int level = integer(entry, "level");
    StadiumCheerVo* cheer = user_.stadiumCheerDic.at(pairKey(line, place));
    // Skips a line and place without a stored cheer, and a level of 0.
    if (cheer && level > 0) StadiumCheerData::getInstance()->getSCAddInfo(line, place, level, *cheer);
  }
  user_.caleStadiumCheerAddZhanli();
}

void LoginParser::readFightSpirits() {
  user_.fightSpiritDic.clear();
  if (hasList("heatList")) readClubSpirits(data_["heatList"]);
}

void LoginParser::readBuildings() {
  user_.fitnessCenterDic.clear();
  if (hasList("fitnessCenterList")) {
    readGrades(user_.fitnessCenterDic, data_["fitnessCenterList"]);
    user_.caleFitnessCenterAddZhanli();
  }
  user_.culturalTourismDic.clear();
  if (hasList("culturalExchangeList")) {
    for (const Json::Value& entry : data_["culturalExchangeList"]) {
      auto area = make<CulturalTourismGrapVo>();
      area->setAddType(integer(entry, "type"));
      area->setLevel(integer(entry, "level"));
      area->setType(integer(entry, "space"));
      // The key joins type and space, so areas of one type on different spaces stay apart.
      user_.culturalTourismDic.set(pairKey(area->getAddType(), area->getType()), area);
    }
    user_.caleCulturalTourismAddZhanli();
  }
  user_.cheerleadingDic.clear();
  if (hasList("cheerleading")) {
    readGrades(user_.cheerleadingDic, data_["cheerleading"]);
    user_.caleCheerleadingAddZhanli();
  }
}

void LoginParser::readClan() {
  // teamInfo has to be filled by now, since the club id comes from it.
  ClanUserData::getInstance()->setClubId(model_.teamInfo.getClub());
  readCommittedCards(list(data_, "corpsList"));
}
