/*
 * Declares a step of the opening story and the reader that finds it by club and step.
 */
#pragma once
#include "Data/Table.h"

// A step of the opening story of a club.
struct LegendStartVo : BaseObject {
  FIELD(int, Status)  // 1: found in the table
  FIELD(int, Id)
  FIELD(int, ClubId)
  FIELD(int, Step)
  FIELD(std::string, BkgName)
  FIELD(std::string, Bgm)
  FIELD(int, AnimType)
  FIELD(std::string, Animproject)
  FIELD(std::string, AnimName)
  FIELD(std::string, ImgName)
  FIELD(std::string, ReportName)
  FIELD(std::string, Dialog)
  FIELD(int, DialogType)
  FIELD(int, IconType)
  FIELD(std::string, IconName)
  FIELD(int, IsRecord)
  FIELD(int, PauseTime)
  FIELD(int, NextStep)
};

class LegendStartData : public Reader<LegendStartData> {
 public:
  // Sets Status only if the step exists and does not reset it otherwise, so use a new object for
  // each lookup.
  void getLegendStartData(int clubId, int step, LegendStartVo& story);
};
