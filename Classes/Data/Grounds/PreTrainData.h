#pragma once
#include "Data/Table.h"

// A pre-season training.
struct PreTrainConInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, Icon)  // without ".png"
  FIELD(int, AttType)       // the attribute it trains
  FIELD(int, PreId)         // training that must be done first; PreNum: how often
  FIELD(int, PreNum)
  FIELD(std::string, PreDesc)
  FIELD(int, RedueTili)  // stamina
  FIELD(int, RedueCoin)
  FIELD(int, Rate)
};

struct PreTrainAwardInfo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, NeedNum)
  FIELD(int, AddValue)  // tenths of a percent
};

class PreTrainData : public Reader<PreTrainData> {
 public:
  void getPreTrainConInfo(int id, PreTrainConInfo& training);
  void getPreTrainAwardInfo(int id, PreTrainAwardInfo& award);
};
