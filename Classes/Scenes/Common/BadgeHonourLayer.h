#pragma once
#include <array>

#include "Model/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/SubLayer.h"

class BadgeHonourCell;

// All badges; up to four of the club's own are given a place.
class BadgeHonourLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onDone(const Call<>& call) { done_ = call; }  // the places were changed

  static int calcScore(int position, int id, int count);  // placed ones first, then by count

 private:
  void infoCb(HonourModel& model);
  void updateData();
  void checkboxCallback(BadgeHonourCell* cell);
  int freePlace() const;  // 0: none
  void exchangeBtnCallback();
  void exchangeCb(HonourModel& model);

  ListView* list_ = nullptr;
  Dictionary<BadgeListlVo> badges_;
  Pending<HonourModel> request_;
  Call<> done_;
};
