#pragma once
#include <vector>

#include "Model/Games/Bashen/ActivityBashenModel.h"
#include "engine/ui/widgets.h"

// The twelve prizes round the two buttons of the draw, with a highlight that runs to the prize that was won. Add the
// board in the middle of its area.
class BashenBoard : public Widget {
 public:
  explicit BashenBoard(ActivityBashenModel::Edition edition) : edition_(edition) {}
  bool init() override;
  void showPrizes(const Dictionary<GoodsExVo>& prizes);
  void showPrices(const std::string& one, const std::string& ten);
  void fitBetween(float lower, float upper);  // shrinks the board in a short window
  bool runTo(int prize);                      // returns false if there is no such prize

  // Returns the cells that the highlight passes from its last stop to the prize: a whole round at least.
  static std::vector<int> run(int from, int prize);

  Call<> onOne, onTen, onStopped;

 private:
  void startHeadAnimation();
  TextView* addDraw(const char* picture, float x, const char* name, void (BashenBoard::*tapped)());
  void oneTimeCallback() { onOne(); }
  void tenTimesCallback() { onTen(); }
  void finishMaskAnimation() { onStopped(); }

  ActivityBashenModel::Edition edition_;
  Sprite *head_ = nullptr, *board_ = nullptr, *mask_ = nullptr;
  TextView *oneCost_ = nullptr, *tenCost_ = nullptr;
  int maskIndex_ = 0;
};
