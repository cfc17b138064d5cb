#pragma once
#include "Scenes/Matches/Glory/GloryItem.h"
#include "Scenes/Matches/Glory/GloryRoad.h"
#include "engine/ui/scroll.h"

// The two faces of the old glory road. Both stand in the middle of the window.

// Before a run: the choice between the roads, and their awards.
class GloryMainPanel : public Widget {
 public:
  explicit GloryMainPanel(int dramaId) : dramaId_(dramaId) {}
  bool init() override;
  void showPeriod(const std::string& start, const std::string& end);
  void showRoad(int type, const GloryInfoVo* road);

  Call<int> onRoad, onClaim;  // with the road; with the award's place
  Call<> onStart;

 private:
  void showRules();
  void chooseRoad(Widget* box) { onRoad(box->tag()); }
  void claim(Widget* button) { onClaim(button->tag()); }
  void start() { onStart(); }

  int dramaId_;
  Button* start_ = nullptr;
};

// During a run: the map, and a board that tells of one node.
class GloryGamePanel : public Widget {
 public:
  GloryGamePanel(const GloryRoad& road, int cost) : road_(road), cost_(cost) {}
  bool init() override;
  void showNode(int id);
  void showNodes();
  void showLines();
  void describe(int nodeId);
  void setOutFrom(int nodeId);  // the last one that is passed

  Call<int> onNode;
  Call<> onGiveUp;

 private:
  struct Link {
    int from, to;
    GloryLine* line;
  };
  void addMap(Size window);
  void scrollToNodePos(int id);
  void tapNode(Widget* area) { onNode(area->tag()); }
  void giveUp() { onGiveUp(); }
  void openLineup();

  const GloryRoad& road_;  // the screen's, which renews it with every answer
  int cost_;
  TextView *title_ = nullptr, *story_ = nullptr;
  ScrollView* view_ = nullptr;
  ImageView* map_ = nullptr;
  Button* lineup_ = nullptr;
  std::vector<Link> links_;
};
