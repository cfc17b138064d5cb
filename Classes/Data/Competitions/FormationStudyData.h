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
  FIELD(int, PreId)      // the previous section
  FIELD(int, MatchPlot)  // the section's dialogue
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
  void getSectionList(Dictionary<FormationSectionVo>& sections);  // without PreId and MatchPlot
  void getPlotInfo(int plot, int step, FormationPlotVo& dialogue);
  // Read sections and dialogues of the football class. Sections found in the table get status 1.
  void getFootballSectionInfoById(int id, FormationSectionVo& section);
  void getFootballPlotInfo(int plot, int step, FormationPlotVo& dialogue);
};
