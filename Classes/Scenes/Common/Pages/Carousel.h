#pragma once
#include <optional>

#include "engine/scene/node.h"

// Items on a track that the player drags; one comes to rest in front, at the carousel's own place, and is the largest.
//   constexpr CarouselKind kCups{.track = CarouselKind::Ellipse, .area = {560, 380}, .radii = {280, 5},
//                                .smallest = 0.6f, .reach = 280, .flicks = true};
//   cups_ = add(make<Carousel>(kCups), 320, y);
//   cups_->onRest = {this, &SummitLayer::showLevel};  // void showLevel(size_t index)
//   cups_->setItems(cups);
//   cups_->glideTo(ownLevel - 1);
// The items are placed by their anchor and need no touches of their own.
struct CarouselKind {
  enum Track {
    Row,
    Ring,
    Ellipse
  } track = Row;                               // with two ends; without; with a half behind, which goes the other way
  Size area;                                   // where it is touched
  Vec areaAt{};                                // the middle of that, from its own place
  float step = 0;                              // from item to item; an ellipse spreads them evenly
  Vec radii{};                                 // of the ellipse
  float largest = 1, smallest = 1, reach = 1;  // the scale falls to "smallest" so far from the front
  float glide = 1 / 3.0f;                      // the share of the way that it goes in a sixtieth of a second
  bool flicks = false;                         // a swipe turns it on, the faster the further; else: to the nearest
  bool balanced = false;                       // a ring keeps half of its items on the left, not one
};

class Carousel : public Node {
 public:
  explicit Carousel(const CarouselKind& kind);
  void setItems(std::vector<Ref<Node>> items, size_t front = 0);
  size_t count() const { return items_.size(); }
  Node& item(size_t index) const { return *items_[index]; }
  size_t front() const;
  size_t goal() const;  // the item that will be in front when they rest

  // These tell onRest when they have arrived, also when the item is in front already.
  void glideTo(size_t index);  // the shorter way; nothing for an index without an item
  void turn(int places);       // for arrows: 1 brings the next item, -1 the one before

  Call<size_t> onRest;
  Call<size_t> onTap;   // without it a tap brings the item to the front
  Call<size_t> onMove;  // at each movement, with the item in front

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;
  bool isDragging() const override { return dragging_; }

 private:
  float length() const { return step_ * static_cast<float>(items_.size()); }
  float fromFront(size_t index) const;  // along the track
  Vec placeAt(float along) const;
  void moveTo(float turned);
  void glideToPlace(float places);
  void glideOn(float seconds);
  float nearestPlace() const;
  size_t itemAt(float place) const;
  int flickedPlaces(float way) const;
  void tapAt(Vec world);

  CarouselKind kind_;
  std::vector<Ref<Node>> items_;
  float step_ = 1;
  float turned_ = 0;  // how far the track has moved to the left since item 0 was in front
  std::optional<float> goal_;
  long long pressedAt_ = 0;
  bool dragging_ = false, interrupted_ = false;
};
