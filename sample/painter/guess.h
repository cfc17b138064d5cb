#pragma once
#include <string>

#include "sample/painter/picture.h"

namespace painter {

// Sets family, size and caption of a picture that no table lists, based on the words in its name.
void guess(Picture& picture);

// Returns the symbol of an entry, item, badge or figure: that of its table row, or one based on its name.
std::string symbolOf(const Picture& picture);

}  // namespace painter
