#pragma once
#include "Model/Draws/Bingo/LuxuryBingoModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

class Control;
class TouchCover;

// A board of 25 numbers. Tickets draw numbers. Full lines, and the number of full lines, win prizes that the player
// claims.
class LuxuryBingoLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onExit() override;

 private:
  void requestInfo() override;
  void enterCb(LuxuryBingoModle& model);
  void updateTicket();
  void updateTable();
  void updateBar();
  void updateAward();
  void updateTip();

  // ---- prizes
  Widget* addPrize(Widget& on, Vec place, LinePrizeVo& prize);
  void createAniPro(LinePrizeVo::Kind kind, int index);
  void showTaken(LinePrizeVo::Kind kind, int index);
  Widget& prizesOf(LinePrizeVo::Kind kind) const { return kind == LinePrizeVo::Line ? *linePrizes_ : *sumPrizes_; }
  Dictionary<LinePrizeVo>& recordsOf(LinePrizeVo::Kind kind) {
    return kind == LinePrizeVo::Line ? board_.linePrizeDic : board_.sumPrizeDic;
  }
  void packageCallback(Node* icon);
  void lingquCallback(Control* button);
  void getAwardCb(LuxuryBingoModle& model);

  // ---- a roll
  void rollOne() { roll(1); }
  void rollTen() { roll(10); }
  void roll(int tickets);
  void rollCb(LuxuryBingoModle& model);
  void handAward(const BinguoAwardVo& roll);

  // ---- the marks that bounce after a roll, line after line
  void showAni();
  void bounce(float step);
  void endAni();
  void stopAni();
  Widget* mark(int lattice) const;

  Widget* root_ = nullptr;
  Widget *marks_ = nullptr, *linePrizes_ = nullptr, *sumPrizes_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  TouchCover* cover_ = nullptr;
  LuxuryBingoVo board_;
  LinePrizeVo::Kind claimedKind_ = LinePrizeVo::Line;  // kind and index of the prize whose claim was sent
  int claimed_ = 0;
  std::vector<Widget*> bouncing_;  // marks that are bouncing now
  std::vector<int> pendingLines_;
  size_t finished_ = 0;
  Pending<LuxuryBingoModle> model_;
};
