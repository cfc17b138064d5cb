#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Trades/Words/WordMarket.h"

// The words that other clubs offer, and the way to the club's own offers.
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
  int activityId_, remainNum_ = 0;  // offers that may still be made
  Ref<WordList> words_;
  Ref<AsianCupBusExchangeVo> taken_;  // the one that was sent
  Widget* form_ = nullptr;
  ListView* list_ = nullptr;
  Pending<WordMarketModel> model_;
};
