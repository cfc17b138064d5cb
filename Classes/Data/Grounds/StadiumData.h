#pragma once
#include "Data/Table.h"

// A level of a club's stadium.
struct StadiumVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, ClubId)
  FIELD(std::string, FieldName)
  FIELD(int, Level)
  FIELD(int, Icon)  // picture "%d.png"
  FIELD(std::string, Desc)
  FIELD(int, LevelCoin)
  FIELD(int, CompleteDiamond)  // price of each minute of building that is skipped
  FIELD(int, LevelTime)        // minutes
  FIELD(int, MaxCoin)          // most coins that are kept until they are collected
  FIELD(int, ProduceCoin)      // coins per minute
  FIELD(int, AddType)
  FIELD(int, AddValue)  // hundredths of a percent
};

class StadiumData : public Reader<StadiumData> {
 public:
  void getStadiumInfoById(int clubId, int level, StadiumVo& stadium);
  int getStadiumMaxLevel();                       // highest level of any club's stadium
  int getStadiumAddValue(int clubId, int level);  // hundredths of a percent

 private:
  config::Recalled<int, std::pair<int, int>> addValues_;
};
