#pragma once
#include "Model/Matches/Fierce/FierceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Fierce/FierceAwardPop.h"
#include "Util/Clock/SecondsLeft.h"

class LabelCoin;
class TouchCover;

// The level under way: the player and two friends against three clubs.
class FierceMatchLayer : public SubLayer {
 public:
  // With the state that is known already; else it asks for it.
  explicit FierceMatchLayer(const Ref<FierceHomeVo>& known = {}) : known_(known) {}
  bool init() override;
  void onEnter() override;

 private:
  enum Position { Player = 1, FirstFriend, SecondFriend };

  void dressLayout();
  void requestEnter();
  void enterCb(FierceModel& model);
  void updateInfo();
  void updatePosition(const FierceUserMatchVo& pairing);
  void updateEncourageInfo();
  void updateBtn();
  void updateTimes();
  void countDown();
  bool isOpen() const { return home_.getLastMatchStatus() == FierceHomeVo::Open; }
  bool hasSuperStar() const;

  void matchBtnCallback();
  void handleMatchFriends();
  void matchFriendsCb(FierceModel& model);
  void onUpdate();
  void endMatching();

  void encourageBtnCallback();
  void encourageFriendsCb();
  void superStarBtnCallback();
  void superStarCb();
  void inviteBtnCallback(Widget* button);
  void closeBtnCallback(Widget* button);
  void delSuperStar(int position);

  void tiaozhanBtnCallback();
  void lineUpBtnCallback();

  Ref<FierceHomeVo> known_;
  FierceHomeVo home_;
  SecondsLeft matchingIn_, nextIn_;             // until friends can be matched again; until the next match
  bool waits_ = false;                          // for the next match
  bool matchesByItself_ = false;                // once the next match is open
  bool hasWaited_ = false, hasAnswer_ = false;  // while friends are looked for

  Widget* root_ = nullptr;
  LabelCoin* price_ = nullptr;
  ControlButton* challenge_ = nullptr;
  Widget* searching_ = nullptr;
  TouchCover* cover_ = nullptr;
  FierceAwards awards_;
  Pending<FierceModel> model_;
};
