#pragma once
#include "Scenes/Staff/Teens/TeensListPop.h"

// The players of the first team who could tutor a youth player. After a choice it posts kChanged with his new record.
class TeensTutorPop : public TeensListPop {
 public:
  static constexpr char kChanged[] = "updateTutorInfo";

  explicit TeensTutorPop(long long playerId) : playerId_(playerId) {}
  bool init() override;
  void onEnter() override;
  int findIndex(long long id) const;  // the row of that tutor; -1: he is not offered

 private:
  void getTutorInfo();
  void onGetTutorInfoCb(TeensModel& model);
  void showRow(Widget& row, size_t index);
  void chooseTutorBtnCallback(size_t index);
  void onChooseTutorCb(TeensModel& model);

  const long long playerId_;
  Dictionary<TeensTutorVo> tutors_;  // by row
  long long chosenId_ = 0, currentId_ = 0;
};
