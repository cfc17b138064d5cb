#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Model/Matches/Tactical/TacticalPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class Armature;
class CommonTimer;
class ScrollView;
class TouchCover;

// Base of both maps of the tactical campaign: the hero with his morale, the countdown, the buttons, the events of the
// blocks, and after a match its statistics and the reward.
class TacticalMap : public SubLayer {
 public:
  using Blocks = Dictionary<TacticalMapBlockVo>;
  using Strongholds = Dictionary<TacticalStrongholdVo>;  // by block id, with the clubs that hold them
  enum Event {
    kPlain = 0,
    kOpponent = 2,
    kTactics,
    kRent,
    kState,
    kCheerleaders,
    kInfirmary,
    kAppeal,
    kBoss,
    kPrize,
    kFortress,
    kStronghold,
    kObstacle,
    kRest = 15
  };
  void onEnter() override;

 protected:
  struct Look {
    const char* layout;
    int map, rule;
  };
  void setUpMap(const Look& look);
  Widget& layer() const { return *layer_; }  // the scrolled node, to which blocks and hero are added
  ScrollView& scroll() const { return *scroll_; }

  // ---- the hero
  void putHero(Vec block);                           // places the hero on a block
  void runHero(Vec block, const Call<Node*>& then);  // moves the hero to a block in half a second
  void stopHero();                                   // the hero stops at his present position
  void showMorale();

  // ---- the time
  void startTime();  // starts the countdown of info_
  void updateTime();
  virtual std::string timeCaption() const = 0;

  // ---- events
  struct Reach {
    bool can = false;   // the hero may take the event, or has a way to it
    bool far = false;   // the hero has to go there first
    bool afar = false;  // the event can only be looked at
  };
  void showEvent(TacticalMapBlockVo& block, const Reach& reach);
  void confirmState(TacticalMapBlockVo& block);
  void previewPrize(int block);
  virtual void choose(int option) = 0;  // called with the user's choice in a pop or on the screen of states
  bool sendEvent(TacticalMapBlockVo& block, int option, bool quiet = false);
  virtual void accepted(TacticalMapBlockVo& block, const TacticalMatchInfoVo& now) = 0;
  virtual void refused() {}
  virtual void walk() = 0;  // moves the hero to the block whose event is over

  // ---- matches
  void startMatch(int block);
  bool comesFromMatch() const { return return_ == kAfterMatch; }  // only valid before onEnter()
  // Called with the response, before the match is shown.
  virtual void played(TacticalMapBlockVo& block, const TacticalResult& result) = 0;
  virtual void notPlayed(TacticalMapBlockVo& /*block*/, const TacticalPveModel&) {}

  // ---- purchases
  void buyMorale(int autoAdd);
  virtual void bought() { showMorale(); }

  Blocks blocks_;
  Dictionary<TacticalEventVo> events_;  // by event type
  Strongholds strongholds_;
  Ref<TacticalMatchInfoVo> info_ = make<TacticalMatchInfoVo>();
  Ref<TacticalMapBlockVo> eventBlock_;  // the block whose event the user is looking at
  Widget* root_ = nullptr;
  Armature* hero_ = nullptr;
  TouchCover* cover_ = nullptr;
  Pending<TacticalAdvanceModle> request_;

 private:
  enum Return { kNothing, kWalk, kAfterMatch };  // what has to follow when the user returns to the map
  void addButtons(int rule);
  void fillWindow();
  void showHero(const char* name, Vec place);
  void showStates(const TacticalMapBlockVo& block, int kind, const Reach& reach);
  void onHandled(TacticalAdvanceModle& model);
  void onPreview(TacticalAdvanceModle& model);
  void onMatch(TacticalPveModel& model);
  void chooseReward();
  void onBuyMoraleCb(TacticalAdvanceModle& model);
  void openLineup();
  void openStore();

  bool runs_ = false;
  Widget* layer_ = nullptr;
  ScrollView* scroll_ = nullptr;
  CommonTimer* timer_ = nullptr;
  long long deadline_ = 0;
  Return return_ = kNothing;
  Ref<TacticalMapBlockVo> sent_, attacked_;  // blocks of the open request and of the last match
  Dictionary<PlayerInstanceVo> injured_, booked_;
};
