#pragma once
#include <string>

namespace painter {

// A PNG file of premultiplied ARGB pixels, quickly rather than tightly packed.
std::string png(const unsigned char* pixels, int width, int height, int stride);

}  // namespace painter
