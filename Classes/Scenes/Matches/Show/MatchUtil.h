#pragma once
#include "Data/Record.h"
#include "engine/base/single.h"

// Data for the match scripts about a match that is opened as a report. The scripts read it once.
class MatchUtil : public Object {
 public:
  static MatchUtil* getInstance() { return single<MatchUtil>(); }

  FIELD(int, MatchType)  // 6: the summit cup
  FIELD(int, MatchGroup)
  FIELD(int, MatchLevel)
  FIELD(int, MatchWeek)
  FIELD(int, Fall)
  FIELD(int, FromType, 1)  // 0: opened from the home screen

  void setMatchInfo(int type, int group, int level, int week, int fall, int fromType) {
    mMatchType = type;
    mMatchGroup = group;
    mMatchLevel = level;
    mMatchWeek = week;
    mFall = fall;
    mFromType = fromType;
  }
  void purgeSelf() { resetInfo(); }
  void resetInfo() { setMatchInfo(0, 0, 0, 0, 0, 1); }
};
