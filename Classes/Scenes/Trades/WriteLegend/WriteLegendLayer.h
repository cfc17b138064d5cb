#pragma once
#include "Model/Trades/WriteLegend/WriteLegendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Pages/PageTarget.h"

class LabelCoin;
class TipItem;
class TouchCover;

// Draws with legend souls raise the club's legend level, and its levels bring awards. One view shows the levels, the
// other the cards to draw from.
class WriteLegendLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void onExit() override;
  void opened() override { isRefresh_ = true; }

 private:
  // ---- both views
  void addCountdown();
  void addFoot();
  bool wantsInfo() const override { return isRefresh_; }
  void resumed() override;
  void requestInfo() override;
  void onGetMainInfo(WriteLegendModel& model);
  void showDraws(bool draws);
  void gotoBtnCallback() { showDraws(true); }
  void xuBtnCallback() { showDraws(false); }
  void updateView();
  void buyChipsCallback();
  void buyChips(int count);
  void onRequestBuyChipsCb(WriteLegendModel& model);

  // ---- the levels (WriteLegendStages.cpp)
  void addStages();
  void initSomePageView(int page);
  void pageViewEvent();
  void fillAround(int page);
  void initPageData(int page);
  void addStage(Widget& page, const WriteLegendStageVo& stage, int column);
  void updatePageView();
  void updateDot();
  void turnPage(Widget* arrow);
  void careerBtnCallback();
  void getBtnCallback();
  void getAloneBtnCallback(Widget* button);
  void onGetPrizeCb(WriteLegendModel& model);
  void openPopCb();
  void showLiBaoCallBack(Widget* gift);

  // ---- the draws (WriteLegendDraws.cpp)
  void addCards();
  void exchangeOneBtnCallback();
  void exchangeTenBtnCallback();
  void clickBackBtnCallback(Widget* back);
  void drawCard(int type, int cost, int card);
  void onLotteryPrizeCb(WriteLegendModel& model);
  void animaiEnd();
  void okbtnCallback();
  void drawEnded();
  void resetCard();
  void lookBtnCallback(Widget* button, TouchEvent event);

  bool isRefresh_ = true;
  Widget *root_ = nullptr, *levels_ = nullptr, *draws_ = nullptr;
  TextView* caption_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  ControlButton *toDraws_ = nullptr, *toLevels_ = nullptr, *buy_ = nullptr;
  LabelCoin *souls_ = nullptr, *diamonds_ = nullptr, *oneCost_ = nullptr, *tenCost_ = nullptr;
  TextView* diamondCaption_ = nullptr;
  TipItem* dot_ = nullptr;
  PageView* pages_ = nullptr;
  PageTarget heading_;
  TouchCover* cover_ = nullptr;

  Ref<WriteLegendMainInfoVo> mainInfoVo_ = make<WriteLegendMainInfoVo>();
  Dictionary<WriteLegendStageVo> stageDic_;
  Dictionary<FootballPrizeVo> boxDic_;
  int claimingAwardId_ = 0;  // id of the award in the open request; 0: all
  GoodsList received_;       // claimed, but not shown yet
  int selectedBox_ = 0;      // the card of the draw, 1 to 7
  GoodsList won_;            // won by a draw, but not shown yet
  Pending<WriteLegendModel> model_;
};
