#pragma once
#include "Data/Records/NationRankVo.h"
#include "Model/Countries/Shared/CupRecords.h"

struct TopMatchMainVo : CupMainVo {
  enum Status { kOpen = 1, kPlaying = 2, kOver = 3 };  // of the preliminary, as MatchStatus

  FIELD(int, GroupStatus)              // 0: no group chosen
  Dictionary<TopMatchRankVo> rankDic;  // by place in the list
};

// The stages. A match stands under its number in the bracket: 1 to 4 the first round, 5 and 6 the second, 7 the last.

struct TopMatchYuSaiVo : BaseObject {
  static constexpr int kOver = 4;  // for the club

  FIELD(int, MatchStatus)  // the round, from 1; 0 is the first too
  FIELD(int, Score)
  FIELD(int, MatchWin)
  Dictionary<TopMatchMatchVo> matchDic;
};

struct TopMatchXiaoZuVo : BaseObject {
  FIELD(int, MatchType)  // the round, 1 to 3; 0 is the first too
  FIELD(int, MatchGroup)
  FIELD(int, MaxGroup)
  Dictionary<TopMatchGroupVo> groupDic;              // by rank
  Dictionary<Dictionary<TopMatchMatchVo>> roundDic;  // by round, then 0 and 1
};

// One section of the knock-out.
struct TopMatchTaoTaiVo : BaseObject {
  FIELD(int, MatchType)  // the round, from 1; 0 is the first too, and 4 the last
  FIELD(int, MatchGroup)
  FIELD(int, MaxGroup)
  Dictionary<TopMatchMatchVo> matchDic;
};

struct TopMatchJueSaiVo : BaseObject {
  FIELD(int, MatchType)                  // which match comes first: 2 the final, below it the one for the third place
  Dictionary<TopMatchMatchVo> matchDic;  // 1 the final, 2 for the third place
};
