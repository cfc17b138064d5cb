/*
 * Reduces the controls of a screen to places worth tapping, and finds them again later by class,
 * name and position, since nodes do not outlast a reopened screen. Controls are compared by a text
 * made of their kind and pictures. Layers are remembered weakly, to notice when one disappears.
 */
#include "tests/driver/spots.h"

#include <algorithm>
#include <array>
#include <map>
#include <regex>

#include "Control/GmProgressHUD.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "engine/ui/controls.h"

namespace {

void addPictures(const Node& node, std::string& looks) {
  // Must match the whole name: "12.png" is left out, "frame12.png" counts.
  static const std::regex kGoods("[0-9]*[.]png");
  const auto* image = as<ImageView>(&node);
  if (image && image->isVisible() && !std::regex_match(image->pictureName(), kGoods)) looks += image->pictureName();
  for (const Ref<Node>& child : node.children()) addPictures(*child, looks);
}

std::string looksOf(const Node& node) {
  static const std::regex kNumbers("[0-9]+");
  // Without digits 'cell3' and 'cell7' are the same.
  std::string looks = std::regex_replace(kindOf(&node), kNumbers, "");
  addPictures(node, looks);
  return looks;
}

}  // namespace

std::string kindOf(const Node* node) { return node ? seen::className(*node) + " '" + node->name() + "'" : ""; }

std::vector<TapSpot> spotsOf(const std::vector<Node*>& controls, bool all) {
  std::vector<TapSpot> spots;
  std::map<std::string, size_t> alike;
  for (const Node* node : controls) {
    if (as<TouchEffectLayer>(node) || as<TouchCover>(node)) continue;
    const TapSpot spot{kindOf(node), seen::area(*node).middle()};
    // Remembers where the first control of this look is in the result. A later one takes over that
    // place, so the order of the first ones is kept.
    const auto [place, isNew] = alike.emplace(looksOf(*node), spots.size());
    if (isNew || all)
      spots.push_back(spot);
    else
      spots[place->second] = spot;
  }
  return spots;
}

bool isThere(const TapSpot& spot) {
  return std::ranges::any_of(seen::tappable(), [&](const Node* node) {
    return kindOf(node) == spot.kind && seen::area(*node).contains(spot.place);
  });
}

bool closes(const Node& control) {
  // The word may be anywhere in the name, as in "closeBtn".
  return std::ranges::any_of(std::array{"back", "close", "cancel", "quxiao"},
                             [&](const char* word) { return control.name().find(word) != std::string::npos; });
}

std::vector<Weak<Node>> layersShown() {
  std::vector<Weak<Node>> layers;
  for (Node* node : seen::all())
    if (as<Layer>(node) && !as<GmProgressHUD>(node) && !as<TouchEffectLayer>(node)) layers.emplace_back(node);
  return layers;
}

bool hasLeft(const std::vector<Weak<Node>>& layers) {
  // A destroyed layer leaves a null reference, which must be checked before isShown().
  return std::ranges::any_of(layers, [](const Weak<Node>& layer) { return !layer || !layer->isShown(); });
}
