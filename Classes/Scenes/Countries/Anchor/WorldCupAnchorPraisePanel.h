#pragma once
#include "engine/ui/widgets.h"

// A heart to tap, with the number of taps. Small hearts rise from it.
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

// A line of text that the anchor says.
class WorldCupAnchorWordsItem : public Widget {
 public:
  explicit WorldCupAnchorWordsItem(const std::string& words);
};
