#pragma once
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Stadium/BuildingPanel.h"
#include "Scenes/Grounds/Stadium/BuildingPop.h"

class StadiumSceneModify;

// A building's place on the grounds, with all that happens there: its panel and its pop, the upgrade with its
// countdown, finishing for diamonds, cancelling, and going in. Each building derives from SiteOf<its model>.
class Site : public Widget {
 public:
  using State = BuildingNode::State;
  static constexpr const char* kWorksEvent = "filedtime";  // one red dot for all: it ends with the first that ends

  Site(StadiumSceneModify& grounds, Building building);
  bool init() override;
  void onEnter() override;

  const BuildingKind& kind() const { return kind_; }
  const Ref<BuildingPanel>& panel() const { return panel_; }  // lies above all buildings, so it is no child of this
  int level() const { return level_; }
  bool isUpgrading() const { return works_ != Works::None; }
  long long secondsLeft() const;
  State state() const;

  virtual void takeGrounds(const StadiumModel& grounds) = 0;  // its part of the answer for all buildings
  void redraw() { node_->updateBuilding(level_, state()); }

 protected:
  using Operation = bool (BuildingModel::*)(Call<>);
  using Answer = void (Site::*)(BuildingModel&);
  virtual bool send(Operation operation, Answer answer) = 0;
  virtual bool isWaiting() const = 0;

  // ---- where buildings differ
  virtual bool isOpen() const;               // for its first level
  virtual bool collects() { return false; }  // a tap takes what is ready, in place of the panel
  virtual bool refusesTap() { return false; }
  virtual bool mayUpgrade() { return true; }
  virtual bool mayEnter() { return true; }
  virtual void collect() {}                       // the panel's button
  virtual void readSync(const BuildingModel&) {}  // what else the answer about its state tells
  virtual void upgradeStarted() {}
  virtual void upgradeRefused(const BaseModel& model);
  virtual void upgradeEnded() {}  // by its time, for diamonds or cancelled
  virtual void levelChanged() {}

  void take(const BuildingState& state);
  void openPop(BuildingPop::Face face);
  void upgrade();

  StadiumSceneModify& grounds_;

 private:
  enum class Works { None, Running, Finishing };  // finishing: the time is up, and the server has been asked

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
  bool known_ = false;  // until the server has told it, nothing is offered for building
  Works works_ = Works::None;
  long long endsAt_ = 0, wholeSeconds_ = 0;  // of the upgrade; its end on the server's clock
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
