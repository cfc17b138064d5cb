#pragma once
#include <string>

#include "engine/draw/picture.h"

bool writePng(const std::string& path, const Pixels& pixels);  // on any thread
