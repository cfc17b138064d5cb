/*
 * Declares the page and what it holds between loads: the widgets init creates, the messages of the
 * last reply, the window being restocked and the state of the income pop.
 */
#pragma once
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Grounds/FanShop/FanShopPage.h"
#include "Scenes/Grounds/FanShop/WindowRows.h"

// The fan shop: its shelves, the day's figures and what the customers say.
class BallfanShop : public FanShopPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  // None also lets an idle shop count as sold out, so it means more than a hidden pop.
  enum class IncomePop { OnEntry, None, AfterQuickSale };

  void requestEnter();
  void requestEnterCb(BallfanBuildingModel& model);
  void showIncome(const Dictionary<GoodsExVo>& income);
  void refreshMsgView();
  void createMsgCell(Widget& line, size_t index);
  void finishShelf(Widget& panel, BallfanChuangkouVo& window);
  void timerCb();

  void xiajiaBtnClick(Widget* button);
  void xiajiaBtnClickCb();
  void buhuoBtnClick(Widget* button);
  void buhuoBtnClickCb(BallfanBuildingModel& model);
  void goodsinfoClick(Widget* goods);
  void sellQuickly(int shelf);
  void quickSaleCB(BallfanBuildingModel& model);
  void addBtnClick(Widget* button);
  void onCangkuBtn();
  void openWarehouse(int shelf, IncomePop onReturn);

  WindowRows* shelves_ = nullptr;
  LabelCoin* income_ = nullptr;
  Ticker* ticker_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Dictionary<BallfanShopMsgInfoVo> messages_;
  // Kept from the tap until the answer, then handed to the restock pop; the Ref keeps the window
  // alive if the shelves are filled anew.
  Ref<BallfanChuangkouVo> restocked_;
  IncomePop incomePop_ = IncomePop::OnEntry;
};
