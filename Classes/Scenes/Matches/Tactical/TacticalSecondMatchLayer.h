#pragma once
#include <optional>

#include "Scenes/Matches/Tactical/TacticalMap.h"
#include "Scenes/Matches/Tactical/TacticalRoads.h"
#include "Util/Team/ServerStamp.h"

class ImageView;
class TacticalBlockField;
class TacticalSecondMapBlock;

// The campaign's second map: 16 x 16 blocks under fog. The hero walks on open road, and sees two steps around him where
// he stops. The map is a main layer, so it keeps its state when it is left. It is loaded again on a new day, and when
// it is entered from outside.
class TacticalSecondMatchLayer : public TacticalMap {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void leftItemCb(Object*) override;

 private:
  // ---- loading
  void loadMapByTime();
  void requestMap();
  void onGetMainInfoCb(TacticalAdvanceModle& model);
  void takeBlocks(const TacticalAdvanceModle& model);
  void updateMap();
  std::string timeCaption() const override;

  // ---- what is shown
  void scaleMap(float scale);
  Vec getPosOffset(int block) const;
  void scrollToHero(float seconds = 0);
  void initChallengeTag();
  void showMoves();
  void updateBlockView(int block);
  void updateBlock(TacticalSecondMapBlock& box);

  // ---- touches and events
  void blockCallback(Widget* box);
  void touched(TacticalSecondMapBlock& box);
  void open(TacticalMapBlockVo& block);
  void walkToRoad();
  void choose(int option) override;
  void awaitWalk(bool waits);
  void showWaiting();
  void accepted(TacticalMapBlockVo& block, const TacticalMatchInfoVo& now) override;
  void refused() override;
  void played(TacticalMapBlockVo& block, const TacticalResult& result) override;
  void notPlayed(TacticalMapBlockVo& block, const TacticalPveModel& model) override;
  void takeHolder(const TacticalResult& result, TacticalMapBlockVo& block);
  void bought() override;
  void buyMoveNum();
  void onBuyMoveNumCb(TacticalAdvanceModle& model);

  // ---- the walk
  void walk() override;
  void reveal();
  void nextStep();
  void heroMoveEndBack();
  void heroStopMoveCallback();

  Dictionary<TacticalSecondMapBlock> boxes_;
  std::optional<TacticalRoads> roads_;
  std::vector<int> path_;  // the next block first
  int heroBlock_ = 0, target_ = 0, loaded_ = 0;
  ServerStamp loadedState_;  // when the map was loaded
  bool knows_ = false, revealed_ = false, awaitsWalk_ = false;
  TacticalBlockField* field_ = nullptr;
  ImageView* mark_ = nullptr;  // shown over the stronghold that the club is fighting for
};
