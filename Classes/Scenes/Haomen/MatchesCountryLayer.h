/*
 * Holds a league's fixed data, the player's results and the items on the map in three dictionaries
 * that share the match id as their key. A tapped item, its match and its result are thus found
 * through one number, and current_ is that number for the chosen match.
 */
#pragma once
#include "Data/Competitions/RichFamilyPveMatch.h"
#include "Model/Haomen/MatchesHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Career/CareerStageItems.h"
#include "Scenes/Haomen/HaomenScreen.h"

// A league of the older challenge: its matches on the map, and below it how near the featured player is.
class MatchesCountryLayer : public HaomenScreen {
 public:
  MatchesCountryLayer(const HaomenLeagueMatchVo& league, int playerProp, const Dictionary<HaomenPveMatchVo>& states)
      : league_(league), playerProp_(playerProp), states_(states) {}
  bool init() override;
  void onEnter() override;

 private:
  void addMatches(Node& map);
  void addPanel();
  void addButtons();
  void showStates();
  void showProgress();
  int starsAt(int matchId) const;
  int firstMatch() const;  // 0: none
  int lastMatch() const;
  // Null after the last match; otherwise it points into matches_.
  const RichFamilyPveMatchVo* matchAfter(int matchId) const;

  // Without the last argument the item's stars are left as they are.
  void setItem(int matchId, CareerStageItem::Status status, int stars = CareerStageItem::kKeepStars);
  void choose(int matchId, int stars = CareerStageItem::kKeepStars);
  void updateButtons();
  void mapsButtonCallback(Control* button);

  void askAgain();
  void askToRecruit();
  void notificationCallback(int wish);
  void requestPveMatch();
  void onPveMatchCb(MatchesHaomenPveModel& match);
  void onZhaomuCb(MatchesHaomenModel& model);

  HaomenLeagueMatchVo league_;
  // playerProp_ is the percentage on the bar, and againPrice_ is taken from the chosen match's
  // state and passed to the pop.
  int playerProp_, current_ = 0, againPrice_ = 0;
  Dictionary<HaomenPveMatchVo> states_;  // all three by match id
  Dictionary<RichFamilyPveMatchVo> matches_;
  Dictionary<CareerStageItem> items_;
  // The widgets below exist only if init has found matches for the league.
  ProgressBar* bar_ = nullptr;
  Label* percent_ = nullptr;
  ControlButton *start_ = nullptr, *again_ = nullptr;
  Pending<MatchesHaomenModel> recruit_;
};
