#pragma once
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Stadium/BuildingPanel.h"
#include "Scenes/Grounds/Stadium/BuildingPop.h"

class StadiumSceneModify;

// A building on the grounds with all that the player can do there: panel and pop, the upgrade with its countdown,
// finishing it for diamonds, cancelling it, and entering the building. Each building derives from SiteOf<its model>.
class Site : public Widget {
 public:
  using State = BuildingNode::State;
  // The countdown to the red dot, which appears when the first of all upgrades ends.
  static constexpr const char* kWorksEvent = "filedtime";

  Site(StadiumSceneModify& grounds, Building building);
  bool init() override;
  void onEnter() override;

  const BuildingKind& kind() const { return kind_; }
  // The panel is no child of this node, since it is drawn above all buildings.
  const Ref<BuildingPanel>& panel() const { return panel_; }
  int level() const { return level_; }
  bool isUpgrading() const { return works_ != Works::None; }
  long long secondsLeft() const;
  State state() const;

  // Reads this building's part of the response for all buildings.
  virtual void takeGrounds(const StadiumModel& grounds) = 0;
  void redraw() { node_->updateBuilding(level_, state()); }

 protected:
  using Operation = bool (BuildingModel::*)(Call<>);
  using Answer = void (Site::*)(BuildingModel&);
  virtual bool send(Operation operation, Answer answer) = 0;
  virtual bool isWaiting() const = 0;

  // ---- where buildings differ
  virtual bool isOpen() const;  // whether the first level can be built
  // Collects what is ready when the building is tapped; returns false if the panel should open instead.
  virtual bool collects() { return false; }
  virtual bool refusesTap() { return false; }
  virtual bool mayUpgrade() { return true; }
  virtual bool mayEnter() { return true; }
  virtual void collect() {}                       // called by the panel's button
  virtual void readSync(const BuildingModel&) {}  // reads further values from the response with the building's state
  virtual void upgradeStarted() {}
  virtual void upgradeRefused(const BaseModel& model);
  virtual void upgradeEnded() {}  // after its time, a payment or a cancellation
  virtual void levelChanged() {}

  void take(const BuildingState& state);
  void openPop(BuildingPop::Face face);
  void upgrade();

  StadiumSceneModify& grounds_;

 private:
  enum class Works { None, Running, Finishing };  // Finishing: the time is up, and a request for the new state was sent

  bool isBusy() const { return isWaiting() || question_.waiting(); }
  void onBuilding();
  void onPanel(BuildingPanel::Deed deed);
  void onUpgraded(BuildingModel& model);
  void askToFinish();
  void finish();
  void onFinished(BuildingModel& model);
  void cancel();
  void onCancelled(StadiumModel& model);
  void enter();
  void onEnterAllowed();
  void startCountdown(long long seconds);
  void showTime();
  void tick();
  void sync();
  void onSynced(BuildingModel& model);
  void endWorks(int level);
  void setLevel(int level);

  const BuildingKind& kind_;
  const int topLevel_;
  int level_ = 0;
  bool known_ = false;  // whether the server has sent the state; before that the building cannot be built
  Works works_ = Works::None;
  long long endsAt_ = 0, wholeSeconds_ = 0;  // of the upgrade: its end on the server's clock, and its full duration
  BuildingNode* node_ = nullptr;
  Ref<BuildingPanel> panel_;
  Weak<BuildingPop> pop_;
  Pending<StadiumModel> question_;
};

template <class Model>
class SiteOf : public Site {
 public:
  using Site::Site;

 protected:
  bool send(Operation operation, Answer answer) override { return model_.send(this, answer, operation); }
  bool isWaiting() const override { return model_.waiting(); }

  Pending<Model> model_;
};
