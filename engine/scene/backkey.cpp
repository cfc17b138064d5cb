#include "engine/scene/backkey.h"

#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

namespace {

void gather(Node& node, std::vector<Weak<Node>>& all) {
  if (!node.isVisible()) return;
  const auto& children = node.children();
  for (size_t i = children.size(); i-- > 0;) gather(*children[i], all);
  all.emplace_back(&node);
}

}  // namespace

bool pressBackKey() {
  std::vector<Weak<Node>> front;  // weak, so that a closed screen is destroyed before the one below it enters the stage
  if (Scene* scene = stage::running()) gather(*scene, front);
  const taps::CausedByTap asTap(true);
  return std::ranges::any_of(front, [](const Weak<Node>& one) {
    const Ref<Node> node(one.get());
    return node && node->isOnStage() && node->backKey();
  });
}
