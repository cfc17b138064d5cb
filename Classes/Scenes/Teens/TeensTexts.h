/*
 * Fetches texts by key from teens.xml and stadium.xml, and shows those of teens.xml as a tip or a
 * question.
 */
#pragma once
#include "Base/TextKey.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

namespace teens {

inline std::string text(const std::string& key) { return StringHelp::get("teens.xml", key); }
inline std::string groundsText(const std::string& key) { return StringHelp::get("stadium.xml", key); }
inline std::string gradeText(int growth) { return text(format("gear_%d", growth)); }
inline void tell(const std::string& key) { CommonTip::show(text(key)); }
// Passes an empty action, so the caller learns nothing of the answer. If show returns null, no
// label is moved.
inline void ask(const std::string& key, const std::string& yes, Align align = Align::Center) {
  if (auto* question = CsCommonPop::show("", text(key), yes, {}, align)) question->setDescLabelOffset({0, 30});
}

}  // namespace teens
