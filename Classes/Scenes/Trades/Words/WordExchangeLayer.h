#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Trades/Words/WordMarket.h"

// The words that other clubs offer, with a button for the club's own offers.
class WordExchangeLayer : public SubLayer {
 public:
  WordExchangeLayer(const WordMarket& market, int activityId, const Ref<WordList>& words)
      : market_(market), activityId_(activityId), words_(words) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestEnter();
  void enterCb(WordMarketModel& model);
  void createCell(const AsianCupBusExchangeVo& offer);
  void jiaohuanBtnClick(Widget* button);
  void exchangeCb(WordMarketModel& model);
  void onFabuJiaohuan();
  void requestRecycleInfo();
  void recycleInfoCb(WordMarketModel& model);
  void publishStatusChanged(int change);

  const WordMarket& market_;
  int activityId_, remainNum_ = 0;  // remainNum_: number of offers that the club can still make
  Ref<WordList> words_;
  Ref<AsianCupBusExchangeVo> taken_;  // offer in the open request
  Widget* form_ = nullptr;
  ListView* list_ = nullptr;
  Pending<WordMarketModel> model_;
};
