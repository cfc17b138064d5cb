#pragma once
#include <climits>

#include "Scenes/Grounds/Business/BusinessBoard.h"

class NewMapBlock;

// The map of America or Europe: a strip of columns that scrolls as the club advances. Every second column is half a
// cell higher, so a cell touches two cells in each neighbouring column.
class NewBusinessGameLayer : public BusinessBoard {
 public:
  explicit NewBusinessGameLayer(int area, int adventureStatus = 0)
      : BusinessBoard(area, {.restsBelow = INT_MAX, .claimsAtOnce = true}), adventureStatus_(adventureStatus) {}
  bool init() override;
  void onEnter() override;

  static constexpr int kInColumn = 6, kCells = 114;  // numbered from 1, column by column
  static std::vector<int> neighbours(int cell);

 private:
  void addCells();
  void blockEvent(Widget* place);

  Widget* widgetOf(int cell) const override;
  std::vector<int> around(int cell) const override { return neighbours(cell); }
  void showCell(Cell& cell, bool settled) override;
  void showMap() override;
  void showProgress() override;
  void onward(const Cell& cell) override;
  void scrollToCurrent();
  void startGuide();
  void endGuide() override;
  void playCloudEffect();
  void updateTip();
  void tipNotify(int status);

  int adventureStatus_;  // 1: there are open adventures
  Widget *strip_ = nullptr, *panel_ = nullptr, *guide_ = nullptr;
  ScrollView* scroll_ = nullptr;
  Size whole_;  // size of the strip
  Dictionary<NewMapBlock> blocks_;
  int furthest_ = 0;  // the highest cell that is not hidden
  bool isFirst_ = true;
};
