#include "engine/draw/special.h"

#include "engine/draw/store.h"

MaskNode::MaskNode(Ref<Node> mask, bool inverted, float threshold)
    : mask_(std::move(mask)), inverted_(inverted), threshold_(threshold) {}

void MaskNode::setMask(Ref<Node> mask) { mask_ = std::move(mask); }

void MaskNode::visit(Canvas& canvas) {
  if (!isVisible()) return;
  if (!mask_) return Node::visit(canvas);
  canvas.makeMask(inverted_, threshold_);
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

void DrawnPicture::draw(Node& node, Canvas::Into how) {
  Canvas& canvas = graphics::canvas();
  canvas.drawInto(*picture_, how);
  if (node.parent()) canvas.enterSpace(node.parent()->toWorld().inverse());
  node.visit(canvas);
  canvas.drawIntoFrame();
}

void DrawnPicture::paint(Node& node, Canvas::Blend blend) {
  draw(node, blend == Canvas::Blend::Add ? Canvas::Into::Add : Canvas::Into::Cover);
}
void DrawnPicture::erase(Node& node) { draw(node, Canvas::Into::Erase); }

Pixels DrawnPicture::read() const { return PictureStore::readBack(*picture_); }
