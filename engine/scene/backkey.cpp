#include "engine/scene/backkey.h"

#include "engine/scene/stage.h"

namespace {

void gather(const Node& node, std::vector<Ref<Node>>& all) {
  if (!node.isVisible()) return;
  const auto& children = node.children();
  for (size_t i = children.size(); i-- > 0;) {
    gather(*children[i], all);
    all.push_back(children[i]);
  }
}

}  // namespace

bool pressBackKey() {
  std::vector<Ref<Node>> front;
  if (const Scene* scene = stage::running()) gather(*scene, front);
  return std::ranges::any_of(front, [](const Ref<Node>& node) { return node->isOnStage() && node->backKey(); });
}
