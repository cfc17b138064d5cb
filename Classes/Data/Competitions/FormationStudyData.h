#pragma once
#include "Data/Table.h"

// A section of the formation study or of the football class.
struct FormationSectionVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, MatchNumber)
  FIELD(int, Club)
  FIELD(std::string, Icon)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(std::string, OpenCondition)
  FIELD(int, PreId)      // the section before
  FIELD(int, MatchPlot)  // its dialogue
  FIELD(int, Status)
};

// A step of a dialogue.
struct FormationPlotVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Plot)
  FIELD(int, Step)
  FIELD(std::string, Dialog1)
  FIELD(std::string, Icon1)
  FIELD(std::string, Dialog2)
  FIELD(std::string, Icon2)
  FIELD(int, Type)
  FIELD(int, NextStep)
  FIELD(int, WinStep)
  FIELD(int, FailStep)
  FIELD(int, Status)
};

class FormationStudyData : public Reader<FormationStudyData> {
 public:
  void getSectionInfoById(int id, FormationSectionVo& section);
  void getSectionList(Dictionary<FormationSectionVo>& sections);  // without what comes before and the dialogues
  void getPlotInfo(int plot, int step, FormationPlotVo& dialogue);
  // Of the football class; these have status 1.
  void getFootballSectionInfoById(int id, FormationSectionVo& section);
  void getFootballPlotInfo(int plot, int step, FormationPlotVo& dialogue);
};
