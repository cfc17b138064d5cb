#pragma once
#include "Data/Table.h"

// A gift that raises a player's bond with the club.
struct PlayerFetterGiftVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PropId)
  FIELD(int, PropNum)   // number that the club owns
  FIELD(int, Exp)       // favour gained by one gift
  FIELD(int, Num)       // number of gifts that give Exp; negative: all
  FIELD(int, DecayNum)  // favour gained by each further gift
  FIELD(int, UseNum)    // number that the player has received
};

// A level of the bond.
struct PlayerFetterVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, NextFetterLevel)
  FIELD(int, CurExp)
  FIELD(int, Exp)          // favour needed for the level
  FIELD(int, FetterLevel)  // stage of the level
  FIELD(std::string, FetterDesc)
  FIELD(int, PropBonusAll)     // points for each of the main eight attributes
  FIELD(int, PropBonusSingle)  // points for the attribute that the skill favours
  FIELD(int, OtherBonus)       // bits
  FIELD(int, BreakProp)        // above 0: the level needs a breakthrough
  FIELD(int, BreakNum)
};

class FetterGiftData : public Reader<FetterGiftData> {
 public:
  int getFetterAdd(int level);                                       // OtherBonus of the level
  void getAllFetterGiftData(Dictionary<PlayerFetterGiftVo>& gifts);  // by item id; replaces the dictionary's content
  int getCurExpByLevel(int level);

  // Each function writes only the fields that its table row has. Without a row nothing changes.
  void getPlayerFetterDataByLevel(int level, PlayerFetterVo& bond);
  void getNextExpByFetterLevel(int level, PlayerFetterVo& bond);         // the next breakthrough from this level on
  void getNextFetterNameByFetterLevel(int stage, PlayerFetterVo& bond);  // the stage's name and first level
  void getCurFetterDataByLevel(int level, PlayerFetterVo& bond);         // the bonuses
  void getCanMaxLevelExpByExp(int favour, PlayerFetterVo& bond);         // the level reached
  void getCanMaxLevelExpByExpNext(int favour, PlayerFetterVo& bond);     // the level after it

 private:
  const IntDictionary& getOtherBonumsData();
  config::Kept<IntDictionary> otherBonuses_;
};
