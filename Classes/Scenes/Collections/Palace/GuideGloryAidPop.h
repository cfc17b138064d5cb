#pragma once
#include "Net/Pending.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The cards that the user lends to other palaces. The pop stays open below the screens that it opens.
class GuideGloryAidPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onGetAidMainInfoCb(GuideGloryPalaceModel& model);
  void showLoans(const GuideGloryPalaceModel& model, int lent);
  void showRow(Widget& row, size_t index);
  bool hasRoom() const { return lent_ < most_; }  // if so, the first row is the button to lend more
  const GuideGloryRentVo* loanAt(size_t row) const;
  const PlayerInstanceVo* cardAt(size_t row) const;

  void headBtnCallback();
  void chooseCardListCallback(const std::string& cards);
  void onRentPlayersCb(GuideGloryPalaceModel& model);
  void backBtnCallback(size_t row);
  void onComeBackCb(GuideGloryPalaceModel& model);
  void showCardInfoView(size_t row);

  palace::Loans loans_;
  int lent_ = 0, most_ = 0;
  bool isLoaded_ = false;
  Pending<GuideGloryPalaceModel> request_;
  RowList* rows_ = nullptr;
  TextView* count_ = nullptr;
};
