#pragma once
#include "Data/Table.h"

// The condition and the texts of an award of the glory road.
struct GloryNewRoadAwardDescVo : BaseObject {
  FIELD(std::string, Desc)
  FIELD(std::string, Desc1)
  FIELD(int, NeedNum)
  FIELD(int, Tili)
  FIELD(int, MatchStatus)  // set by the screen; not 0: the match is won
};

class GloryRoadAwardDesc : public Reader<GloryRoadAwardDesc> {
 public:
  void getGloryRoadAwardDesc(int storyId, int matchType, int awardType, GloryNewRoadAwardDescVo& award);
  // Replaces the dictionary's content by the award texts of a sweep, by index.
  void getGloryRoadAwardAllDesc(int storyId, int matchType, Dictionary<Box<std::string>>& texts);
};
