/*
 * Shows a waiting sign above the running scene and keeps input from what lies below. show()
 * creates the sign and adds it on top; init() then starts the touches and the timer that turns the
 * spinner. A change of text, icon or shape ends in relayout(), which places the children and
 * stores the panel size that draw() uses. The spinner or the icon is shown, not both, and icon_
 * decides which.
 */
#include "Control/GmProgressHUD.h"

#include <algorithm>
#include <climits>
#include <cmath>

#include "engine/draw/canvas.h"
#include "engine/scene/backkey.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

namespace {

constexpr float kMargin = 20, kGap = 8, kRadius = 15, kStep = 0.08f;

// Creates the spinner: twelve spokes, each a little brighter than the one before.
Ref<Node> makeSpinner() {
  auto spinner = make<DrawNode>();
  spinner->setSize(37, 37);
  spinner->setAnchor(0.5f, 0.5f);
  for (int i = 0; i < 12; ++i) {
    const float angle = static_cast<float>(i) * 3.14159265f / 6;
    const Vec delta{std::sin(angle), std::cos(angle)}, middle{18.5f, 18.5f};
    // The opacity runs from 60 to 60 + 11 * 17 = 247, which still fits into a uint8_t.
    spinner->segment(middle + delta * 9, middle + delta * 16, 1.6f, {255, 255, 255, static_cast<uint8_t>(60 + i * 17)});
  }
  return spinner;
}

// Returns 40 points, ten for each corner in steps of 10 degrees. The centres must stay in this
// order, as corner 0 covers 0 to 90 degrees, corner 1 the next 90 and so on; otherwise the outline
// would cross itself.
std::vector<Vec> roundRect(const Rect& area, float radius) {
  std::vector<Vec> corners;
  const Vec centres[] = {{area.x + area.width - radius, area.y + area.height - radius},
                         {area.x + area.width - radius, area.y + radius},
                         {area.x + radius, area.y + radius},
                         {area.x + radius, area.y + area.height - radius}};
  for (int corner = 0; corner < 4; ++corner)
    for (int step = 0; step <= 9; ++step) {
      const float angle = (static_cast<float>(corner) * 90 + static_cast<float>(step) * 10) * 3.14159265f / 180;
      corners.push_back(centres[corner] + Vec{std::sin(angle), std::cos(angle)} * radius);
    }
  return corners;
}

}  // namespace

// Without a running scene the sign is still returned, but it is not added anywhere.
Ref<GmProgressHUD> GmProgressHUD::show(const std::string& message) {
  auto hud = make<GmProgressHUD>(message);
  if (Scene* scene = stage::running()) scene->add(hud, Vec{}, INT_MAX);
  return hud;
}

GmProgressHUD::GmProgressHUD(const std::string& message)
    : ColorLayer(Color{0, 0, 0, 0}), spinner_(makeSpinner()), label_(add(make<Label>(message, 28.0f))) {}

bool GmProgressHUD::init() {
  label_->setAnchor(0.5f, 0.5f);
  add(spinner_);
  relayout();
  takeTouches(-INT_MAX);
  schedule(&GmProgressHUD::turn);
  return true;
}

void GmProgressHUD::onExit() {
  taps::answered();
  ColorLayer::onExit();
}

void GmProgressHUD::setMessage(const std::string& message) {
  label_->setText(message);
  relayout();
}

void GmProgressHUD::setIcon(const Ref<Sprite>& icon) {
  if (icon_) icon_->remove();
  icon_ = icon;
  // Removed in both cases, so that a second call with null does not add the spinner twice.
  // spinner_ keeps it alive meanwhile.
  spinner_->remove();
  if (icon)
    add(icon);
  else
    add(spinner_);
  relayout();
}

void GmProgressHUD::setForceSquare(bool square) {
  square_ = square;
  relayout();
}

void GmProgressHUD::setDimColor(Color color) {
  setColor(color);
  setOpacity(color.a);
}

void GmProgressHUD::relayout() {
  Node& shown = icon_ ? static_cast<Node&>(*icon_) : *spinner_;
  float height = shown.height() + label_->height() + kGap;
  panel_ = {std::max(shown.width(), label_->width()) + 2 * kMargin, height + 2 * kMargin};
  // The square is as high as the panel is wide, and the free height is split into three equal
  // parts. With a spinner 37 high, a label of 100 x 30 and a panel 140 wide, (140 - 67) / 3 = 24.3
  // goes above, between and below them.
  if (square_ && panel_.width > panel_.height)
    height = shown.height() + label_->height() + (panel_.width - shown.height() - label_->height()) / 3;
  const Vec middle = size().middle();
  label_->setPosition(middle + Vec{0, (label_->height() - height) / 2});
  shown.setPosition(middle + Vec{0, (height - shown.height()) / 2});
}

void GmProgressHUD::turn(float seconds) {
  // A long frame makes several steps and keeps the rest: 0.2 seconds give two steps and leave
  // 0.04. The time is used up under an icon too, so the spinner does not race when it returns.
  for (elapsed_ += seconds; elapsed_ > kStep; elapsed_ -= kStep)
    if (!icon_) spinner_->setRotation(std::fmod(spinner_->rotation() + 30, 360.0f));
}

void GmProgressHUD::visit(Canvas& canvas) {
  // A toast that stays does not hide the sign: the player would not see that the game waits.
  const auto isPassingToast = [](const Ref<Node>& node) {
    return node->isVisible() && node->hasActions() && as<Toast>(node.get());
  };
  if (std::ranges::none_of(parent()->children(), isPassingToast)) ColorLayer::visit(canvas);
}

void GmProgressHUD::draw(Canvas& canvas) {
  ColorLayer::draw(canvas);
  const float side = std::max(panel_.width, panel_.height);
  const Size shown = square_ ? Size{side, side} : panel_;
  const Vec corner = size().middle() - shown.middle();
  canvas.fan(roundRect({corner.x, corner.y, shown.width, shown.height}, kRadius), panelColor_);
}

bool GmProgressHUD::touchBegan(const Touch&) {
  if (!cancellable_) return true;
  hide();
  return false;
}

bool GmProgressHUD::backKey() {
  if (!takesTouches()) return false;
  if (cancellable_) {
    // Must come before pressBackKey(), or the repeated key would reach this sign again.
    hide();
    pressBackKey();  // the key also works on what is below the sign, as a touch does
  }
  return true;
}
