#pragma once
#include <array>

#include "Model/Readers/AcademyReader.h"

struct TeensCareerVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Season)
  FIELD(std::string, CareerDec)
};

struct TeensPlayerVo : BaseObject {
  FIELD(int, PlayerQuality)  // aptitude
  FIELD(int, IsChoose)       // a youthState; for a trial player, not 0: already signed
  FIELD(std::string, TemplateName)
  FIELD(int, IsFocus)  // 1: the club follows this player
  FIELD(int, Age)
  FIELD(int, Contract)                // years left of the contract
  FIELD(std::string, SupervisorId)    // id of the tutor's card
  FIELD(std::string, AssessmentTemp)  // code of the item chosen for the next assessment
  FIELD(std::string, ResetAssTemp)    // a chosen change that is not paid yet, as row#code#kind#name
  FIELD(int, AssessmentId)            // the last assessment that the player has passed
  FIELD(int, TotalTrainVal)
  FIELD(std::string, SkinAttr)  // ids of his skins, such as 12#15

  PlayerInstanceVo playerInstance;
  Dictionary<TeensCareerVo> careerDic;

  long long id() const { return playerInstance.getId(); }
  bool isPromoted() const { return getIsChoose() == youthState::kInFirstTeam; }
  // Not every response has the whole career, so old lines stay unless the newer record replaces them.
  void update(const TeensPlayerVo& newer) {
    const Dictionary<TeensCareerVo> known = careerDic;
    *this = newer;
    for (auto [index, line] : known)
      if (!careerDic.has(index)) careerDic.set(index, Ref<TeensCareerVo>(&line));
  }
};

struct TeensTrialSigningVo : BaseObject {
  FIELD(int, CurSignNum)
  FIELD(int, MaxSignNum)
  FIELD(std::string, SignText)
  FIELD(int, ConsumeNum)  // diamonds for a new offer
  FIELD(int, FreeStatus)  // above 0: the next new offer is free
  FIELD(int, RefresTime)
};

// A player of the first team who could tutor a youth player.
struct TeensTutorVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, Attr)  // attribute in which he improves growth; 0: none
  FIELD(int, Intimacy)
  FIELD(int, GrowValue)
  FIELD(int, IsFocus)  // not 0: he is the current tutor
};

struct TeensDayTrainVo : BaseObject {
  static constexpr int kAtMostTask = 6;  // a value of TaskType: the season target must not be exceeded

  FIELD(std::string, PerDesc)  // text of the season target; "": there is none
  FIELD(int, PerCurNum)
  FIELD(int, PerNeedNum)
  FIELD(int, TaskType)
  FIELD(int, RemainTime)  // seconds left
  FIELD(int, CareerNum1)  // progress and goal of the first of three missions; the others follow
  FIELD(int, CareerNum2)
  FIELD(int, MatchNum1)
  FIELD(int, MatchNum2)
  FIELD(int, CupNum1)
  FIELD(int, CupNum2)
  FIELD(int, Target)
  FIELD(int, TrainCurNum)
  FIELD(int, TrainNeedNum)  // training value needed for the next break-through
  FIELD(int, TrainNum)      // number of break-throughs
  FIELD(int, MaxTrainNum)
  FIELD(int, CurGoodWill)  // intimacy of the player with his tutor
  FIELD(int, MaxGoodWill)  // -1: the intimacy cannot be raised
  FIELD(int, PlayerImg)
  FIELD(std::string, PlayreName)
  FIELD(int, Contract)
};

struct TeensPlayerAttInfoVo : BaseObject {
  using Eight = std::array<int, 8>;  // values of the attributes, in the order of power::kShownKinds

  FIELD(int, Base)  // rating
  FIELD(int, Grow)
  FIELD(int, MaxGrow)
  Eight values{};
};

struct TeensPlayerReportVo : BaseObject {
  FIELD(int, MaxAttr)  // highest number of points for an attribute, before its value in maxAttVo is subtracted
  FIELD(int, AssessmentId)
  FIELD(int, FreedomAttr)  // points that can still be distributed
  FIELD(int, MaxFreedomAttr)
  FIELD(std::string, TalkDesc)
  FIELD(int, MaxGrow)  // kind of the player's main attribute

  TeensPlayerVo playerVo;
  TeensPlayerAttInfoVo curAttVo, maxAttVo;
  TeensPlayerAttInfoVo targetAttVo;  // not in a response, but computed by assess::targets()
  IntDictionary propDic;             // numbers of items left after a payment, by item id
};

struct TeensTalkVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Text)
};
