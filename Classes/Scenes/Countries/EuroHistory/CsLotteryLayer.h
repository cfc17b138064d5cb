#pragma once
#include "Base/Unfinished.h"
#include "Model/Countries/EuroHistory/CsLotteryListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TapItem;

// The prize wheel of the euro cup. A draw turns the wheel until the prize is at its lowest point.
class CsLotteryLayer : public SubLayer, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool isUnfinished() const override { return drawing_; }

  // The angle of a prize in degrees, from the right.
  static float placeOf(int sort) { return 105.0f - 30.0f * static_cast<float>(sort); }
  // The angles by which the wheel turns in the last two parts of a draw. "before" is the "end" of the previous draw,
  // and empty for the first one.
  struct Turn {
    float third, fourth;
    int end;
  };
  static Turn turnTo(int sort, std::optional<int> before);

 private:
  void requestList();
  void getLotteryListCb(CsLotteryListModel& model);
  void showAwards(const Dictionary<GoodsExVo>& awards);
  void lotteryBtnCb();
  void getAwardCb(CsLotteryListModel& model);
  void showCount(int count);
  void showResult();
  void handleEvent() { drawing_ = false; }

  Pending<CsLotteryListModel> request_;
  Sprite* wheel_ = nullptr;
  Label* count_ = nullptr;
  std::vector<TapItem*> icons_;
  int draws_ = -1;        // below 0: not loaded yet
  bool drawing_ = false;  // until the pop with the prize is closed
  std::optional<int> end_;
  Dictionary<GoodsExVo> won_;  // goods won in the last draw
};
