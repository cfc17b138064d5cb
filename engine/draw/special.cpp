/*
 * Covers drawing that needs more than one step: nodes seen through a mask, pictures that are drawn
 * into, and an action that erases such a picture tile by tile. MaskNode draws its mask before its
 * own content. DrawnPicture sends paint and erase through drawInto, which directs the canvas to
 * the picture and then back to the frame. TilesOff uses erase, so it has an effect only on a
 * DrawnPicture.
 */
#include "engine/draw/special.h"

#include "engine/draw/store.h"

MaskNode::MaskNode(Ref<Node> mask, bool inverted, float threshold)
    : mask_(std::move(mask)), inverted_(inverted), threshold_(threshold) {}

void MaskNode::visit(Canvas& canvas) {
  // Returns before makeMask, so that each mask that is begun is also dropped.
  if (!isVisible()) return;
  if (!mask_) return Node::visit(canvas);
  canvas.makeMask(inverted_, threshold_);
  // The mask isn't a child of this node, so its space is entered by hand, and left again before
  // the content is drawn.
  const Transform before = canvas.enterSpace(toWorld());
  mask_->visit(canvas);
  canvas.leaveSpace(before);
  canvas.useMask();
  Node::visit(canvas);
  canvas.dropMask();
}

DrawnPicture::DrawnPicture(int width, int height)
    : Sprite(PictureStore::drawnInto(std::clamp(width, 1, 4096), std::clamp(height, 1, 4096))) {}

void DrawnPicture::clear(Color color) {
  Canvas& canvas = graphics::canvas();
  const Size all = picture_->size();
  for (const Canvas::Into how : {Canvas::Into::Erase, Canvas::Into::Cover}) {
    canvas.drawInto(*picture_, how);
    canvas.fill({0, 0, all.width, all.height}, color);
    canvas.drawIntoFrame();
  }
}

void DrawnPicture::drawInto(Node& node, Canvas::Into how) {
  Canvas& canvas = graphics::canvas();
  canvas.drawInto(*picture_, how);
  // Cancels the transforms of the node's parents, so that its own position counts from the
  // picture's origin.
  if (node.parent()) canvas.enterSpace(node.parent()->toWorld().inverse());
  node.visit(canvas);
  canvas.drawIntoFrame();
}

void DrawnPicture::paint(Node& node, Canvas::Blend blend) {
  drawInto(node, blend == Canvas::Blend::Add ? Canvas::Into::Add : Canvas::Into::Cover);
}
void DrawnPicture::erase(Node& node) { drawInto(node, Canvas::Into::Erase); }

Pixels DrawnPicture::read() const { return PictureStore::readBack(*picture_); }

namespace {

class TilesOff : public Action {
 public:
  TilesOff(float seconds, int columns, int rows)
      : Action(seconds), columns_(std::clamp(columns, 1, 200)), rows_(std::clamp(rows, 1, 200)) {}
  void start(Node& target) override {
    Action::start(target);
    gone_ = 0;
  }
  void update(float part) override {
    auto* picture = as<DrawnPicture>(&target());
    const int count = columns_ * rows_, due = static_cast<int>(static_cast<float>(count) * part);
    // With 80 tiles, a part of 0.25 makes 20 due, and only those not yet gone are drawn. Tiles
    // don't return if the part gets smaller.
    if (!picture || due <= gone_) return;
    const Size all = picture->picture()->size();
    const float width = all.width / static_cast<float>(columns_), height = all.height / static_cast<float>(rows_);
    const auto tiles = make<DrawNode>();
    for (; gone_ < due; ++gone_) {
      // The step has no common divisor with the number of tiles, so it reaches each of them once.
      const auto tile = static_cast<int>(static_cast<long long>(gone_) * kStep % count);
      tiles->rectangle(
          {static_cast<float>(tile % columns_) * width, static_cast<float>(tile / columns_) * height, width, height},
          colors::white);
    }
    picture->erase(*tiles);
  }
  Ref<Action> copy() const override { return make<TilesOff>(seconds(), columns_, rows_); }

 private:
  static constexpr int kStep = 61027;  // a prime above the largest number of tiles
  int columns_, rows_, gone_ = 0;
};

}  // namespace

Ref<Action> turnOffTiles(float seconds, int columns, int rows) { return make<TilesOff>(seconds, columns, rows); }
