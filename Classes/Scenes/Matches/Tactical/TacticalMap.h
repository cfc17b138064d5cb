#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Model/Matches/Tactical/TacticalPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class Armature;
class CommonTimer;
class ScrollView;
class TouchCover;

// What both maps of the tactical campaign have in common: the hero with his morale, the countdown, the buttons, what
// the events of the blocks offer, and the way from a match over its statistics to the reward.
class TacticalMap : public SubLayer {
 public:
  using Blocks = Dictionary<TacticalMapBlockVo>;
  using Strongholds = Dictionary<TacticalStrongholdVo>;  // and who holds them, by block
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
  Widget& layer() const { return *layer_; }  // what is scrolled; blocks and hero stand on it
  ScrollView& scroll() const { return *scroll_; }

  // ---- the hero
  void putHero(Vec block);                           // he stands there
  void runHero(Vec block, const Call<Node*>& then);  // half a second
  void stopHero();                                   // where he has got to
  void showMorale();

  // ---- the time
  void startTime();  // of a map's answer
  void updateTime();
  virtual std::string timeCaption() const = 0;

  // ---- events
  struct Reach {
    bool can = false;   // the hero may take it, or has a way to it
    bool far = false;   // he has to go there first
    bool afar = false;  // it is only looked at
  };
  void showEvent(TacticalMapBlockVo& block, const Reach& reach);
  void confirmState(TacticalMapBlockVo& block);
  void previewPrize(int block);
  virtual void choose(int option) = 0;  // what a pop or the screen of states was answered with
  bool sendEvent(TacticalMapBlockVo& block, int option, bool quiet = false);
  virtual void accepted(TacticalMapBlockVo& block, const TacticalMatchInfoVo& now) = 0;
  virtual void refused() {}
  virtual void walk() = 0;  // to the block whose event is over

  // ---- matches
  void startMatch(int block);
  bool comesFromMatch() const { return return_ == kAfterMatch; }                     // before onEnter()
  virtual void played(TacticalMapBlockVo& block, const TacticalResult& result) = 0;  // the answer; the match follows
  virtual void notPlayed(TacticalMapBlockVo& /*block*/, const TacticalPveModel&) {}

  // ---- purchases
  void buyMorale(int autoAdd);
  virtual void bought() { showMorale(); }

  Blocks blocks_;
  Dictionary<TacticalEventVo> events_;  // by type
  Strongholds strongholds_;
  Ref<TacticalMatchInfoVo> info_ = make<TacticalMatchInfoVo>();
  Ref<TacticalMapBlockVo> asked_;  // whose event the player is looking at
  Widget* root_ = nullptr;
  Armature* hero_ = nullptr;
  TouchCover* cover_ = nullptr;
  Pending<TacticalAdvanceModle> request_;

 private:
  enum Return { kNothing, kWalk, kAfterMatch };  // what follows when the map is entered again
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
  Ref<TacticalMapBlockVo> sent_, attacked_;  // whom the request and the match are about
  Dictionary<PlayerInstanceVo> injured_, booked_;
};
