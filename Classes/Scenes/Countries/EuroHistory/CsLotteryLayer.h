#pragma once
#include "Base/Unfinished.h"
#include "Model/Countries/EuroHistory/CsLotteryListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class TapItem;

// The prize wheel of the euro cup. A draw turns it until what was drawn rests below its middle.
class CsLotteryLayer : public SubLayer, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool isUnfinished() const override { return drawing_; }

  static float placeOf(int sort) { return 105.0f - 30.0f * static_cast<float>(sort); }  // degrees, from the right
  // How far it turns in each part of a draw. "before" is the end of the last one, and none before the first.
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
  int draws_ = -1;        // not yet told
  bool drawing_ = false;  // until its pop is closed
  std::optional<int> end_;
  Dictionary<GoodsExVo> won_;  // in the last draw
};
