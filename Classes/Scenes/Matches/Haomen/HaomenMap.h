#pragma once
#include <array>

#include "Model/Matches/Haomen/HaomenRecords.h"
#include "engine/draw/label.h"

// A club on the map. It is shown as won or lost, or with a sign while it is the one to play.
class HaomenClubItem : public Node {
 public:
  explicit HaomenClubItem(int club);
  void setStatus(int status);
  int status() const { return status_; }

 private:
  void showSign();

  int club_, status_ = NewHaomenMatchListVo::kWaiting;
  Sprite *sign_, *icon_;
  Label* name_;
  Sprite *won_, *lost_;
};

// The twelve clubs of the day, with the names "club 1" to "club 12".
class HaomenMap : public Sprite {
 public:
  using Places = std::array<Vec, 12>;
  static constexpr Places kPlaces{{{480, 98},
                                   {164, 324},
                                   {92, 69},
                                   {422, 412},
                                   {104, 381},
                                   {355, 312},
                                   {442, 130},
                                   {356, 199},
                                   {79, 456},
                                   {190, 434},
                                   {145, 530},
                                   {155, 118}}};

  explicit HaomenMap(const Places& places = kPlaces);
  void show(const Dictionary<NewHaomenMatchListVo>& clubs);

 private:
  Dictionary<HaomenClubItem> items_;  // by club number
};
