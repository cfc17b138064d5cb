#pragma once
#include "Data/Table.h"

// A kind of fitness.
struct FitnessCenterActiveVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  // Kind of condition that opens it; ActiveNum is its amount, ActiveId the kind of fitness it refers to.
  FIELD(int, ActiveCond)
  FIELD(int, ActiveNum)
  FIELD(int, ActiveLevel)  // highest level
  FIELD(std::string, ActivePropOne)
  FIELD(std::string, ActivePropTwo)
  FIELD(int, ActiveId)
};

// Levels of a kind that share their costs and growth. Each multiple of ten has a record of its own.
struct FitnessCenterVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // the kind
  FIELD(int, GradeMin)
  FIELD(int, GradeMax)
  FIELD(std::string, ExpendPropOne)
  FIELD(std::string, ExpendPropTwo)
  FIELD(std::string, AddPropOne)
  FIELD(std::string, AddPropTwo)
  FIELD(int, AttType)
  FIELD(int, AttNum)  // bonus of each of these levels
  FIELD(int, AttSum)  // total bonus of all lower levels
};

class FitnessCenterData : public Reader<FitnessCenterData> {
 public:
  const Dictionary<FitnessCenterActiveVo>& getFcActiveData();
  void getActiveDataById(int id, FitnessCenterActiveVo& kind);
  const TextDictionary<FitnessCenterVo>& getAllFitnessCenterData();  // by "kind-firstLevel"
  void getFCInfoByTypeAndLevel(int type, int level, FitnessCenterVo& levels);

 private:
  config::Kept<Dictionary<FitnessCenterActiveVo>> kinds_;
  config::Kept<TextDictionary<FitnessCenterVo>> levels_;
};
