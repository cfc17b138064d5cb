#pragma once
#include <array>

#include "Control/GmControl.h"

// A stage on the map of a country: a button under three stars. It begins locked.
//   auto* item = map->add(make<CareerClubItem>(stage.getIcon(), 0, stage.getName()), place, 0, stage.getId());
//   item->onTap({this, &CountryLayer::choose});  // void choose(Control* button): its parent is the item
class CareerStageItem : public Node {
 public:
  enum Status { Playable = 1, Current, Locked };  // only a playable one takes touches
  static constexpr int kAllStars = 3, kKeepStars = -1;

  static Ref<ControlButton> makeStar(float scale);  // makes a dark star
  void setStarNum(int stars);                       // a star that is lit stays lit
  int starNum() const { return starNum_; }
  virtual void setStatus(Status status);
  Status status() const { return status_; }
  void onTap(const Tap& tap) { button_->onTap(tap); }
  ControlButton* button() const { return button_; }

 protected:
  CareerStageItem(const Ref<ControlButton>& button, int buttonZ, const std::array<Vec, kAllStars>& stars,
                  float starScale);

 private:
  ControlButton* button_;
  std::array<ControlButton*, kAllStars> stars_{};
  int starNum_ = 0;
  Status status_ = Locked;
};

// A club's stage. While it is the current one, a sign shows its name.
class CareerClubItem : public CareerStageItem {
 public:
  CareerClubItem(int imageId, int stars, const std::string& name);
  void setStatus(Status status) override;

 private:
  Node *sign_, *name_;
};

class CareerBossItem : public CareerStageItem {
 public:
  CareerBossItem(int imageId, int stars);
};
