#pragma once
#include <string>

#include "sample/painter/picture.h"

namespace painter {

// Family, size and caption of a picture that no table names, from the words in its name.
void guess(Picture& picture);

// The symbol of an entry, item, badge or figure, likewise.
std::string symbolOf(const Picture& picture);

}  // namespace painter
