#pragma once
#include "Data/Campaigns/RichFamilyPveMatch.h"
#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Career/CountryMap.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

// A league of the older challenge: its matches on the map, and below them the progress towards the featured player.
class MatchesCountryLayer : public HaomenScreen {
 public:
  MatchesCountryLayer(const HaomenLeagueMatchVo& league, int playerProp, const Dictionary<HaomenPveMatchVo>& states)
      : league_(league), playerProp_(playerProp), states_(states) {}
  bool init() override;

 private:
  void addPanel();
  void addButtons();
  void showStates();
  void showProgress();
  int starsAt(int matchId) const;

  void choose(int matchId, int stars = CareerStageItem::kKeepStars);
  void updateButtons();
  void mapsButtonCallback(int matchId);

  void askAgain();
  void askToRecruit();
  void requestPveMatch();
  void requestZhaomu();
  void onPveMatchCb(MatchesHaomenPveModel& match);
  void onZhaomuCb(MatchesHaomenModel& model);

  HaomenLeagueMatchVo league_;
  int playerProp_, current_ = 0, againPrice_ = 0;
  Dictionary<HaomenPveMatchVo> states_;       // by match id
  Dictionary<RichFamilyPveMatchVo> matches_;  // by match id
  CountryMap* map_ = nullptr;
  ProgressBar* bar_ = nullptr;
  Label* percent_ = nullptr;
  ControlButton *start_ = nullptr, *again_ = nullptr;
  Pending<MatchesHaomenModel> recruit_;
};
