#pragma once
#include <optional>

#include "engine/scene/node.h"

// Describes a Carousel: items on a track that the player drags. One item comes to rest in front, at the carousel's
// position, and is the largest.
//   constexpr CarouselKind kCups{.track = CarouselKind::Ellipse, .area = {560, 380}, .radii = {280, 5},
//                                .smallest = 0.6f, .reach = 280, .flicks = true};
//   cups_ = add(make<Carousel>(kCups), 320, y);
//   cups_->onRest = {this, &SummitLayer::showLevel};  // void showLevel(size_t index)
//   cups_->setItems(cups);
//   cups_->glideTo(ownLevel - 1);
// The items are placed by their anchor, and need not take touches.
struct CarouselKind {
  enum Track {
    Row,
    Ring,
    Ellipse
  } track = Row;   // Row: has two ends. Ring: endless. Ellipse: endless; its rear half moves the other way
  Size area;       // size of the area that takes touches
  Vec areaAt{};    // centre of that area, from the carousel's position
  float step = 0;  // distance between items; not for an ellipse, which spreads them evenly
  Vec radii{};     // half width and half height of the ellipse
  float largest = 1, smallest = 1, reach = 1;  // scale of the front item, and of items at the distance "reach" from it
  float glide = 1 / 3.0f;                      // share of the remaining distance that the track moves in 1/60 second
  bool flicks = false;    // true: a swipe turns by at least one item, a faster one by more; false: to the nearest item
  bool balanced = false;  // a ring shows half of its items on the left, instead of only one
};

// The node with the items; the comment of CarouselKind has an example.
class Carousel : public Node {
 public:
  explicit Carousel(const CarouselKind& kind);
  void setItems(std::vector<Ref<Node>> items, size_t front = 0);
  size_t count() const { return items_.size(); }
  Node& item(size_t index) const { return *items_[index]; }
  size_t front() const;
  size_t goal() const;  // the item that will be in front when the track rests

  // Both call onRest at the end, even if the item is already in front.
  void glideTo(size_t index);  // turns to the side on which the item is shown; does nothing if there is no such item
  void turn(int places);       // for arrows: 1 turns to the next item, -1 to the previous one

  Call<size_t> onRest;
  Call<size_t> onTap;   // gets the tapped item; if it is not set, a tap brings the item to the front
  Call<size_t> onMove;  // called at each movement, with the item in front

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;
  bool isDragging() const override { return dragging_; }

 private:
  float length() const { return step_ * static_cast<float>(items_.size()); }
  float fromFront(size_t index) const;  // distance along the track
  Vec placeAt(float along) const;
  void moveTo(float turned);
  void glideToPlace(float places);
  void glideOn(float seconds);
  float nearestPlace() const;
  size_t itemAt(float place) const;
  int flickedPlaces(float delta) const;
  void tapAt(Vec world);

  CarouselKind kind_;
  std::vector<Ref<Node>> items_;
  float step_ = 1;
  float turned_ = 0;  // distance that the track has moved to the left since item 0 was in front
  std::optional<float> goal_;
  long long pressedAt_ = 0;
  bool dragging_ = false, interrupted_ = false;
};
