#pragma once
#include "Model/Home/Delegation/AdClerkModel.h"

inline constexpr int kAnyAdType = 0;

struct ClerkPrice {
  bool canStart = false;
  int diamonds = 0;
  long long cards = 0;
  bool operator==(const ClerkPrice&) const = default;
};

ClerkPrice delegationPrice(const HelpDelUserVo& order, const HelpDelMainVo& state);
ClerkPrice adClerkPrice(const HelpAdUserVo& order, const HelpAdMainVo& state);
// Returns those of a clerk's types ("1-2-3") that the service offers at its level.
std::vector<int> offeredAdTypes(std::string_view clerkTypes, int level);
