/*
 * Small helpers that turn keys into youth academy texts and show them as tips or questions.
 */
#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

namespace teens {

inline std::string gradeText(int growth) { return texts::teens(formatted("gear_%d", growth)); }
inline void tell(const std::string& key) { CommonTip::show(texts::teens(key)); }
inline void ask(const std::string& key, const PopCallback& yes, Align align = Align::Center) {
  // show may return no pop, so the offset is set only if there is one.
  if (auto* question = CsCommonPop::show("", texts::teens(key), yes, align)) question->setDescLabelOffset({0, 30});
}

}  // namespace teens
