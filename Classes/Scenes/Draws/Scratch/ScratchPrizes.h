/*
 * Turns a prize type into its text; type 3 uses "scartch_rewad_type3", unknown types give "".
 */
#pragma once
#include "Base/Texts.h"
#include "Model/Draws/Scratch/ActivityScratchModel.h"

inline std::string scratchPrizeName(int type) {
  const bool isKnown = (type >= 0 && type <= 10) || type == kSpecialScratchAward;
  return isKnown ? texts::activity(formatted("scartch_rewad_type%d", type)) : "";
}
