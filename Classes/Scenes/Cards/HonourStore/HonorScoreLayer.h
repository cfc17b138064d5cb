#pragma once
#include "Base/Unfinished.h"
#include "Model/Cards/HonourStore/HonorStoreModle.h"
#include "Net/Pending.h"
#include "Scenes/Cards/HonourStore/HonourScorePage.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/ServerStamp.h"

// Turns goods into honour score. Each row of the table takes them in units: a tap chooses one more, a long one all.
// It lies over the store, which its back bar closes too.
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
  std::vector<int> order_;  // the chosen cells, as they were last changed
  HeldItems held_;
  ServerStamp told_;  // of what is held
  Widget* root_ = nullptr;
  ControlButton* exchange_ = nullptr;
  Ref<CommonTip> tip_;  // the last one of a choice
  Pending<HonorStoreModle> request_;
};
