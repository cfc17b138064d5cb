#pragma once

// What a player takes for one thing: a page or a pop. Its parts ask for it.
struct PageOrPop {
  virtual ~PageOrPop() = default;
};

// A node that leads away from a page, with all that lies on it: it works also while the page itself can't be used.
struct WayOut {
  virtual ~WayOut() = default;
};
