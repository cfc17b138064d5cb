#pragma once
#include "Net/Pending.h"
#include "Scenes/Staff/Coach/CoachPage.h"

class CoachGainsPanel;
class CoachItem;
class CoachModel;
class CseuPrepareModel;
class TipItem;
struct CoachInfoVo;

// The coach hall: the five positions, the bonuses of their coaches, and buttons for catalogue, training and
// recruitment. On each entry it loads the coaches of the club, or those of the euro cup team.
class StadiumCoachLayer : public CoachPage {
 public:
  explicit StadiumCoachLayer(bool euroCup = false);
  ~StadiumCoachLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  void addPositions(Widget& board);
  void addButtons();
  void enterCb(CoachModel& model);
  void euroEnterCb();
  void showTeam(const Dictionary<CoachInstanceVo>& placed, const CoachInfoVo& gains);
  void updateJinJieTipImg(bool advance, bool awake);
  void coachSelect(Node* item);
  void shuominBtnCallback();
  template <class Page>
  void openPage();

  bool euroCup_;
  std::vector<CoachItem*> positions_;
  CoachGainsPanel* gains_ = nullptr;
  Node *teamButton_ = nullptr, *advanceMark_ = nullptr, *awakeMark_ = nullptr;
  TipItem *trainingTip_ = nullptr, *recruitTip_ = nullptr;
  Pending<CoachModel> list_;
  Pending<CseuPrepareModel> euroList_;
};
