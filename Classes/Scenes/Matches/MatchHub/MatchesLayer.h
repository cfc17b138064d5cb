#pragma once
#include "Control/TabScreen.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MainTab.h"
#include "Scenes/Matches/Haomen/HaomenEntrance.h"
#include "Scenes/Matches/MatchHub/MatchModes.h"
#include "Scenes/Matches/MatchHub/QualifyingEntrance.h"
#include "Util/Clock/SecondsLeft.h"

class MatchTile;

// The tab of all competitions.
class MatchesLayer : public MainTab, public TabScreen {
 public:
  static constexpr int kTab = 3;
  FIELD(int, BackHome)  // not 0: the tab was pushed over another screen, to which its back bar returns

  static void push();  // opens the tab over the present screen, to which its back bar then returns
  MatchesLayer() : MainTab(kTab) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object* sender) override;
  void jumpToTag(int tag) override;  // acts like a tap on the competition's button

 private:
  // ---- what is shown
  void addRow(int index);
  matchModes::Situation situation() const;
  void showTiles();
  void getMatchStatus();
  void onGetMatchStatusCb(MatchCoverModel& model);
  void takeStatus(const MatchCoverVo& status);
  void feedTips() const;
  void pointAtLesson() const;
  void updateQualifyingTime();

  // ---- entering competitions
  void matchesBtnCallback(Widget* button);
  void notificationCallback(int lessonStep);
  void enter(const matchModes::Entry& entry);
  void enterWish(MatchCoverModel& model);
  void enterIfOpen();
  void enterTactical();
  void enterNation() const;
  void enterIntegral() const;
  void onLadderStateCb(MatchCoverModel& model);

  MatchCoverVo status_;
  SecondsLeft seasonLeft_;
  bool isStatusLoaded_ = false;
  const matchModes::Entry* wish_ = nullptr;  // competition to enter as soon as the status is loaded
  ListView* list_ = nullptr;
  std::vector<MatchTile*> tiles_;
  std::vector<Widget*> placeholders_;
  PictureTextView* season_ = nullptr;
  Pending<MatchCoverModel> cover_;
  HaomenEntrance haomen_;
  QualifyingEntrance qualifying_;
};
