/*
 * Reads a number from an input box, and complains about a text that is not one.
 */
#include "Scenes/Common/Pops/TypedCount.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

std::optional<int> typedCount(const EditBox& box) {
  const std::optional<int> count = box.number();
  if (!count && !box.code().empty()) CommonTip::show(texts::reinforce("cardDebrisSaleTips4"));
  return count;
}
