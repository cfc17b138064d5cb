#pragma once
#include <optional>

#include "Model/Matches/EuroCampaign/EuroCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/EuroCampaign/EuroCupPops.h"
#include "Scenes/Matches/EuroCampaign/EuroCupStage.h"
#include "Util/Team/ServerStamp.h"

class EuroCupCountries;
class EuroCupDifficultPanel;
class EuroCupPveModel;

// The euro campaign: the user chooses a difficulty and a country, then plays seven matches in four stages.
class EuroCupLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;

 private:
  struct Result {
    int match;
    bool goesOn, won;
  };

  void onEnterLogic();
  void updateGround();

  void requestEnter();
  void enterCb(EuroCupModel& model);
  void createDifficultPage(const EuroCupModel& model);
  void updateDifficultPage();
  void startBtnTouchEvent();
  void resetBtnTouchEvent();
  void requestReset();
  void resetCb(EuroCupModel& model);
  void takeCounts(EuroCupModel& model);
  void historybtnCallBack();

  void requestTeam();
  void teamCb(EuroCupModel& model);
  void countryIconTouchEvent(int countryId);
  void requestSaodang();
  void backToDifficultPage();
  void saodangCb(EuroCupModel& model);

  void jumpToXiaozuPage();
  void startCb(EuroCupModel& model);
  void showStage(EuroCupStage::Stage stage);
  void startMatchBtnTouchEvent();
  void onMatchCb(EuroCupPveModel& match);
  void updateMatchResult();
  void tellResult(EuroCupAnimation::Result result);
  void showAwards();
  void jumpToDifficultPage();

  int difficulty_ = 1;
  int matchCount_ = 0, maxCount_ = 0, resetCount_ = 0, resetDiamond_ = 0, activityCount_ = 0;  // see EuroCupModel
  ServerStamp loadedState_;  // when these counts were loaded
  int countryId_ = 0, sweepPrice_ = 0;
  std::string countryName_;
  EuroCupMatches matches_;
  std::map<int, EuroCupMatches> history_;
  std::optional<Result> result_;  // result of the last match, until the user returns from it
  GoodsList won_;                 // goods won in that match

  ImageView* ground_ = nullptr;
  // Only one page is visible. While a country is chosen, the page of the difficulty is hidden.
  Widget* difficultPage_ = nullptr;
  EuroCupCountries* countryPage_ = nullptr;
  EuroCupStage* stagePage_ = nullptr;
  EuroCupDifficultPanel* difficulties_ = nullptr;
  Button *start_ = nullptr, *reset_ = nullptr;
  TextView* count_ = nullptr;
  Widget* eventMark_ = nullptr;
  Pending<EuroCupModel> request_;
};
