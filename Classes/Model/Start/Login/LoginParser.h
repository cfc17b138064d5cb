#pragma once
#include <json/json.h>

#include "Model/Readers/Lists.h"

class LoginModel;
class TipUtil;
class UserData;

// Reads the response to the game login into the state of the team, section by section. Later sections need earlier
// ones. A missing section leaves its part of the state unchanged, unless that part is cleared first.
class LoginParser {
 public:
  LoginParser(const Json::Value& data, LoginModel& model);
  void readClock();
  bool readAll();  // returns false if one of the three required sections is missing

 private:
  void readStatus();
  void readActivities();
  void readClubSkills();
  void readCoaches();
  void readCoach(const Json::Value& entry);
  void readFetters();
  void readBadges();
  void readReforms();
  void readAcademy();
  void readCards();
  void readWardrobe();
  void readSkins();
  void readEquipCollection();
  bool readTeam();
  void readPosters();
  void readSouvenirs();
  void readPlayers();
  bool readEquipment();
  void readPlayerCollection();
  void readKit();
  void readRecruits();
  bool readNotices();
  void readRelations();
  void readChampions();
  void readHonours();
  void readStaff();
  void readGlory();
  void readCheers();
  void readFightSpirits();
  void readBuildings();
  void readClan();

  static bool lacks(const char* section);  // logs the missing section and returns false
  bool hasList(const char* name) const { return ::hasList(data_, name); }
  // Replaces the old records by those of the list, if there is one.
  template <class R>
  bool replace(Dictionary<R>& records, const char* name, FieldsOf<R> fields, int R::*key) {
    if (!hasList(name)) return false;
    records.clear();
    readList(records, data_[name], fields, key);
    return true;
  }

  const Json::Value& data_;
  LoginModel& model_;
  UserData& user_;
  TipUtil& tips_;
  int atkTactics_ = 0, defTactics_ = 0, coachLevel_ = 0;
  int equipAwards_ = 0;  // bits 1, 2, 4, 8: kinds of the equipment collection with an award to claim
};
