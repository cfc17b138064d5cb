#pragma once
#include "Model/Matches/ChampionCome/ChampionComeModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class ControlButton;
class ListView;
class TipItem;

// The visit of the champions' clubs. Each club is beaten player by player, and can be played again after a reset.
class ChampionComeLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addButtons();
  void addPitch();

  void requestEnter();
  void enterCb(ChampionComeModel& model);
  void resetMatchCb(ChampionComeModel& model);
  void showMain(const Ref<ChampionMainVo>& info, int teamId);

  void updateIconList();
  void clubIconCallback(Widget* icon);
  void turnBack() { turnTo(index_ - 1); }
  void turnOn() { turnTo(index_ + 1); }
  void turnTo(int index);
  void arrowLogic();

  void choose(int teamId);
  void updateHeadInfo();
  void showHead(const ChanpionPlayerVo& player, Vec place);
  void showAward(const ChanpionPlayerVo* opponent);
  void updateTopInfo();
  void updateBottomBtn();
  void updateAwardTip(int status);

  void awarrdCallback();
  void guizeCallback();
  void tiaozhanBtCallback();
  void resetForFree();
  void resetForDiamonds();
  void resetCallBack(int price);
  void showCardInfo(Node* head);

  Ref<ChampionMainVo> main_ = make<ChampionMainVo>();
  int teamId_ = 0;            // the selected club; 0: none yet
  int index_ = 0;             // its number in the list, from 1; 0: not in the list
  Ref<ChampionTeamVo> team_;  // null: not in the list
  int opponent_ = 0;          // id of the player who is challenged next; 0: nobody
  Widget *root_ = nullptr, *pitch_ = nullptr;
  Node* field_ = nullptr;
  ListView* clubs_ = nullptr;
  TipItem* tip_ = nullptr;
  ControlButton *challenge_ = nullptr, *freeReset_ = nullptr, *paidReset_ = nullptr;
  Pending<ChampionComeModel> request_;
};
