#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageHeading.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Trades/Words/WordMarket.h"

// The form for an offer: a word of the club's for another one.
class WordPublishPop : public Pop {
 public:
  WordPublishPop(const WordMarket& market, int activityId, int remainNum, const Ref<WordList>& words)
      : market_(market), activityId_(activityId), remainNum_(remainNum), words_(words) {}
  bool init() override;

  Call<int> onPublishStatus;  // so many more offers may be made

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
  int sent_ = 0;  // the word that the request gives away
  Ref<WordList> words_;
  Widget* layout_ = nullptr;
  Pending<WordMarketModel> model_;
};

// The club's own offers, a page for each: one that was taken brings the wanted word, another one is taken back.
class OwnOffersPop : public Pop {
 public:
  OwnOffersPop(const WordMarket& market, int activityId, const std::vector<Ref<AsianCupBusRecycleVo>>& offers,
               const Ref<WordList>& words)
      : market_(market), activityId_(activityId), offers_(offers), words_(words) {}
  bool init() override;

  Call<int> onPublishStatus;  // the same; 0: the player wants to make one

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
  Ref<AsianCupBusRecycleVo> ended_;  // the one that was sent
  Ref<WordList> words_;
  Widget* layout_ = nullptr;
  PageView* pages_ = nullptr;
  PageHeading heading_;
  Pending<WordMarketModel> model_;
};
