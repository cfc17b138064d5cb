#pragma once
#include "engine/draw/canvas.h"
#include "engine/draw/picture.h"
#include "engine/scene/node.h"

// A node that shows a picture. Its anchor is its centre. Without a picture it is an empty container of size 0.
class Sprite : public Node {
 public:
  Sprite();
  explicit Sprite(std::string_view fileOrFrame);
  explicit Sprite(Ref<Picture> picture);

  bool hasPicture() const override { return bool(picture_); }
  Picture* picture() const { return picture_.get(); }
  // Shows another picture in the size of the old one; a sprite without a picture gets the size of the new one. An
  // unknown name changes nothing.
  bool load(std::string_view fileOrFrame);
  void setPicture(Ref<Picture> picture);
  void setPictureAndSize(Ref<Picture> picture);
  // Shows only a part of the picture, in points from its upper left corner, and gives the node the size of the part.
  // Where the part is outside the picture, it stays empty.
  void setPart(const Rect& part);
  const Rect& part() const { return part_; }
  void setFlip(bool x, bool y);
  bool flippedY() const { return flipY_; }
  void setGrey(bool grey) override { shade_ = grey ? Canvas::Shade::Grey : Canvas::Shade::Plain; }
  void draw(Canvas& canvas) override;
  // Draws only a part of the sprite, at its usual position. "share" is 0 to 1, from the lower left corner.
  void drawShare(Canvas& canvas, const Rect& share, Color tint) const;

 protected:
  Ref<Picture> picture_;
  Rect part_;
  Canvas::Shade shade_ = Canvas::Shade::Tinted;
  bool flipX_ = false, flipY_ = false;
};

// A picture whose corners keep their size while its middle is stretched.
class NineSlice : public Node {
 public:
  NineSlice() : NineSlice("") {}
  // "middle": the part to stretch, in points from the upper left corner; empty: equal thirds.
  explicit NineSlice(std::string_view fileOrFrame, const Rect& middle = {});
  NineSlice(std::string_view fileOrFrame, const Rect& part, const Rect& middle);
  bool hasPicture() const override { return bool(picture_); }
  Size naturalSize() const { return {part_.width, part_.height}; }
  // Keeps the size of the node, or sets that of the picture if it had none before.
  bool load(std::string_view fileOrFrame);
  void setMiddle(const Rect& middle) { middle_ = middle; }
  void setGrey(bool grey) override { shade_ = grey ? Canvas::Shade::Grey : Canvas::Shade::Plain; }
  void draw(Canvas& canvas) override;

 private:
  Ref<Picture> picture_;
  Rect part_, middle_;
  Canvas::Shade shade_ = Canvas::Shade::Tinted;
};

// Shows a percentage of its sprite, for bars and opening curtains.
class ProgressBar : public Node {
 public:
  explicit ProgressBar(Ref<Sprite> sprite = {});
  void setSprite(Ref<Sprite> sprite);
  Sprite* sprite() const { return sprite_.get(); }
  void setPercent(float percent);  // 0 to 100
  float percent() const { return percent_; }
  // Sets where the shown part begins, and along which axes it grows: (0, .5), (1, 0) to the right; (1, .5), (1, 0) to
  // the left; (.5, .5), (0, 1) up and down from the middle.
  void setGrowth(Vec from, Vec axes) { from_ = from, axes_ = axes; }
  void draw(Canvas& canvas) override;

 private:
  Ref<Sprite> sprite_;
  float percent_ = 0;
  Vec from_{0, 0.5f}, axes_{1, 0};
};

// Draws lines and shapes. They stay until clear() is called.
class DrawNode : public Node {
 public:
  void clear() { shapes_.clear(); }
  void polygon(std::vector<Vec> corners, Color color, float border = 0, Color borderColor = {});
  void segment(Vec from, Vec to, float radius, Color color);
  void dot(Vec place, float radius, Color color);
  void rectangle(const Rect& area, Color color);
  void draw(Canvas& canvas) override;

 private:
  struct Shape {
    std::vector<Vec> corners, triangles;
    Color color;
  };
  std::vector<Shape> shapes_;
};
