#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Glory/GloryPanels.h"

class GloryPveModel;
class TouchCover;

// The old glory road. A step costs stamina, and the server picks the node to which it leads. There a match is played.
// The run ends with the first match that is not won, or at the end of the road.
class GloryLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void saodangCb(GloryPveModel& match);  // to be called after the node was swept

 private:
  enum class Ending { None, Finished, NotWon };
  GloryRoad& road() { return roads_[static_cast<size_t>(type_)]; }

  void resume();
  void showEnding();
  void requestInfo();
  void onInfoCb(GloryModel& model);
  void initNodeStatus();

  void showMainPanel();
  void selectRoad(int type);
  void requestStart();
  void onStartCb();
  void requestLingqu(int awardType);
  void lingquCb(GloryModel& model);

  void showGamePanel();
  void gloryNodeItemTouch(int id);
  void nodeInfoCb(GloryModel& model);
  void requestGoForward();
  void goForwardCb(GloryModel& model);
  void arrive();
  void showArrival();
  void playArrival();
  void tiaozhanCb(GloryPveModel& match);
  Ending endingAfter(const GloryPveModel& match);
  void askToGiveUp();
  void requestFangqi();
  void fangqiCb();

  std::array<GloryRoad, GloryRoad::kCount> roads_;
  int type_ = 0;
  bool wasSelected_ = false;  // a road was selected on the main panel
  int cost_ = 10, dramaId_ = 1;
  std::string startTime_, endTime_;
  int curStartNodeId_ = 0;  // the last node that was passed
  int nextNodeId_ = 0;      // the node where the squad is, or to which it is moving
  bool needMatch_ = false;
  Ending ending_ = Ending::None;  // how the run has ended; shown on return from the match
  GloryMainPanel* main_ = nullptr;
  GloryGamePanel* game_ = nullptr;
  TouchCover* cover_ = nullptr;  // blocks touches while the squad arrives at a node
  Pending<GloryModel> request_;
};
