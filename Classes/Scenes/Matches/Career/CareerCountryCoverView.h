#pragma once
#include <vector>

#include "Control/GmControl.h"

class Carousel;

// A country of the world map, placed by its middle. It begins locked.
class CareerCountryItem : public Node {
 public:
  enum Status { Playable = 1, Waiting, Locked };  // Waiting: open, but not in front

  CareerCountryItem(int countryId, std::string name);
  int countryId() const { return tag(); }
  const std::string& countryName() const { return countryName_; }
  Status status() const { return status_; }
  void setStatus(Status status);
  void onTap(const Tap& tap) { button_->onTap(tap); }  // the handler gets the button; its parent is the item

 private:
  std::string countryName_;
  ControlButton* button_;
  Sprite* lock_;
  Status status_ = Locked;
};

// The countries of a continent in a ring, five of them in view, with the name of the country in front. Only that
// country can be entered.
class CareerCountryCoverView : public Node {
 public:
  CareerCountryCoverView();
  void setCountries(const std::vector<Ref<CareerCountryItem>>& countries, size_t front);

  Call<int> onEnterCountry;  // called with the country's id

 private:
  CareerCountryItem& country(size_t index) const;
  void showFront(size_t front);
  void tap(size_t index);

  Panel* window_;
  Label* name_;
  Carousel* ring_ = nullptr;
};
