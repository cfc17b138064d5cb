#pragma once
#include "Data/Coaches/CoachData.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class LabelCoin;
class MixedRowList;

// The senior tab of the recruitment: every coach of the best quality, for vouchers.
class SeniorCoachPage : public ScreenPage {
 public:
  bool init() override;
  void showVouchers(int owned, int price);  // also updates the coaches with the club's current data
  const CoachInstanceVo* senior(int coachId) const { return catalogue_.at(coachId); }

  Call<int> onSign;  // called with the coach's id

 private:
  void fillRow(Widget& row, size_t index);
  void fillItem(Widget& item, CoachInstanceVo coach);
  void panelClicked(Widget* head);
  void seniorSignBtnCallback(Widget* button) { onSign(button->tag()); }

  Dictionary<CoachInstanceVo> catalogue_;
  int price_ = 0;
  MixedRowList* list_ = nullptr;
  LabelCoin* vouchers_ = nullptr;
};
