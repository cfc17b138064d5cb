#pragma once
#include "Scenes/Matches/Tactical/TacticalMap.h"
#include "Util/Team/ServerStamp.h"

class ImageView;
class TacticalMapBlock;

// The campaign's first map. The hero advances row by row; when he takes an event, the others in its row are lost.
class TacticalMatchLayer : public TacticalMap {
 public:
  bool init() override;
  void onEnter() override;

 private:
  static Vec placeOf(const TacticalMapBlockVo& block);
  void addBlocks();
  void onGetMainInfoCb(TacticalAdvanceModle& model);
  void takeBlocks(const TacticalAdvanceModle& model);
  std::string timeCaption() const override { return ""; }  // the layout has the caption

  void showBlocks();
  void showArrows();
  void scrollToHero();
  std::vector<TacticalMapBlock*> sameRow(const TacticalMapBlockVo& block) const;
  void clearRow(const TacticalMapBlockVo& block);  // removes the events beside this block

  void blockCallback(Widget* box);
  void choose(int option) override;
  void accepted(TacticalMapBlockVo& block, const TacticalMatchInfoVo& now) override;
  void played(TacticalMapBlockVo& block, const TacticalResult& result) override;
  void restoreMorale();

  void walk() override;
  void heroMoveEndBack();
  void blockHideAni();
  void updateAllBlock();

  Dictionary<TacticalMapBlock> boxes_;
  Ref<TacticalMapBlockVo> stand_;  // the block where the hero is
  ImageView* arrows_[2] = {};
  ServerStamp loadedState_;  // when the map was loaded
  bool moved_ = false, rewardWaits_ = false;
  std::vector<TacticalMapBlock*> filling_;  // blocks of the row that the hero has left
};
