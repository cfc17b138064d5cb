#pragma once

// Marks unfinished work that would be lost if the screen were reloaded (left the stage and entered it again): a game
// against the clock, unsaved changes. Until it is finished, the screen is not reloaded automatically
// (Scenes/Home/HomeScreen/Refresher.h).
struct Unfinished {
  virtual ~Unfinished() = default;
  virtual bool isUnfinished() const { return true; }
  // Returns whether a late response to the page's own question has to wait as well, because it would undo the work.
  // Override it with false if the player needs that response to finish his work.
  virtual bool isUndoneByAnswer() const { return isUnfinished(); }
};

// Marks a selection that takes several taps. It also keeps the screen from being reloaded, except after the response to
// an order was lost: the order may have used the selection.
struct Choices : Unfinished {
  bool isUnfinished() const override = 0;
};
