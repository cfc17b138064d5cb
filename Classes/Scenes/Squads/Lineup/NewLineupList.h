#pragma once
#include "Model/Squads/Lineup/SubPosModel.h"
#include "Scenes/Squads/Lineup/SquadList.h"

// The club's list: with the relations that a newcomer brings to life, the academy's tutors, and a lesson.
class NewLineupList : public SquadList {
 public:
  NewLineupList();
  void onEnter() override;

 private:
  void onPlaces(SubPosModel& model);
  void listed() override;
  void swapped(const PlayerInstanceVo* cameIn) override;
  void answered(bool accepted) override;
  void moveTutor(Object* ids);
  void onLesson(int step);

  Pending<SubPosModel> places_;
  std::string tutor_;  // who is one no more, once the request has been accepted
};
