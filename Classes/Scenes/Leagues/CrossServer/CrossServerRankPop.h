#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/Pop.h"

// The ranking of a past season. With arrows and swipes the player turns to other seasons, up to the one with which the
// pop was opened.
class CrossServerRankPop : public Pop {
 public:
  static CrossServerRankPop* show(int season) { return Pop::show<CrossServerRankPop>(season); }
  explicit CrossServerRankPop(int season) : last_(season), shown_(season), requestedSeason_(season) {}
  bool init() override;
  void onEnter() override;

  // Returns the season in Chinese numerals, as characters of its bitmap font: ":" is ten, "=" hundred; ";" and "<" are
  // the words before and after the number.
  static std::string numeral(int season);

 private:
  ImageView* addArrow(Widget& board, int direction);
  bool hasSeason(int season) const { return season >= 1 && season <= last_; }
  bool isPaging() const { return sliding_ || model_.waiting(); }
  void requestRankList();
  void onRankListCb(CrossServerModel& model);
  void showRow(Widget& row, size_t index);
  void arrwoTouchCallback(Widget* arrow);
  void listViewTouchCallback2(Widget*, TouchEvent event);
  void slideTo(int season);
  void removeItems();

  const int last_;
  int shown_, requestedSeason_;
  bool sliding_ = false;
  long long swipeBegan_ = 0;  // milliseconds
  Dictionary<CrossServerRankVo> clubs_;
  PictureTextView* numeral_ = nullptr;
  MixedRowList* list_ = nullptr;
  ImageView *earlier_ = nullptr, *later_ = nullptr;
  Pending<CrossServerModel> model_;
};
