/*
 * Declares a chapter, which holds its own matches, and the reader that loads the chapters. The
 * matches are added by a later call of CsEuroCupHistoryMatch::getCsEuroCupHistoryMatchDic() with
 * the same dictionary.
 */
#pragma once
#include "Data/Campaigns/CsEuroCupHistoryMatch.h"

// A chapter of the euro cup's history.
struct CsEuroCupHistoryCategoryVo : BaseObject {
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(std::string, Content)
  FIELD(int, Sort)
  FIELD(int, CategoryId)
  FIELD(int, Status)
  FIELD(int, LockStatus)
  FIELD(int, MatchId)
  Dictionary<CsEuroCupHistoryMatchVo> matchDic;
};

class CsEuroCupHistoryCategory : public Reader<CsEuroCupHistoryCategory> {
 public:
  void getCsEuroCupHistoryCategoryDic(Dictionary<CsEuroCupHistoryCategoryVo>& chapters);  // without their matches
};
