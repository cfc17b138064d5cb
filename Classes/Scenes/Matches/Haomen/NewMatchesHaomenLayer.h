/*
 * Declares the screen from which a day is started; it holds the day until the next screen takes
 * over.
 */
#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

// The start screen of the day's challenge.
class NewMatchesHaomenLayer : public HaomenScreen {
 public:
  explicit NewMatchesHaomenLayer(const NewHaomenEnterCbVo& day) : day_(make<NewHaomenEnterCbVo>(day)) {}
  bool init() override;
  void onEnter() override;

 private:
  void showRules();
  void requestStartMatch();
  void startMatchCb();

  // A copy of the caller's day, which startMatchCb changes and passes on.
  Ref<NewHaomenEnterCbVo> day_;
  Pending<MatchesNewHaomenModel> start_;
};
