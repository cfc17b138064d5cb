#pragma once
#include <string>
#include <vector>

#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "engine/ui/widgets.h"

inline std::string attributeName(int kind) { return PlayerDataItem::getInstance()->nameOf(kind); }

// Returns a line such as "射门(2): 射门+5.0%" for each set. Without sets, returns one line that says so.
inline std::vector<std::string> identifyLines(const Dictionary<IdentifySet>& sets) {
  std::vector<std::string> lines;
  for (auto [kind, set] : sets) {
    const std::string name = attributeName(static_cast<int>(kind));
    lines.push_back(formatted("%s(%d): %s+%.1f%%", name, set.count, name, set.percent));
  }
  if (lines.empty()) lines.push_back(texts::reinforce("ei_add_pro_no"));
  return lines;
}
