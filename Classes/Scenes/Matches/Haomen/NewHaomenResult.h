#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

// Base of the two result pages of a day, with the button that claims its awards.
class HaomenResultPage : public HaomenScreen {
 public:
  void onEnter() override;

 protected:
  explicit HaomenResultPage(const NewHaomenEnterCbVo& day) : day_(day) {}
  void addClaimButton(Node& on, Vec place);

  NewHaomenEnterCbVo day_;

 private:
  void bounce();
  void rest();
  void requestAward();
  void onAwardCb(MatchesNewHaomenModel& model);

  ControlButton* claim_ = nullptr;
  Vec claimPlace_;
  Pending<MatchesNewHaomenModel> award_;
};

class NewHaomenResult : public HaomenResultPage {
 public:
  // "swept": the assistant has swept the day, so there is no record of its matches.
  explicit NewHaomenResult(const NewHaomenEnterCbVo& day, bool swept = false) : HaomenResultPage(day), swept_(swept) {}
  bool init() override;

 private:
  void addGoal(Node& ground, const NewHaomenGoalListVo& goal);

  bool swept_;
};

// The result of a day without events: its numbers on a panel with captions.
class NewMatchesHaomenResult : public HaomenResultPage {
 public:
  explicit NewMatchesHaomenResult(const NewHaomenEnterCbVo& day) : HaomenResultPage(day) {}
  bool init() override;
};
