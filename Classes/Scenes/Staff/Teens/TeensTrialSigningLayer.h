/*
 * Declares the trial signing page, in which boxes, tags and players are tied together by a slot
 * index from 0 to kSlots - 1.
 */
#pragma once
#include "Scenes/Staff/Teens/TeensPage.h"

class Pop;

// Three trial players on offer; one is signed under a name of the player's choice.
class TeensTrialSigningLayer : public TeensPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  static constexpr int kSlots = 3, kFirstTag = 500;

  // Boxes are numbered from 1 in the layout, so slot 0 is CheckBox_1.
  CheckBox* slot(int index) const { return root_->get<CheckBox>(formatted("CheckBox_%d", index + 1)); }
  void onGetMainInfoCb(TeensModel& model);
  void updateViewByData();
  void updatePlayerList(long long ticked);
  void setCheckBtnState(int index);

  void selectedStateEvent(Widget* box) { setCheckBtnState(box->tag() - kFirstTag); }
  void lookBtnCallback(Widget* button);
  void shuaxinBtnCallback();
  void onRefreshed(TeensModel& model);
  void signBtnCallback();
  void setPlayerName(const std::string& name);
  void onSetPlayerNameCb(TeensModel& model);

  TeensTrialSigningVo offer_;
  Dictionary<TeensPlayerVo> players_;  // by slot
  // A slot, not a player id; -1 before the first data and during a refresh, which makes
  // updatePlayerList pick the best player.
  int selected_ = -1;
  Weak<Pop> namePop_;
};
