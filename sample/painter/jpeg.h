#pragma once
#include <string>

namespace painter {

// A JPEG file of ARGB pixels; "" when some are transparent, which such a file cannot say.
std::string jpeg(const unsigned char* pixels, int width, int height, int stride);

}  // namespace painter
