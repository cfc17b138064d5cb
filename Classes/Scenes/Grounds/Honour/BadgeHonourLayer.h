#pragma once
#include <array>

#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// All badges. The player chooses up to four of his own for the honour hall.
class BadgeHonourLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onDone(const Call<>& call) { done_ = call; }  // called when the choice has been saved

  static int calcScore(int position, int id, int count);  // sort key: chosen badges first, then by count

 private:
  void requestInfo();
  void infoCb(HonourModel& model);
  void showRow(Widget& row, size_t index);
  void checkboxCallback(size_t index);
  int freePlace() const;  // 0: no position is free
  void exchangeBtnCallback();
  void exchangeCb();

  RowList* list_ = nullptr;
  Dictionary<BadgeListlVo> badges_;
  std::vector<BadgeListlVo*> rows_;    // pointers to badges_, sorted
  std::vector<BadgeListlVo*> chosen_;  // in the order in which they were chosen
  Pending<HonourModel> request_;
  Call<> done_;
};
