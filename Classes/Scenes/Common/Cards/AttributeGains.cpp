/*
 * Computes a player's eight values in display order and shows them in labels that can carry gains
 * and additions. inShownOrder() brings the attribute kinds into a fixed order, so that combined()
 * can add or subtract whole arrays by index and AttributeGains can hand entry i to label i. The
 * marks are children of the value's label, are found again by tag, and are placed by the width
 * that the label has at that moment, so the values must be set before them.
 */
#include "Scenes/Common/Cards/AttributeGains.h"

#include <functional>

#include "Scenes/Common/Labels/AnimatedLabels.h"

namespace {

// Each mark has its own tag, so replacing one leaves the other two in place.
enum GainTag { kPreviewedGain = 1, kFloatingGain, kTrainedAddition };
constexpr float kValueFont = 20, kGainFont = 18;

template <class F>
EightValues combined(EightValues left, const EightValues& right, F operation) {
  std::ranges::transform(left, right, left.begin(), operation);
  return left;
}

// Zero and losses give an empty text, which preview() and playGain() take as "no gain".
std::string gainText(int gain) { return gain > 0 ? formatted("+%d", gain) : ""; }

}  // namespace

EightValues inShownOrder(const power::Kinds<int>& values) {
  EightValues shown;
  std::ranges::transform(power::kShownKinds, shown.begin(), [&](int kind) { return values.of(kind); });
  return shown;
}

EightValues sublimedValues(const PlayerInstanceVo& card) {
  return combined(inShownOrder(power::attributesOf(card)), inShownOrder(power::sublimationOf(card).points),
                  std::plus());
}

EightValues trainedValues(const PlayerInstanceVo& card) {
  return combined(sublimedValues(card), inShownOrder(power::additionsOf(card)), std::plus());
}

EightValues gainsBetween(const PlayerInstanceVo& before, const PlayerInstanceVo& after) {
  return combined(inShownOrder(power::attributesOf(after)), inShownOrder(power::attributesOf(before)), std::minus());
}

GainLabel::GainLabel(const GainLook& look) : Label(look.blank, kValueFont, look.color), gap_(look.gap) {
  setAnchor(0, 0.5f);
}

void GainLabel::putGain(const Ref<Label>& gain, int tag) {
  gain->setAnchor(0, 0.5f);
  add(gain, Vec{width() + gap_, height() / 2}, 0, tag);
}

void GainLabel::preview(const std::string& gain) {
  removeByTag(kPreviewedGain);
  if (!gain.empty()) putGain(make<FadeLabel>(gain, kGainFont, colors::green), kPreviewedGain);
}

void GainLabel::playGain(const std::string& gain) {
  // The old gain goes first, so an empty text also stops one that is still floating.
  removeByTag(kFloatingGain);
  if (gain.empty()) return;
  const auto floating = make<FadeMoveLabel>(gain, kGainFont, colors::green);
  putGain(floating, kFloatingGain);
  floating->play();
}

AttributeGains::Places AttributeGains::rows(float left, const std::array<float, 3>& heights, float step) {
  Places places;
  // Three places fill a row before the next begins: index 7 is in column 1 of row 2, so with left
  // 10 and step 217 its x is 227.
  for (size_t i = 0; i < places.size(); ++i) places[i] = {left + step * static_cast<float>(i % 3), heights[i / 3]};
  return places;
}

AttributeGains::Places AttributeGains::column(float x, const std::array<float, 8>& heights) {
  Places places;
  std::ranges::transform(heights, places.begin(), [x](float y) { return Vec{x, y}; });
  return places;
}

AttributeGains::AttributeGains(const Places& places, const GainLook& look) {
  setName("attributes");
  for (size_t i = 0; i < labels_.size(); ++i) {
    labels_[i] = add(make<GainLabel>(look), places[i]);
    labels_[i]->setName(formatted("attribute %d", i + 1));
  }
}

void AttributeGains::setValues(const EightValues& values) {
  for (size_t i = 0; i < labels_.size(); ++i) labels_[i]->setText(values[i]);
}

void AttributeGains::setAdditions(const EightValues& additions) {
  for (size_t i = 0; i < labels_.size(); ++i) {
    GainLabel& value = *labels_[i];
    // Without this, a second call would draw its text over the first.
    value.removeByTag(kTrainedAddition);
    const auto addition = make<Label>(formatted("(%d)", additions[i]), kValueFont, Color{21, 181, 36});
    value.add(addition, Vec{value.width(), value.height() / 2}, 0, kTrainedAddition)->setAnchor(0, 0.5f);
  }
}

void AttributeGains::preview(const EightValues& gains) {
  for (size_t i = 0; i < labels_.size(); ++i) labels_[i]->preview(gainText(gains[i]));
}

void AttributeGains::playGains(const EightValues& gains) {
  for (size_t i = 0; i < labels_.size(); ++i) labels_[i]->playGain(gainText(gains[i]));
}
