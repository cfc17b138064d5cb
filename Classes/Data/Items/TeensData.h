#pragma once
#include "Data/Records/ReformItemVo.h"

// An item that raises a youth player's training.
struct TeensTrialProVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, PropId)
  FIELD(std::string, Text)
  FIELD(int, Value)
};

struct TeensContractVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Icon)
  FIELD(std::string, Title)
  FIELD(std::string, Text)
  FIELD(int, Year)
  FIELD(int, Coin)
  FIELD(int, Diamond)
};

// An assessment of a youth player, or an offer to choose its target again.
struct TeensPlayerAssessVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, AssessmentId)
  FIELD(int, Position)  // 0: all positions
  FIELD(int, Level)     // lowest quality that the player must have
  FIELD(std::string, LevelName)
  FIELD(int, AttType)
  FIELD(int, NeedCount)  // required sum of all eight attributes
  FIELD(int, NeedValue)  // required value of the main attribute
  FIELD(int, NeedBase)
  FIELD(int, MinType)                  // kind of the targets, as in getReformItemName()
  FIELD(std::string, AssessmentValue)  // targets: "number-number#..."
  FIELD(int, PreId)
  FIELD(std::string, Prop)  // costs: "item-count#..."
  FIELD(int, Coin)
  FIELD(int, MinId)  // a reset is valid for assessments with ids from MinId to below MaxId
  FIELD(int, MaxId)
  FIELD(std::string, TypeDesc)
};

// The youth academy.
class TeensData : public Reader<TeensData> {
 public:
  using Assessments = Dictionary<TeensPlayerAssessVo>;
  void getTrainPropDic(Dictionary<TeensTrialProVo>& props);  // by item id
  void getTeensContract(Dictionary<TeensContractVo>& contracts);

  // Mode 1 reads the assessment with this id, mode 0 the one that follows it. The values that goalkeepers have to reach
  // are lower.
  void getPlayrAssesssData(int position, int id, int quality, int mode, TeensPlayerAssessVo& assessment);
  void getPlayerAssessDataById(Assessments& assessments, int lastId, int position, int quality);
  void getPlayerAssessDataByPos(Assessments& assessments);  // only those of position 1
  void getPlayrResetAssesssData(int id, int position, Assessments& resets);

  void getReformItemName(std::string_view ids, int kind, Dictionary<ReformItemVo>& names);
};
