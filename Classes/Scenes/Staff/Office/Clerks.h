#pragma once
#include <string>

#include "Data/Records/DisplayRecords.h"

inline constexpr int kOfficeDepartments = 4;
inline constexpr int kClerkDirector = 1, kClerkAssistant = 2;  // the positions of a department
inline constexpr int kClerkElsewhere = 100;                    // from this position on a clerk is busy in a service
inline constexpr const char* kClerkSelectNotify = "ClerkSelectNotify";

Ref<ConfigClerkItem> clerkItemOf(const ClerkInstanceVo& clerk);       // with a copy
std::string clerkBonusText(const ClerkInstanceVo& clerk, int level);  // "2.5%" or "25"
int clerkLevelAt(const ClerkInstanceVo& clerk, int position);         // at which the bonus counts there
// After a change in a department: those that work on coaches and injuries change the players' ratings.
void applyDepartment(int department);
