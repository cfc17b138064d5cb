#pragma once
#include <array>

#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Model/Matches/Haomen/MatchesNewHaomenPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Haomen/HaomenChakan.h"
#include "Scenes/Matches/Haomen/HaomenJicePop.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

// Base of the two challenge pages: the present opponent, three tricks that help in the match, and the match.
class HaomenChallenge : public HaomenScreen {
 public:
  void onEnter() override;

 protected:
  static constexpr float kMoveOnDelay = 0.1f;

  explicit HaomenChallenge(const NewHaomenEnterCbVo& day) : day_(day) {}
  void addOpponent(float lineupBelowMiddle);
  void addFoot();
  bool leavesForResult();
  virtual void updatePage();

  // Called when the page opens and after a match, but not on return from a screen that this page has opened.
  virtual void arrive() = 0;
  virtual Ref<Layer> resultPage() const = 0;
  virtual std::string bigIcon() const;
  virtual void changeOpponent(const MatchesNewHaomenModel& model) { day_.setMatchName(model.getName()); }

  NewHaomenEnterCbVo day_;

 private:
  void push(const Ref<Layer>& screen) override;
  void openView();
  void openLineup();
  void jump() { replaceWith(resultPage()); }

  void askTrick(Control* button);
  void playTrick(HaomenJicePop::Type type);
  void onHuanrenCb(MatchesNewHaomenModel& model);
  void onTrick(MatchesNewHaomenModel& model);
  void startMatch();
  void tiaozhanCb(MatchesNewHaomenPveModel& match) {
    match.advance(day_);
    day_.honorListDic.clear();  // the response doesn't have the next opponent's honours
  }

  bool hasPushed_ = false;
  Sprite* bigIcon_ = nullptr;
  HaomenChakan* chakan_ = nullptr;
  std::array<ControlButton*, 3> tricks_{};  // by the type of their pop
  Pending<MatchesNewHaomenModel> trick_;
};
