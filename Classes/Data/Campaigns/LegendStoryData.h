#pragma once
#include "Data/Table.h"

// A chapter of the legend story.
struct StoryCategoryVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, MatchNum)
  FIELD(int, Club)
  FIELD(std::string, Icon)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, OpenStatus)
  FIELD(std::string, Icon1)  // three pictures with their captions
  FIELD(std::string, IconDesc1)
  FIELD(std::string, Icon2)
  FIELD(std::string, IconDesc2)
  FIELD(std::string, Icon3)
  FIELD(std::string, IconDesc3)
  FIELD(int, Status)
};

// A step of a plot.
struct StoryPlotVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Plot)
  FIELD(int, Step)
  FIELD(std::string, BkgName)
  FIELD(std::string, Bgm)
  FIELD(std::string, ReportName)
  FIELD(std::string, Dialog)
  FIELD(std::string, Icon1)  // two figures, each grey or not
  FIELD(int, IsGrey1)
  FIELD(std::string, Icon2)
  FIELD(int, IsGrey2)
  FIELD(int, IsRecord)
  FIELD(int, PauseTime)
  FIELD(int, NextStep)
  FIELD(int, Status)
};

class LegendStoryData : public Reader<LegendStoryData> {
 public:
  void getCategoryData(int id, StoryCategoryVo& category);
  void getStoryPlotData(int plot, int step, StoryPlotVo& story);
};
