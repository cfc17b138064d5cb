#pragma once
#include "Data/Records/NationRankVo.h"
#include "Model/Countries/Shared/CupRecords.h"

struct TopMatchMainVo : CupMainVo {
  enum Status { kOpen = 1, kPlaying = 2, kOver = 3 };  // values of MatchStatus, for the preliminary

  FIELD(int, GroupStatus)              // 0: no group is chosen
  Dictionary<TopMatchRankVo> rankDic;  // by index
};

// The stages of the top match. The key of a match is its number in the bracket: 1 to 4 first round, 5 and 6 second
// round, 7 last round.

struct TopMatchYuSaiVo : BaseObject {
  static constexpr int kOver = 4;  // a value of MatchStatus: the preliminary is over for the club

  FIELD(int, MatchStatus)  // number of the round, from 1; 0 also means the first
  FIELD(int, Score)
  FIELD(int, MatchWin)
  Dictionary<TopMatchMatchVo> matchDic;
};

struct TopMatchXiaoZuVo : BaseObject {
  FIELD(int, MatchType)  // number of the round, 1 to 3; 0 also means the first
  FIELD(int, MatchGroup)
  FIELD(int, MaxGroup)
  Dictionary<TopMatchGroupVo> groupDic;              // by rank
  Dictionary<Dictionary<TopMatchMatchVo>> roundDic;  // by round, then by index (0 and 1)
};

// One section of the knock-out.
struct TopMatchTaoTaiVo : BaseObject {
  FIELD(int, MatchType)  // number of the round, from 1; 0 also means the first, and 4 the last
  FIELD(int, MatchGroup)
  FIELD(int, MaxGroup)
  Dictionary<TopMatchMatchVo> matchDic;
};

struct TopMatchJueSaiVo : BaseObject {
  FIELD(int, MatchType)  // the match that is shown first: 2 the final; below 2 the match for third place
  Dictionary<TopMatchMatchVo> matchDic;  // 1 is the final, 2 the match for third place
};
