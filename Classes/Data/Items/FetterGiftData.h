#pragma once
#include "Data/Table.h"

// A gift that raises a player's bond with the club.
struct PlayerFetterGiftVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, PropId)
  FIELD(int, PropNum)   // that the club owns
  FIELD(int, Exp)       // favour of one gift
  FIELD(int, Num)       // gifts that give it; negative: all
  FIELD(int, DecayNum)  // favour of the others
  FIELD(int, UseNum)    // that the player has received
};

// A level of the bond.
struct PlayerFetterVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Level)
  FIELD(int, NextFetterLevel)
  FIELD(int, CurExp)
  FIELD(int, Exp)          // favour at which it is reached
  FIELD(int, FetterLevel)  // stage that it belongs to
  FIELD(std::string, FetterDesc)
  FIELD(int, PropBonusAll)     // points for each of the main eight attributes
  FIELD(int, PropBonusSingle)  // points for the attribute that the skill favours
  FIELD(int, OtherBonus)       // bits
  FIELD(int, BreakProp)        // above 0 where the bond must be broken through
  FIELD(int, BreakNum)
};

class FetterGiftData : public Reader<FetterGiftData> {
 public:
  int getFetterAdd(int level);                                       // the other bonus
  void getAllFetterGiftData(Dictionary<PlayerFetterGiftVo>& gifts);  // by item, in place of what was there
  int getCurExpByLevel(int level);

  // Each writes what its row has and leaves the other fields, and without a row all.
  void getPlayerFetterDataByLevel(int level, PlayerFetterVo& bond);
  void getNextExpByFetterLevel(int level, PlayerFetterVo& bond);         // the next break-through from this level on
  void getNextFetterNameByFetterLevel(int stage, PlayerFetterVo& bond);  // the stage's name and first level
  void getCurFetterDataByLevel(int level, PlayerFetterVo& bond);         // the bonuses
  void getCanMaxLevelExpByExp(int favour, PlayerFetterVo& bond);         // the level reached
  void getCanMaxLevelExpByExpNext(int favour, PlayerFetterVo& bond);     // the level after it

 private:
  const IntDictionary& getOtherBonumsData();
  config::Kept<IntDictionary> otherBonuses_;
};
