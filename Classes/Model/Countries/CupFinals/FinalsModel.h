#pragma once
#include "Data/Records/PeakRankVo.h"
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Net/BaseModel.h"

// What the finals of the euro cup and of the stars league answer alike. Their levels count from 1; the first three are
// the rounds of the group stage.
class FinalsModel : public BaseModel {
 public:
  // A match day, and the stage that the cup has reached.
  FIELD(std::string, MatchDate)
  FIELD(int, TimeWeek)
  FIELD(int, TopStatus)   // 1: there is an earlier day
  FIELD(int, LastStatus)  // 1: there is a later one
  FIELD(int, MatchLevel)
  FIELD(int, GroupGroup)  // the group that is shown first
  FIELD(int, ElGroup)     // the same of the knock-out
  FIELD(int, MatchDay)
  Dictionary<CseuMatchVo> matchDic;

  Dictionary<CseuMatchRankVo> rankDic;    // a group's table, by rank
  Dictionary<CseuMatchVo> semiMatchDic;   // by place in the bracket
  Dictionary<CseuMatchVo> finalMatchDic;  // the final is 1
  Dictionary<PeakAwardVo> awardDic;       // by place in the list

 protected:
  struct Form {
    Ref<CseuMatchVo> (*match)(const Json::Value& entry);
    Fields<CseuMatchRankVo> row;  // of a table
    bool nullIsMissing;           // a list that is null; else it is empty
  };
  explicit FinalsModel(const Form& form) : form_(form) {}

  bool has(const Json::Value& data, const char* name) const;
  void readMatches(const Json::Value& matches, Dictionary<CseuMatchVo>& into) const;
  void readStage(const Json::Value& stage, Dictionary<CseuMatchVo>& into) const;  // a part of the bracket

  void onRecentInfoCb(const Json::Value& data);
  bool readTable(const Json::Value& data);
  bool readLastStages(const Json::Value& data);
  void onAwardCb(const Json::Value& data);

 private:
  Form form_;
};
