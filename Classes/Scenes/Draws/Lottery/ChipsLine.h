#pragma once
#include "Control/GmControl.h"
#include "Model/Draws/Lottery/ActivityLotteryModel.h"
#include "Net/Pending.h"

class LabelCoin;

// The club's chips and diamonds side by side, with the button that buys chips for diamonds.
//   chips_ = add(make<ChipsLine>(ChipsLine::Look{.fontSize = 18, .gap = 80, .diamondsX = 560}), 0, y);
class ChipsLine : public Node {
 public:
  struct Look {
    float fontSize, gap;  // gap: distance from the left edge to the number of chips
    float diamondsX;      // right end of the number of diamonds
  };
  explicit ChipsLine(const Look& look);
  void onEnter() override;
  void selectBuyChipsNum();

 private:
  void update();
  void buyChips(int count);
  void onBuyChipsCallback();

  const Look look_;
  LabelCoin* chips_;
  ControlButton* buy_;
  Pending<ActivityLotteryModel> model_;
};
