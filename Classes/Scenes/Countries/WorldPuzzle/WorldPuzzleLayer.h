#pragma once
#include "Model/Countries/WorldPuzzle/WorldPuzzleModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"

// A picture of sixteen cells, which the club fills with its pieces. A complete picture brings a gift, and then the
// puzzle begins again. It is a panel of the activity centre, and a screen in the world cup season.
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
  Dictionary<WorldPuzzleInfoVo> infoDic_;  // records that are shared with WorldPuzzleExchangeLayer
  Dictionary<WorldPuzzleItemVo> itemDic_;
  Dictionary<GoodsExVo> zhuliPackageDic_;
  bool hasZhuliGift_ = false;
  Ref<WorldPuzzleItemVo> piece_;  // piece and cell of the open request
  Ref<WorldPuzzleInfoVo> cell_;
  Pending<WorldPuzzleModel> request_, gift_, coloring_;
};
