#pragma once
#include "engine/ui/editbox.h"

// What was typed where a number is asked for. None where it is no number; unless nothing was typed, a toast says so.
std::optional<int> typedCount(const EditBox& box);
