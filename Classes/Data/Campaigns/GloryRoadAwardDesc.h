#pragma once
#include "Data/Table.h"

// What an award of the glory road needs and says.
struct GloryNewRoadAwardDescVo : BaseObject {
  FIELD(std::string, Desc)
  FIELD(std::string, Desc1)
  FIELD(int, NeedNum)
  FIELD(int, Tili)
  FIELD(int, MatchStatus)  // set by the screen: not 0 when the match is won
};

class GloryRoadAwardDesc : public Reader<GloryRoadAwardDesc> {
 public:
  void getGloryRoadAwardDesc(int storyId, int matchType, int awardType, GloryNewRoadAwardDescVo& award);
  // The award texts of a sweep under 0, 1, 2 ..., in place of what the dictionary held.
  void getGloryRoadAwardAllDesc(int storyId, int matchType, Dictionary<Box<std::string>>& texts);
};
