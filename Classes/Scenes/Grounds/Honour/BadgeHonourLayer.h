#pragma once
#include <array>

#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// All badges; up to four of the club's own are given a place.
class BadgeHonourLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onDone(const Call<>& call) { done_ = call; }  // the places were changed

  static int calcScore(int position, int id, int count);  // placed ones first, then by count

 private:
  void requestInfo();
  void infoCb(HonourModel& model);
  void showRow(Widget& row, size_t index);
  void checkboxCallback(size_t index);
  int freePlace() const;  // 0: none
  void exchangeBtnCallback();
  void exchangeCb();

  RowList* list_ = nullptr;
  Dictionary<BadgeListlVo> badges_;
  std::vector<BadgeListlVo*> rows_;    // the same, sorted
  std::vector<BadgeListlVo*> chosen_;  // in the order in which they were chosen
  Pending<HonourModel> request_;
  Call<> done_;
};
