#pragma once
#include "Data/Table.h"

// A kind of souvenir, or one that the club owns.
struct SouvenirVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(int, Id)
  FIELD(int, CommonId)  // of an owned one: its kind
  FIELD(int, Level)
  FIELD(int, Position1)
  FIELD(int, Position2)
  FIELD(int, AddValue)
  FIELD(std::string, positionStr)
  FIELD(int, Quality)
  FIELD(int, Cell)  // size class
  FIELD(int, Width)
  FIELD(int, Height)
  FIELD(std::string, Name)
  FIELD(std::string, Pic)
  FIELD(int, PropId)
  FIELD(int, Sell)
  FIELD(std::string, GroupStr)
  FIELD(int, TradeEuro)
  FIELD(std::string, Trade)
};

struct SouvenirLevelVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Quality)
  FIELD(int, Cell)
  FIELD(int, Level)
  FIELD(int, Need)   // experience to the next level
  FIELD(int, Total)  // experience up to this level
  FIELD(int, AddValue)
};

class SouvenirData : public Reader<SouvenirData> {
 public:
  const Dictionary<SouvenirVo>& souvenirDic();            // all kinds
  void getSouvenirComInfo(int id, SouvenirVo& souvenir);  // every field, also those of an owned one
  void getSouvenirInfo(int quality, int cell, int level, SouvenirLevelVo& record);
  int getTotalProByLevel(const SouvenirLevelVo& from, int level);  // experience from one level to another
  int getMaxLevel();

 private:
  const SouvenirLevelVo* level(int quality, int cell, int level);

  config::Kept<Dictionary<SouvenirVo>> souvenirs_;
  config::Kept<TextDictionary<SouvenirLevelVo>> levels_;
};
