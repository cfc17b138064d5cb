#pragma once
#include "Model/Grounds/GreenTrain/GreenTrainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/ChampionCome/ChampionComeMatch.h"

class Carousel;
class TipItem;

// Bosses on a carousel. Challenges fill the progress bar of the open boss. When the bar is full, the next boss opens.
class GreenTrainingLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addProgressMarks();
  void addBarButtons();
  void addTimes();

  void requestMainInfo();
  void onMainInfoCb(GreenTrainModel& model);
  void addCards();
  void placeBosses();
  void updateTips();
  void updateTimes();

  GreenTrainBossVo* front() const { return bosses_.at(static_cast<long long>(current_)); }
  void turnTo(size_t boss);
  void turnBack();
  void turnOn();
  void cardTapped() {}  // a tap on a card does nothing: only arrows and swipes turn the carousel
  void hideDetails();
  void showDetails(size_t boss);
  void showProgress(const GreenTrainBossVo& boss);
  void showGift(const GreenTrainBossVo& boss);

  void giftCallback();
  void onPrizeCb(GreenTrainModel& model);
  void rankCallback();
  void challenge() { startMatch(GreenMatch::Challenge); }
  void review() { startMatch(GreenMatch::Review); }
  void startMatch(GreenMatch type);
  void onMatchRefused(MatchesChampionComeModel& model);
  void buyCallback() { offerTimes("green_train_noTimes"); }
  void offerTimes(const char* soldOut);
  void buyTimes();
  void onBuyCb(GreenTrainModel& model);

  GreenTrainInfoVo info_;
  Dictionary<GreenTrainBossVo> bosses_;
  size_t current_ = 0;
  bool seeksBoss_ = true;  // the next response turns the carousel to the open boss
  Pending<GreenTrainModel> request_;
  Widget* root_ = nullptr;
  Carousel* carousel_ = nullptr;
  std::vector<Widget*> cards_;
  std::vector<TipItem*> tips_;
  ControlButton *challenge_ = nullptr, *review_ = nullptr;
  Widget* times_ = nullptr;
};
