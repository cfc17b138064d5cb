#pragma once
#include "Data/Table.h"

// A kind of souvenir, or one that the club owns.
struct SouvenirVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(int, Id)
  FIELD(int, CommonId)  // kind of an owned souvenir
  FIELD(int, Level)
  FIELD(int, Position1)
  FIELD(int, Position2)
  FIELD(int, AddValue)
  FIELD(std::string, positionStr)
  FIELD(int, Quality)
  FIELD(int, Cell)  // number of cells that it fills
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
  FIELD(int, Need)   // material needed for this level
  FIELD(int, Total)  // material needed for all levels up to this one
  FIELD(int, AddValue)
};

class SouvenirData : public Reader<SouvenirData> {
 public:
  const Dictionary<SouvenirVo>& souvenirDic();            // all kinds
  void getSouvenirComInfo(int id, SouvenirVo& souvenir);  // overwrites all fields, also those of an owned souvenir
  void getSouvenirInfo(int quality, int cell, int level, SouvenirLevelVo& record);
  int getTotalProByLevel(const SouvenirLevelVo& from, int level);  // material needed to get from one level to another
  int getMaxLevel();

 private:
  const SouvenirLevelVo* level(int quality, int cell, int level);

  config::Kept<Dictionary<SouvenirVo>> souvenirs_;
  config::Kept<TextDictionary<SouvenirLevelVo>> levels_;
};
