#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Table.h"

// One super-training level of a track: 1 attack, 2 defence, 3 goalkeeping.
struct PlayerSuperTrainVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Level)
  FIELD(int, PropOne)  // costs
  FIELD(int, PropOneCount)
  FIELD(int, PropTwo)
  FIELD(int, PropTwoCount)
  FIELD(int, AddOneType)
  FIELD(int, AddOneAttri)
  FIELD(int, AddOneValue)  // added to each attribute of the track
  FIELD(int, AddTwoType)
  FIELD(int, AddTwoAttri)
  FIELD(int, AddTwoValue)  // hundredths of a percent
};

class CommonSuperTrain : public Reader<CommonSuperTrain> {
 public:
  const TextDictionary<PlayerSuperTrainVo>& getAllSuperTrainData();             // by "type-level"
  void getCommonSuperTrain(int type, int level, PlayerSuperTrainVo& training);  // level 0 changes nothing
  // Returns the bonus of one attribute (5 to 16): the points in mode 1, the percentage in mode 2.
  double getPlayerAdd(int mode, int attribute, const PlayerInstanceVo& card);
  // Adds the points of all attributes and the rate, in 1/10000 of the power.
  void getPlayerAllValueAdd(int& flat, int& rate, const PlayerInstanceVo& card);
  void getTotleCosat(int type, int level, int& propOne, int& propTwo);  // number of items spent to reach the level
  int getMaxTrainLevel();

 private:
  const PlayerSuperTrainVo* find(int type, int level);
  config::Kept<TextDictionary<PlayerSuperTrainVo>> levels_;
};
