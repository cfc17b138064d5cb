#pragma once
#include "Data/Table.h"

// The team level that opens a feature, or starts a step of the guide.
struct HelpLevelOpenVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // the feature, or the step
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Level)
  FIELD(int, MinLevel)
  FIELD(int, Jump)
  FIELD(int, NextType)  // the step that follows
};

class CommonOpenLevel : public Reader<CommonOpenLevel> {
 public:
  const Dictionary<HelpLevelOpenVo>& getAllLevelOpenDic();  // the guide's steps by team level
  int getOpenLevelByType(int type);                         // 0: unknown feature, which counts as open
  int getNextHelpStep(int type);
  std::string getLevelDesc(int level);  // returns the text about the features that open around this team level

 private:
  config::Kept<Dictionary<HelpLevelOpenVo>> steps_, features_;
};
