#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Matches/Glory/GloryPanels.h"

class GloryPveModel;
class TouchCover;

// The old glory road. A step costs stamina, the server picks the node that it leads to, and there a match is played;
// the run ends with the first one that is not won, or where the road does.
class GloryLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void saodangCb(GloryPveModel& match);  // the node was swept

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
  bool wasSelected_ = false;  // a road, on the main panel
  int cost_ = 10, dramaId_ = 1;
  std::string startTime_, endTime_;
  int curStartNodeId_ = 0;  // the last one that is passed
  int nextNodeId_ = 0;      // where the squad stands, or is going
  bool needMatch_ = false;
  Ending ending_ = Ending::None;  // told on the return from the match
  GloryMainPanel* main_ = nullptr;
  GloryGamePanel* game_ = nullptr;
  TouchCover* cover_ = nullptr;  // while the squad arrives at a node
  Pending<GloryModel> request_;
};
