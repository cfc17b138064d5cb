#pragma once
#include "Scenes/Staff/Teens/TeensListPop.h"

// The players of the first team who could tutor a youth player. After a choice the pop posts kChanged with the youth
// player's new record.
class TeensTutorPop : public TeensListPop {
 public:
  static constexpr char kChanged[] = "updateTutorInfo";

  explicit TeensTutorPop(long long playerId) : playerId_(playerId) {}
  bool init() override;
  void onEnter() override;
  int findIndex(long long id) const;  // row of a tutor; -1: not in the list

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
