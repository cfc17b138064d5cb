#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

namespace teens {

inline constexpr TextTable text{"teens.xml"};
inline constexpr TextTable groundsText{"stadium.xml"};
inline std::string gradeText(int growth) { return text(format("gear_%d", growth)); }
inline void tell(const std::string& key) { CommonTip::show(text(key)); }
inline void ask(const std::string& key, const std::string& yes, Align align = Align::Center) {
  if (auto* question = CsCommonPop::show("", text(key), yes, {}, align)) question->setDescLabelOffset({0, 30});
}

}  // namespace teens
