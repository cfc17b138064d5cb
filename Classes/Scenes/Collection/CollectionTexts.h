/*
 * Reads the collection's texts from guide.xml and fills numbers into those that are formats.
 */
#pragma once
#include "Base/StringHelp.h"
#include "engine/base/text.h"

inline std::string collectionText(const std::string& key) { return StringHelp::get("guide.xml", key); }

inline std::string collectionStarText(int star) { return format(collectionText("player_level"), star); }

inline std::string collectionBonusText(int attribute, int value) {
  /* The attribute selects the format: 3 looks up "esr_pro_add3", which then receives the value. */
  return format(collectionText(format("esr_pro_add%d", attribute)), value);
}
