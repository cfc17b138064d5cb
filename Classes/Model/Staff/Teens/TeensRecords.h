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
  FIELD(int, IsChoose)       // a youthState; of a trial player, not 0: already signed
  FIELD(std::string, TemplateName)
  FIELD(int, IsFocus)  // 1: the one whom the club follows
  FIELD(int, Age)
  FIELD(int, Contract)                // years left
  FIELD(std::string, SupervisorId)    // his tutor's card
  FIELD(std::string, AssessmentTemp)  // the code of the item chosen for his next assessment
  FIELD(std::string, ResetAssTemp)    // a change not yet paid for: row#code#kind#name
  FIELD(int, AssessmentId)            // the last that he has passed
  FIELD(int, TotalTrainVal)
  FIELD(std::string, SkinAttr)  // his skins: 12#15

  PlayerInstanceVo playerInstance;
  Dictionary<TeensCareerVo> careerDic;

  long long id() const { return playerInstance.getId(); }
  bool isPromoted() const { return getIsChoose() == youthState::kInFirstTeam; }
  // Not every answer tells his career: the lines that the newer record lacks stay.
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
  FIELD(int, FreeStatus)  // above 0: the next one is free
  FIELD(int, RefresTime)
};

// A player of the first team who could tutor a youth player.
struct TeensTutorVo : BaseObject {
  FIELD(long long, Id)
  FIELD(int, Attr)  // in which he passes on growth; 0: none
  FIELD(int, Intimacy)
  FIELD(int, GrowValue)
  FIELD(int, IsFocus)  // not 0: he is the tutor
};

struct TeensDayTrainVo : BaseObject {
  static constexpr int kAtMostTask = 6;  // the season target is not to be exceeded

  FIELD(std::string, PerDesc)  // the season target; "": none
  FIELD(int, PerCurNum)
  FIELD(int, PerNeedNum)
  FIELD(int, TaskType)
  FIELD(int, RemainTime)  // seconds
  FIELD(int, CareerNum1)  // the three missions: progress and goal
  FIELD(int, CareerNum2)
  FIELD(int, MatchNum1)
  FIELD(int, MatchNum2)
  FIELD(int, CupNum1)
  FIELD(int, CupNum2)
  FIELD(int, Target)
  FIELD(int, TrainCurNum)
  FIELD(int, TrainNeedNum)  // for the next break-through
  FIELD(int, TrainNum)      // break-throughs
  FIELD(int, MaxTrainNum)
  FIELD(int, CurGoodWill)  // intimacy with his tutor
  FIELD(int, MaxGoodWill)  // -1: it cannot be raised
  FIELD(int, PlayerImg)
  FIELD(std::string, PlayreName)
  FIELD(int, Contract)
};

struct TeensPlayerAttInfoVo : BaseObject {
  // Shooting, passing, dribbling; interception, tackling, marking; diving, one-on-one.
  using Eight = std::array<int, 8>;
  static constexpr Eight kKinds{5, 7, 6, 8, 10, 9, 14, 15};

  FIELD(int, Base)  // the rating
  FIELD(int, Grow)
  FIELD(int, MaxGrow)
  Eight values{};
};

struct TeensPlayerReportVo : BaseObject {
  FIELD(int, MaxAttr)  // an attribute can take so many points, less its entry in maxAttVo
  FIELD(int, AssessmentId)
  FIELD(int, FreedomAttr)  // points not yet spread
  FIELD(int, MaxFreedomAttr)
  FIELD(std::string, TalkDesc)
  FIELD(int, MaxGrow)  // the kind of his main attribute

  TeensPlayerVo playerVo;
  TeensPlayerAttInfoVo curAttVo, maxAttVo;
  TeensPlayerAttInfoVo targetAttVo;  // in no answer: see assess::targets
  IntDictionary propDic;             // what is left of the items paid with
};

struct TeensTalkVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Text)
};
