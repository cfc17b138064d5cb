#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Trades/Words/WordMarket.h"

// The form for an offer: the player gives one word for another one.
class WordPublishPop : public Pop {
 public:
  WordPublishPop(const WordMarket& market, int activityId, int remainNum, const Ref<WordList>& words)
      : market_(market), activityId_(activityId), remainNum_(remainNum), words_(words) {}
  bool init() override;

  Call<int> onPublishStatus;  // gets the change in the number of offers that can still be made

 private:
  void addBtnClick1();
  void addBtnClick2();
  void addChooseCb1(int word);
  void addChooseCb2(int word);
  void choose(const char* side, int word);
  void publishBtnClick();
  void publishCb();

  const WordMarket& market_;
  int activityId_, remainNum_, given_ = 0, wanted_ = 0;
  int sent_ = 0;  // word that the open request gives away
  Ref<WordList> words_;
  Widget* layout_ = nullptr;
  Pending<WordMarketModel> model_;
};

// The club's own offers, a page for each. An offer that was taken brings the wanted word. Any other offer can be taken
// back.
class OwnOffersPop : public Pop {
 public:
  OwnOffersPop(const WordMarket& market, int activityId, const std::vector<Ref<AsianCupBusRecycleVo>>& offers,
               const Ref<WordList>& words)
      : market_(market), activityId_(activityId), offers_(offers), words_(words) {}
  bool init() override;

  // Gets the change in the number of offers that can still be made; 0: the player wants to make an offer.
  Call<int> onPublishStatus;

 private:
  void addOffer(const AsianCupBusRecycleVo& offer);
  void pageLogic();
  void leftBtnCallback() { heading_.turn(*pages_, -1); }
  void rightBtnCallback() { heading_.turn(*pages_, 1); }
  void publishBtnClick() { end(0); }
  void shanchuBtnClick();
  void recycleCb();
  void end(int change);

  const WordMarket& market_;
  int activityId_;
  std::vector<Ref<AsianCupBusRecycleVo>> offers_;
  Ref<AsianCupBusRecycleVo> ended_;  // offer in the open request
  Ref<WordList> words_;
  Widget* layout_ = nullptr;
  PageView* pages_ = nullptr;
  PageTarget heading_;
  Pending<WordMarketModel> model_;
};
