#pragma once
#include "Scenes/Matches/Glory/GloryItem.h"
#include "Scenes/Matches/Glory/GloryRoad.h"
#include "engine/ui/scroll.h"

// The two panels of the old glory road. Both have to be placed in the middle of the window.

// Before a run: the choice between the roads, and their awards.
class GloryMainPanel : public Widget {
 public:
  explicit GloryMainPanel(int dramaId) : dramaId_(dramaId) {}
  bool init() override;
  void showPeriod(const std::string& start, const std::string& end);
  void showRoad(int type, const GloryInfoVo* road);

  Call<int> onRoad, onClaim;  // onRoad gets the type of the road, onClaim the number of the award
  Call<> onStart;

 private:
  void showRules();
  void chooseRoad(Widget* box) { onRoad(box->tag()); }
  void claim(Widget* button) { onClaim(button->tag()); }
  void start() { onStart(); }

  int dramaId_;
  Button* start_ = nullptr;
};

// During a run: the map, and a board that describes one node.
class GloryGamePanel : public Widget {
 public:
  GloryGamePanel(const GloryRoad& road, int cost) : road_(road), cost_(cost) {}
  bool init() override;
  void showNode(int id);
  void showNodes();
  void showLines();
  void describe(int nodeId);
  void setOutFrom(int nodeId);  // the last node that was passed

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

  const GloryRoad& road_;  // belongs to the screen, which updates it after each response
  int cost_;
  TextView *title_ = nullptr, *story_ = nullptr;
  ScrollView* view_ = nullptr;
  ImageView* map_ = nullptr;
  Button* lineup_ = nullptr;
  std::vector<Link> links_;
};
