#pragma once
#include "Data/Records/PeakRankVo.h"
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Net/BaseModel.h"

// The requests that the finals of the euro cup and of the stars league have in common. Levels count from 1; the first
// three are the rounds of the group stage.
class FinalsModel : public BaseModel {
 public:
  // A match day, and the stage that the cup has reached.
  FIELD(std::string, MatchDate)
  FIELD(int, TimeWeek)
  FIELD(int, TopStatus)   // 1: there is an earlier match day
  FIELD(int, LastStatus)  // 1: there is a later match day
  FIELD(int, MatchLevel)
  FIELD(int, GroupGroup)  // the group that is shown first
  FIELD(int, ElGroup)     // the section of the knock-out that is shown first
  FIELD(int, MatchDay)
  Dictionary<CseuMatchVo> matchDic;

  Dictionary<CseuMatchRankVo> rankDic;    // table of a group, by rank
  Dictionary<CseuMatchVo> semiMatchDic;   // by position in the bracket
  Dictionary<CseuMatchVo> finalMatchDic;  // by position in the bracket; 1 is the final
  Dictionary<PeakAwardVo> awardDic;       // by index

 protected:
  struct Form {
    Ref<CseuMatchVo> (*match)(const Json::Value& entry);
    Fields<CseuMatchRankVo> row;  // names of the members in a row of a table
    bool nullIsMissing;           // whether a list that is null counts as missing; otherwise it counts as empty
  };
  explicit FinalsModel(const Form& form) : form_(form) {}

  bool has(const Json::Value& data, const char* name) const;
  void readMatches(const Json::Value& matches, Dictionary<CseuMatchVo>& into) const;
  void readStage(const Json::Value& stage, Dictionary<CseuMatchVo>& into) const;  // "stage" is a part of the bracket

  void onRecentInfoCb(const Json::Value& data);
  bool readTable(const Json::Value& data);
  bool readLastStages(const Json::Value& data);
  void onAwardCb(const Json::Value& data);

 private:
  Form form_;
};
