#pragma once
#include <string>

namespace painter {

// Returns a JPEG file of ARGB pixels. Returns "" if some are transparent, which JPEG does not support.
std::string jpeg(const unsigned char* pixels, int width, int height, int stride);

}  // namespace painter
