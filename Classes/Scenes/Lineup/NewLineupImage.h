#pragma once
#include "Control/GmControl.h"
#include "Model/Lineup/LineupListModel.h"
#include "Model/Lineup/SubPosModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class LineupView;
class NewZongHeItem;

// The team on the pitch, to be rearranged and saved.
class NewLineupImage : public ScreenPage {
 public:
  FIELD(bool, LineupChanged)    // what is on the pitch is not saved yet
  Dictionary<SubPosVo> places;  // of the bench, in the order of display
  explicit NewLineupImage(Tap chooseKit) : chooseKit_(chooseKit) {}
  bool init() override;
  void onEnter() override;
  void requestSaveLineup();

 private:
  void onSubPositionCb(SubPosModel& model);
  void updateLineupView();
  void goOnWithLesson();
  void positionChangeCallback() { setLineupChanged(true); }
  void onRequestSaveLineupCb(LineupListModel& model);
  void switchBench();
  void switchKits();
  void newHelperCallback(Object* lesson);

  LineupView* view_ = nullptr;
  NewZongHeItem* ratings_ = nullptr;
  Node *players_ = nullptr, *kits_ = nullptr;  // the buttons with either view
  ControlButton *formations_ = nullptr, *bench_ = nullptr;
  Tap chooseKit_;
  Pending<SubPosModel> status_;
  Pending<LineupListModel> save_;
};
