#pragma once

// Something on the screen that a new entry would end or undo: a game against the clock, changes that are not saved. As
// long as it is there, the screen does not enter again by itself.
struct Unfinished {
  virtual ~Unfinished() = default;
  virtual bool isUnfinished() const { return true; }
};
