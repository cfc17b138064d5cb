#pragma once
#include "Base/Texts.h"
#include "Data/Players/PlayerDataItem.h"
#include "engine/base/text.h"

// Whether an event of this type raises or lowers an attribute in a part of the lineup.
inline bool isHaomenEffect(int type) { return type == 1 || type == 2; }
inline std::string haomenEffectText(int position, int attribute) {
  return texts::match(formatted("hmEventAddPos%d", position)) + PlayerDataItem::getInstance()->nameOf(attribute);
}
inline std::string haomenEffectMark(int type) { return formatted("hm_event_status%d.png", type); }
