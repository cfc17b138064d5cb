#pragma once
#include "Scenes/Matches/Tactical/TacticalMap.h"
#include "Util/Team/ServerStamp.h"

class ImageView;
class TacticalMapBlock;

// The campaign's first map: the hero advances row by row, and the event that he takes uses up the rest of its row.
class TacticalMatchLayer : public TacticalMap {
 public:
  bool init() override;
  void onEnter() override;

 private:
  static Vec placeOf(const TacticalMapBlockVo& block);
  void addBlocks();
  void onGetMainInfoCb(TacticalAdvanceModle& model);
  void takeBlocks(const TacticalAdvanceModle& model);
  std::string timeCaption() const override { return ""; }  // the layout has it

  void showBlocks();
  void showArrows();
  void scrollToHero();
  std::vector<TacticalMapBlock*> sameRow(const TacticalMapBlockVo& block) const;
  void clearRow(const TacticalMapBlockVo& block);  // of the events beside it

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
  Ref<TacticalMapBlockVo> stand_;  // the hero's block
  ImageView* arrows_[2] = {};
  ServerStamp told_;  // of what it shows
  bool moved_ = false, rewardWaits_ = false;
  std::vector<TacticalMapBlock*> filling_;  // of the row that he has left
};
