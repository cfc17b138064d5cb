#pragma once
#include <string>

namespace painter {

// Returns a PNG file of premultiplied ARGB pixels. It is made quickly, so it is larger than necessary.
std::string png(const unsigned char* pixels, int width, int height, int stride);

}  // namespace painter
