#pragma once
#include <vector>

#include "Model/Recruit/RecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// Draws new players, for diamonds or from time to time for nothing: a poster for each kind of draw, with players who
// may come.
class StoreRecruitPanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addPoster(int kind);
  void showPlayers(Widget& poster, int kind);
  void requestStatus();
  void onGetUserRecruitStatusCb(RecruitModel& model);
  bool isFree(int kind) const;
  void showPrices();
  void recruitEvent(Widget* button);
  void recruitAgain(int lesson);
  void recruit();
  void onRecruitCb(RecruitModel& model);
  void takeDiamonds(int diamonds);

  struct Price {
    int diamonds = -1;      // not known yet
    long long freeAt = -1;  // on the server's clock; -1: never
  };
  ListView* posters_ = nullptr;
  std::vector<Node*> cards_;
  Price prices_[4];  // by kind, from 1
  int kind_ = 0;     // drawn last
  Pending<RecruitModel> status_, draw_;
};
