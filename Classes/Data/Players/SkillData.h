#pragma once
#include "Data/Records/SkillVo.h"
#include "Data/Table.h"

class SkillData : public Reader<SkillData> {
 public:
  void getSkillDataById(int id, SkillVo& skill);
  int getSkillQualityById(int id);
  int getSkillAddTypeById(int id);                     // the attribute that receives bond bonuses
  void getAllSkillAddType(IntDictionary& attributes);  // that attribute for each skill id
  void getSkillDataByAddTypeAndQuality(int addType, int quality, SkillVo& skill);  // sets the id only

 private:
  config::Recalled<int> qualities_, addTypes_;
};
