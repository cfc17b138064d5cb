#pragma once
#include <span>

#include "Base/TextTable.h"

// Where the "go" button of a goal or a task leads, by the number in its record. Goals (jumpByGuide) and tasks
// (jumpByTask) have separate numberings. A screen with exceptions passes its own rows, which are searched first:
//   constexpr Jump kHelpJumps[] = {Jump::tab(2, 3), Jump::over(27, "PeakLayer"), Jump::nothing(28).upTo(32),
//                                  Jump::over(35, "LegendStoryLayer").fromLevel(45), Jump::over(35, "SocietyLayer")};
//   jumpByGuide(row.getJumpTo(), kHelpJumps);
// The first row that has the number, and whose conditions are met, is used.
struct Jump {
  enum Way { Nothing, Tab, Turn, Over, InPlace, Toast, Back };

  static constexpr Jump tab(int number, int tab) { return {number, number, Tab, "", tab}; }
  // Shows another page of the open hub.
  static constexpr Jump turn(int number, const char* page) { return {number, number, Turn, page}; }
  // Opens a screen by its door (Control/Doors.h), over the present screen or in its place.
  static constexpr Jump over(int number, const char* door, int argument = 0) {
    return {number, number, Over, door, argument};
  }
  static constexpr Jump inPlace(int number, const char* door, int argument = 0) {
    return {number, number, InPlace, door, argument};
  }
  static constexpr Jump toast(int number, TextTable table, const char* key) {
    return {number, number, Toast, key, 0, table};
  }
  static constexpr Jump back(int number) { return {number, number, Back}; }  // closes the present screen
  static constexpr Jump nothing(int number) { return {number, number, Nothing}; }

  constexpr Jump upTo(int number) const { return with(&Jump::last, number); }
  constexpr Jump fromLevel(int least) const { return with(&Jump::level, least); }
  constexpr Jump fromStadium(int least) const { return with(&Jump::stadium, least); }
  constexpr Jump during(int activityType) const { return with(&Jump::activity, activityType); }

  int first, last;
  Way way;
  const char* name = "";
  int argument = 0;
  TextTable table{""};
  int level = 0, stadium = 0, activity = 0;

 private:
  constexpr Jump with(int Jump::*field, int value) const {
    Jump changed = *this;
    changed.*field = value;
    return changed;
  }
};

void jumpByGuide(int number, std::span<const Jump> own = {});  // an unknown number does nothing
void jumpByTask(int number, std::span<const Jump> own = {});   // an unknown number closes the present screen

// Returns whether the team has the level for a task; if not, a toast says so. Some lists check this before they jump.
bool hasLevelForTask(int number);
