#pragma once

// Something on the screen that a new entry would end or undo: a game against the clock, changes that are not saved. As
// long as it is there, the screen does not enter again by itself.
struct Unfinished {
  virtual ~Unfinished() = default;
  virtual bool isUnfinished() const { return true; }
  // Whether the late answer to a page's question waits for it, too: it would undo it. Not where the page needs what it
  // tells to get on.
  virtual bool isUndoneByAnswer() const { return isUnfinished(); }
};

// Choices of several taps that a new entry would undo. When an answer is lost, they may have been carried out, and the
// screen enters again.
struct Choices : Unfinished {
  bool isUnfinished() const override = 0;
};
