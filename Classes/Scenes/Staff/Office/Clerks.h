#pragma once
#include <string>

#include "Scenes/Common/Cards/DisplayRecords.h"

inline constexpr int kOfficeDepartments = 4;
inline constexpr int kClerkDirector = 1, kClerkAssistant = 2;  // the positions of a department
inline constexpr int kClerkElsewhere = 100;  // a clerk in this position or a higher one is busy in another service
inline constexpr const char* kClerkSelectNotify = "ClerkSelectNotify";

Ref<ConfigClerkItem> clerkItemOf(const ClerkInstanceVo& clerk);       // has a copy of the clerk
std::string clerkBonusText(const ClerkInstanceVo& clerk, int level);  // "2.5%" or "25"
int clerkLevelAt(const ClerkInstanceVo& clerk, int position);  // the level that counts for the bonus in this position
// Has to be called after a change in a department. The departments for coaches and for injuries change the players'
// ratings.
void applyDepartment(int department);
