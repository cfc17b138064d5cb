#pragma once
#include <array>

#include "Model/Draws/FlipCards/FlipJoyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

class LabelCoin;
class Ticker;
class TouchCover;

// Eight cards are turned down and mixed. The player picks two, which are turned up, and wins the goods of the draw. The
// server decides beforehand what the two picks show.
class FlipJoyLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onExit() override;
  void opened() override { resetPropData(); }

 private:
  static constexpr int kCards = 8;
  struct Place {
    Widget* face;
    ControlButton* back;
    Vec home;
  };

  void addWinners();
  void fillWinner(Widget& line, size_t index);
  void requestInfo() override;
  void requestEnter();
  void enterCb(FlipJoyModel& model);
  void resetPropData();
  void resetInfo();
  void doEnterAni();
  void beginDraw();
  void setCardInfo(Widget& face, int card);
  void updateCost();

  void awardBtCallback();
  void turnOne();
  void turnTen();
  void turnCards(FlipJoyModel::Turns turns, int price);
  void turnCardCb(FlipJoyModel& model);
  void showMask();
  void hideMask();

  // ---- the steps of a draw
  void allTurnBack();
  void washCard();
  void letPick() { canPick_ = true; }
  void cardBackBtCallback(Control* back);
  void autoTurnCard();
  void reveal(int place);
  bool isPicked(int place) const { return place == picked_[0] || place == picked_[1]; }
  void setLeftCard();
  void showAllCard();
  void hideTouchLayer();
  void showAwards();

  Widget* root_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  Ticker* winners_ = nullptr;
  LabelCoin *oneCost_ = nullptr, *tenCost_ = nullptr;
  TouchCover* cover_ = nullptr;
  Weak<Node> mask_, frame_;

  Ref<FlipJoyInfoVo> info_;  // null before the first response
  std::vector<Place> places_;
  std::array<int, 2> revealed_{};  // indices of the cards that the two picks show
  std::array<int, 2> picked_{-1, -1};
  std::vector<int> leftCards_;
  int pickCount_ = 0;
  bool canPick_ = false;

  FlipJoyModel::Turns turns_ = FlipJoyModel::Single;  // kind and price of the last draw that was sent
  int price_ = 0;
  GoodsList awards_;  // won, but not shown yet
  Pending<FlipJoyModel> model_;
};
