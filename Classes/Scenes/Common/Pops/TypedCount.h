#pragma once
#include "engine/ui/editbox.h"

// Returns the number that was typed. For other texts it shows a toast and returns nothing; an empty box gives no toast.
std::optional<int> typedCount(const EditBox& box);
