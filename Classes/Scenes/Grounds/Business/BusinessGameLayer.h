#pragma once
#include "Scenes/Grounds/Business/BusinessBoard.h"

class MapBlock;

// The square map of the Olympic area, which scrolls both ways. Cells touch along their sides.
class BusinessGameLayer : public BusinessBoard {
 public:
  explicit BusinessGameLayer(int area = kOlympic) : BusinessBoard(area, {.restsBelow = 96, .claimsAtOnce = false}) {}
  bool init() override;

  static constexpr int kColumns = 11;  // and as many rows; cells are numbered upwards, column by column
  static std::vector<int> neighbours(int cell);

 private:
  void addMap();
  void addCells();
  void addBoxes();
  void blockEvent(Widget* cell);

  MapBlock* block(int cell) const;
  Widget* widgetOf(int cell) const override;
  std::vector<int> around(int cell) const override { return neighbours(cell); }
  void showCell(Cell& cell, bool settled) override;
  void flyToAdventures(const Widget& from);
  void showMap() override;
  void showProgress() override;
  void updateAwardList();
  void endGuide() override;

  ScrollView* scroll_ = nullptr;
  ImageView* map_ = nullptr;
  Dictionary<MapBlock> blocks_;
  Node* hint_ = nullptr;  // null once the first cell was opened
  Label* share_ = nullptr;
  ImageView* boxes_ = nullptr;
};
