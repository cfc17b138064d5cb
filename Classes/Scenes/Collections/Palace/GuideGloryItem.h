/*
 * A sprite for one club that keeps a reference to the club's record.
 */
#pragma once
#include "Model/Collections/Palace/GuideGloryPalaceModel.h"
#include "engine/draw/sprite.h"

class TipItem;

// A club's badge on the palace's carousel.
class GuideGloryItem : public Sprite {
 public:
  explicit GuideGloryItem(const Ref<GuideGloryItemVo>& club);
  // Hands out the shared record for writing, even from a const item.
  GuideGloryItemVo& club() const { return *club_; }
  void updateView();
  void setDark(bool dark);
  void playScaleAni();

 private:
  Ref<GuideGloryItemVo> club_;
  Sprite *badge_, *homeMark_;
  TipItem* tip_;
};
