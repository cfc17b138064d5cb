#pragma once

// Marks a page or a pop. If one of its parts could not load its data, the whole page is blocked (Net/QuestionRetry.h).
struct PageOrPop {
  virtual ~PageOrPop() = default;
};

// Marks a node that leads away from a page, such as the back bar. The node and its children work even while the page is
// blocked.
struct WayOut {
  virtual ~WayOut() = default;
};
