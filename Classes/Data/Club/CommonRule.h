#pragma once
#include "Data/Table.h"

// The rules of a feature.
struct RuleVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // the feature
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Status)
};

class CommonRule : public Reader<CommonRule> {
 public:
  void getRuleById(int type, RuleVo& rule);
};
