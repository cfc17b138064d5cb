#pragma once
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// A picture of sixteen cells, which the club fills with the pieces that it has; a full one brings a gift and begins
// anew. The activity centre shows it as a panel, the world cup's hub as a screen.
class WorldPuzzleLayer : public ActivityPanel {
 public:
  static constexpr int kCells = 16;

  using ActivityPanel::ActivityPanel;
  bool init() override;

 private:
  void addBoard();
  void requestInfo() override;
  void enterCb(WorldPuzzleModel& model);
  void refreshPuzzleView();
  void refreshView();
  ImageView* cellPicture(int number) const;
  int countColored() const;
  void showColorBg();
  void hideColorBg();
  void setGift(const char* button, bool shakes);

  void listViewItemTouchCallback(Widget* cell);
  void sendIsColoredCb(WorldPuzzleModel& model);
  void flash();
  void dailyBtnClick();
  void dailyGiftCb(WorldPuzzleModel& model);
  void zhuliGiftClick();
  void zhuliGiftCb(WorldPuzzleModel& model);
  void onJiaohuan();
  void onGuize();

  Widget *root_ = nullptr, *panel_ = nullptr;
  BashenTimer* timer_ = nullptr;
  Dictionary<WorldPuzzleInfoVo> infoDic_;  // these records are shared with the exchange
  Dictionary<WorldPuzzleItemVo> itemDic_;
  Dictionary<GoodsExVo> zhuliPackageDic_;
  bool hasZhuliGift_ = false;
  Ref<WorldPuzzleItemVo> piece_;  // these two were sent
  Ref<WorldPuzzleInfoVo> cell_;
  Pending<WorldPuzzleModel> request_, gift_, coloring_;
};
