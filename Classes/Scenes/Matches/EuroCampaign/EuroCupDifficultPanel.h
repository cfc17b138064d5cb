#pragma once
#include <array>
#include <map>

#include "Data/Records/GoodsExVo.h"
#include "engine/ui/scroll.h"

class Carousel;

// The prizes of a champion at the selected difficulty.
class EuroCupAwardPanel : public Widget {
 public:
  using Awards = std::map<int, std::map<int, Dictionary<GoodsExVo>>>;  // by difficulty and rank
  EuroCupAwardPanel(const Awards& awards, int maxDifficult);
  void setDifficult(int difficulty);

 private:
  int maxDifficult_;
  PageView* pages_;
  TextView* title_;
};

// The five difficulties side by side. The best result is shown below the one in front, or a lock.
class EuroCupDifficultPanel : public Widget {
 public:
  static constexpr int kDifficulties = 5;
  static int titleOf(int slogan);  // the number of the picture for a best result; 0: none

  EuroCupDifficultPanel(EuroCupAwardPanel* awards, int maxDifficult, const std::map<int, int>& slogans);
  void setDifficult(int difficulty);  // moves it to the front; does nothing if there is no such difficulty
  int selectedDifficult() const { return selected_; }

 private:
  void chosen(size_t index) { setDifficult(static_cast<int>(index) + 1); }
  void rested(size_t index);
  void hideMarks();
  void updateLockStatus();

  EuroCupAwardPanel* awards_;
  int maxDifficult_, selected_ = 1;
  std::array<int, kDifficulties + 1> titles_{};
  Carousel* carousel_;
  ImageView *lock_, *title_;
};
