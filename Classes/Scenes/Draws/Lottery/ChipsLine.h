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
    float fontSize, gap;  // from the window's edge to the amount
    float diamondsX;      // where they end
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
