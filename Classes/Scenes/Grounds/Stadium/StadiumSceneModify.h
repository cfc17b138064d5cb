#pragma once
#include <vector>

#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/Stadium/BuildingKind.h"
#include "Util/Team/ServerStamp.h"

class Armature;
class Entrance;
class GroundsBar;
class Site;

// The club's grounds: a tall picture with six buildings that have levels (Site) and four houses that lead elsewhere
// (Entrance). Loads the state of all of them with one request; each of them handles its own taps.
class StadiumSceneModify : public SubLayer {
 public:
  static constexpr const char* kMoneyChanged = "StadiumUpdateCoinAndDiamond";  // posted from a screen above this one
  enum class Gain { Coins, Packs, Cards };

  bool init() override;
  void onEnter() override;

  // ---- for buildings and houses
  Site& site(Building building) const { return *sites_[static_cast<size_t>(building) - 1]; }
  GroundsBar& bar() const { return *bar_; }
  void redraw();
  void renewWorksEvent();  // restarts the countdown to the red dot for finished upgrades
  void hidePanels();
  void showGain(Gain gain, long long amount);
  void leaveFor(const char* door, bool coversNotices = false);
  void keepOnReturn() { keeps_ = true; }  // the next entry loads the buildings only if the server's state has changed

 private:
  Widget& addLand();
  void addBarAndNews();
  void addBuildings(Widget& land);
  void turnArrow();
  void showSeason();
  void enterCb(StadiumModel& model);

  ScrollView* view_ = nullptr;
  Node *arrow_ = nullptr, *gains_ = nullptr;
  GroundsBar* bar_ = nullptr;
  Armature* weather_ = nullptr;
  std::vector<Site*> sites_;
  std::vector<Entrance*> entrances_;
  int season_ = -1;
  bool keeps_ = false;
  ServerStamp loadedState_;  // when the buildings were loaded
  Pending<StadiumModel> model_;
};
