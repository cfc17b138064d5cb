#pragma once
#include "Model/Festivals/Anniversary/FourYearBingoModel.h"
#include "Net/Pending.h"
#include "Scenes/Festivals/Anniversary/CelebrationPanel.h"

class Armature;
class BingoBalls;
class LabelCoin;
class RingBar;
class TouchCover;

// The anniversary's bingo. A machine draws numbers for tickets, and full lines of the board win prizes that the player
// claims. After many draws he can start a new board.
class FourYearBingoLayer : public CelebrationPanel {
 public:
  using CelebrationPanel::CelebrationPanel;
  bool init() override;
  void onExit() override;

 private:
  using Self = FourYearBingoLayer;

  void requestInfo() override;
  void enterCb(FourYearBingoModel& model);
  void updateTicket();
  void updateTip();
  void showWhereToGet();

  // ---- the board
  void updateTable();
  bool isConnected(int row, int col, int rowStep, int colStep) const;
  void showLines(int row, int col, bool grows);
  void showLine(const char* name, bool isFull, bool grows);
  RingBar* circleOf(const std::string& place);

  // ---- the awards for lines
  void updateAward();
  int countAwards(BinguTableVo::Award status) const;
  void giftCallback(Widget* award);
  void lignquCb(FourYearBingoModel& model);

  // ---- a draw
  void addMachine();
  void drawOne() { rollBtnCallback(1); }
  void drawTen() { rollBtnCallback(10); }
  void rollBtnCallback(int numbers);
  void rollTipCb(int left);
  void requestRoll(int numbers);
  void rollCb(FourYearBingoModel& model);
  void onMachineStopped(const struct MovementEvent& event);
  void reveal();
  void updateProgress(float seconds);
  void laterUpdateAward();
  void scrollBallList();
  void endDraw();
  void showMachineRunning(bool runs);

  // ---- a new board
  void chongZhiBtCallback();
  void requestReset();

  FourYearBingoVo board_;
  std::string claimed_;  // key of the award whose claim was sent
  int sentNumbers_ = 0;  // how many numbers the last request draws
  std::vector<RingBar*> filling_;
  int lastRow_ = -1, lastCol_ = -1;  // the pane that was hit last, in the draw whose circles are filling
  Ref<BingoBalls> balls_;
  LabelCoin* tickets_ = nullptr;
  Node *drawOne_ = nullptr, *drawTen_ = nullptr;
  Armature* machine_ = nullptr;
  Sprite* ball_ = nullptr;
  Label* ballNumber_ = nullptr;
  TouchCover* cover_ = nullptr;
  Pending<FourYearBingoModel> model_;
};
