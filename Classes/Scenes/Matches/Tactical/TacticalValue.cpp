/*
 * Lays a shortened number out around the node's own origin, in parts drawn at half size. The
 * constructor splits the text into whole digits, decimals and unit, then works outwards: left and
 * right hold the edges of what is already placed, and the next pictures are set against them.
 */
#include "Scenes/Matches/Tactical/TacticalValue.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Util/Helpers/Util.h"
#include "engine/draw/label.h"
#include "engine/draw/sprite.h"

TacticalValue::TacticalValue(long long value) {
  constexpr float kScale = 0.5f, kGap = 2;
  std::string text = Util::shortNumber(value), unit;
  // The unit is a picture of its own, so it must leave the text before the digits are drawn:
  // "12.34k" becomes "12.34" and "k".
  if (text.back() == 'k' || text.back() == 'm') unit = text.back(), text.pop_back();
  const size_t point = text.find('.');
  const auto shownWidth = [](const Node& node) { return node.width() * kScale; };
  const auto put = [&](const Ref<Node>& node, float x, float y, float anchor) {
    node->setAnchor(anchor, 0.5f);
    node->setScale(kScale);
    return add(node, x, y);
  };
  const auto digits = [](const std::string& all) { return make<AtlasLabel>(all, "qdjz_num.png", 17.0f, 26.0f); };
  float left = 0, right = 0;
  if (point == text.npos) {
    const float half = shownWidth(*put(digits(text), 0, 0, 0.5f)) / 2;
    left = -half, right = half;
  } else {
    // For "12.34", "12" ends 2 left of the origin and "34" starts 2 right of it; the point sits
    // between them.
    left = -kGap - shownWidth(*put(digits(text.substr(0, point)), -kGap, 0, 1));
    right = kGap + shownWidth(*put(digits(text.substr(point + 1)), kGap, 0, 0));
    put(make<Sprite>("tactical_dian.png"), 0, -5, 0.5f);
  }
  put(make<Sprite>("tactical_qdjzZi.png"), left, 0, 1);
  if (!unit.empty()) {
    // "12.3" has size 4 and its point at 2; the difference of 2 means one decimal.
    const bool oneDecimal = point != text.npos && text.size() - point == 2;
    const float lower = unit == "m" || oneDecimal ? 2 : 1;
    right += shownWidth(*put(make<Sprite>("tactical_" + unit + ".png"), right, -lower, 0));
  }
  put(make<Sprite>("diamond.png"), right + kGap, 0, 0);
}
