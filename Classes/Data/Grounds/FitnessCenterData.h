#pragma once
#include "Data/Table.h"

// A kind of fitness.
struct FitnessCenterActiveVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, ActiveCond)  // what opens it: a kind of condition, its amount, and the kind of fitness it asks for
  FIELD(int, ActiveNum)
  FIELD(int, ActiveLevel)  // the highest
  FIELD(std::string, ActivePropOne)
  FIELD(std::string, ActivePropTwo)
  FIELD(int, ActiveId)
};

// Levels of a kind that share their costs and growth. Each multiple of ten stands alone.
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
  FIELD(int, AttNum)  // for each of these levels
  FIELD(int, AttSum)  // of all levels before
};

class FitnessCenterData : public Reader<FitnessCenterData> {
 public:
  const Dictionary<FitnessCenterActiveVo>& getFcActiveData();
  void getActiveDataById(int id, FitnessCenterActiveVo& kind);
  const TextDictionary<FitnessCenterVo>& getAllFitnessCenterData();  // by kind-first level
  void getFCInfoByTypeAndLevel(int type, int level, FitnessCenterVo& levels);

 private:
  config::Kept<Dictionary<FitnessCenterActiveVo>> kinds_;
  config::Kept<TextDictionary<FitnessCenterVo>> levels_;
};
