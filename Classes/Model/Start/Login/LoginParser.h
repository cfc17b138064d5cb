#pragma once
#include <json/json.h>

#include "Model/Readers/Lists.h"

class LoginModel;
class TipUtil;
class UserData;

// Puts the game login's answer into the state of the team, section after section: later ones build on earlier ones.
// What is missing leaves its part of the state alone, unless that is emptied first.
class LoginParser {
 public:
  LoginParser(const Json::Value& data, LoginModel& model);
  void readClock();
  bool readAll();  // false: one of the three sections that must be there is missing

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

  static bool lacks(const char* section);  // answers false
  bool hasList(const char* name) const { return ::hasList(data_, name); }
  // The list's records in place of the old ones, if there is a list.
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
