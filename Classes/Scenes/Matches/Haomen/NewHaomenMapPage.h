#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Haomen/HaomenMap.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

// The day's map, and the event before each match. After the event, the challenge page replaces this one.
class NewHaomenMapPage : public HaomenScreen {
 public:
  enum class Step { NormalDialog, BossDialog, MoveOn };
  static Step stepAt(const NewHaomenMatchListVo* current);

  explicit NewHaomenMapPage(const NewHaomenEnterCbVo& day);
  bool init() override;
  void onEnter() override;

 private:
  void updataClubData();
  void setEventStatus(NewHaomenMatchListVo::Event status);
  void nextPage();

  Sprite* openDialog(float belowMiddle);  // returns the dialog's panel
  Sprite* ask(const char* promptKey);
  void addChoice(Node& panel, const char* picture, int type, float y, const Tap& tap);
  void showNormalDialog();
  void showBossDialog();
  void showEventDialog(const MatchesNewHaomenModel& event);

  void chooseNormal(Control* button);
  void chooseBoss(Control* button);
  void onNormalEvent(MatchesNewHaomenModel& model);
  void onBossFaced();
  void onBossPutOff();
  void haomenInfoCb(MatchesNewHaomenModel& model);

  NewHaomenEnterCbVo day_;
  Ref<NewHaomenMatchListVo> current_;  // null: no club is being played
  HaomenMap* map_ = nullptr;
  Node* dialog_ = nullptr;
  Pending<MatchesNewHaomenModel> request_;
};
