#pragma once
#include "Model/Squads/Lineup/SubPosModel.h"
#include "Scenes/Squads/Lineup/SquadList.h"

// The list page of the club's own lineup. It adds the relations that a new player activates, the academy's tutors, and
// a lesson.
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
  std::string tutor_;  // id of the player who stops being a tutor when the server accepts the change
};
