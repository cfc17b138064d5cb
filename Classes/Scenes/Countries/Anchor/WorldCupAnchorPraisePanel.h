#pragma once
#include "engine/ui/widgets.h"

// A heart to tap, with the number of taps; more of them rise from it.
class WorldCupAnchorPraisePanel : public Widget {
 public:
  WorldCupAnchorPraisePanel();
  void onExit() override;
  void updatePraiseLabel(int count);
  void showPraiseAnim();

  Call<> onPraise;

 private:
  void praiseBtnTouchCb() { onPraise(); }
  TextView* count_;
  Widget* hearts_;
};

// A line of what the anchor says.
class WorldCupAnchorWordsItem : public Widget {
 public:
  explicit WorldCupAnchorWordsItem(const std::string& words);
};
