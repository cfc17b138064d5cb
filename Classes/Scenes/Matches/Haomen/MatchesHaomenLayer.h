#pragma once
#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

class PageCountView;

// The older challenge: a page for each league, with its featured player. After a choice the league's map opens.
class MatchesHaomenLayer : public HaomenScreen {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onInfo(MatchesHaomenModel& model);
  void addPage(HaomenLeagueMatchVo& league);
  void pageViewEvent();
  void showRules();
  void askToEnter();
  void requestXuanze();
  void onXuanzeCb(MatchesHaomenModel& model);

  PageView* pages_ = nullptr;
  PageCountView* dots_ = nullptr;
  HaomenLeagueMatchVo shown_, requestedLeague_;
  Pending<MatchesHaomenModel> info_, choice_;
};
