#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/HonourStore/HonorStoreModle.h"
#include "Net/Pending.h"
#include "Scenes/Cards/HonourStore/HonourScorePage.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/ServerStamp.h"

// Exchanges goods for honour score. Each row of the table takes its goods in units: a tap chooses one more unit, a long
// touch all. The screen lies over the store, and its back bar closes both.
class HonorScoreLayer : public HonourScorePage, public Choices {
 public:
  explicit HonorScoreLayer(const Call<int>& scoreChanged = {}) : scoreChanged_(scoreChanged) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;
  bool isUnfinished() const override { return !order_.empty(); }

 private:
  struct Cell {
    Ref<HonorMallInfoVo> row;
    Widget* panel = nullptr;
    int units = 0;
  };

  int unitsHeld(const Cell& cell) const;
  void enterCb();
  void refreshList();
  void fillCell(int index);
  void calcNum(Widget* select) { choose(select->tag(), cells_[select->tag()].units + 1); }
  void longClickWaitHandler(Widget* select) { choose(select->tag(), unitsHeld(cells_[select->tag()])); }
  void closeMaskBtnCallback(Widget* button) { setUnits(button->tag(), 0); }
  void choose(int index, int units);
  void setUnits(int index, int units);
  void selectAll();
  void clearAll();
  long long total() const;
  void showTotal();
  void duihuanBtnCallback();
  void requestDuihuan();
  void duihuanCb(HonorStoreModle& model);
  void storeBtnCallback() { SubLayer::leftItemCb(nullptr); }
  void guizeBtnCallback();

  Call<int> scoreChanged_;
  std::vector<Cell> cells_;
  std::vector<int> order_;  // indices of the chosen cells, the last changed one at the end
  HeldItems held_;
  ServerStamp loadedState_;  // when held_ was loaded
  Widget* root_ = nullptr;
  ControlButton* exchange_ = nullptr;
  Ref<CommonTip> tip_;  // the last toast about a choice
  Pending<HonorStoreModle> request_;
};
