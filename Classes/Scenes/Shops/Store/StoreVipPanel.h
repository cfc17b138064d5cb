#pragma once
#include <map>

#include "Model/Home/Vip/NewVipModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class TipItem;

// The player's VIP level, his progress to the next one, and a page with the gifts of each level.
class StoreVipPanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;
  void resetPageView();  // to the free gift if it can be claimed, otherwise to the next VIP level

 private:
  void initLayout(float line);
  void initPageView(float line);
  void requestGifts();
  void followPayment();
  void onVipGiftListCb(NewVipModel& model);
  void updateView();
  void fillPage(const VipListVo& gifts);
  void updatePageBtns();
  void choosePackageCallback(Node* icon);
  void turn(Widget* arrow);
  void vipBuyBtnTouchCallback(Widget* button);
  void onBuyVipGiftCb(NewVipModel& model);

  Dictionary<VipListVo> gifts_;     // by VIP level
  std::map<int, Button*> buttons_;  // by VIP level
  BitmapLabel *level_ = nullptr, *numbers_ = nullptr;
  Label* next_ = nullptr;
  LoadingBar* bar_ = nullptr;
  PageView* pages_ = nullptr;
  PageTarget heading_;
  TipItem* freeTip_ = nullptr;
  int paid_ = 0;    // diamonds towards the VIP level when the gifts were requested
  int bought_ = 0;  // VIP level whose gifts are being bought
  Pending<NewVipModel> model_;
};
