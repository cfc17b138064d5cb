#pragma once
#include "engine/ui/widgets.h"

// A training item for which the player picks a number to use. A tap adds one; a long press picks as many as are useful.
class TeensPropItem : public ImageView {
 public:
  // "stuck" is called after a touch that has changed nothing.
  TeensPropItem(int propId, int unit, const Call<TeensPropItem*>& stuck);
  bool init() override;
  void setData(int owned, int room, int picked);  // reduces "picked" to the number that is useful

  int owned() const { return owned_; }
  int picked() const { return picked_; }
  long long gain() const { return 1LL * picked_ * unit_; }

 private:
  void began() { before_ = picked_; }
  void calcNumAndExp();
  void onLongClick() { pick(mostOfUse()); }
  void ended();
  void pick(int count);
  int mostOfUse() const;

  const int propId_, unit_;
  const Call<TeensPropItem*> stuck_;
  int owned_ = 0, room_ = 0, picked_ = 1, before_ = 1;
  ImageView *veil_ = nullptr, *plate_ = nullptr;
  TextView* count_ = nullptr;
  PictureTextView* digits_ = nullptr;
};
