#pragma once
#include "Model/HonourModel.h"
#include "Model/MainRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/ScreenPop.h"
#include "engine/ui/table.h"

// Six rankings of the server to page through; each team can be looked at.
class MainRankLayer : public ScreenPop, public TableSource {
 public:
  bool init() override;
  int numberOfCellsInTableView(TableView*) override { return ranks_.count(); }
  Size cellSizeForTable(TableView*) override;
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;

 private:
  void step(Widget* button);
  void updateSelsetInfo();
  void requestRank();
  void onRankCb(MainRankModel& model);
  void fillRow(Widget& row, const MainRankVo& rank);
  std::string valueOf(const MainRankVo& rank) const;
  void viewBtnEvent(Widget* button);
  void onHonourCb(HonourModel& model);

  int list_ = 0, shown_ = 0, myRank_ = 0;  // chosen, and in the table
  std::string uid_;                        // of the team that is looked at
  Dictionary<MainRankVo> ranks_;
  Widget* panel_ = nullptr;
  TableView* table_ = nullptr;
  Pending<MainRankModel> model_;
  Pending<HonourModel> honour_;
};
