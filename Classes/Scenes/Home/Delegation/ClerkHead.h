#pragma once
#include "engine/ui/widgets.h"

// The frame on a panel for the picture of a chosen clerk. While no clerk is chosen, the frame shows its part "add".
class ClerkHead {
 public:
  ClerkHead() = default;
  explicit ClerkHead(ImageView& frame);
  void show(int clerkId);  // below 1: no clerk is chosen; a clerk whom the club does not have leaves the frame empty

 private:
  ImageView* frame_ = nullptr;
  Node* item_ = nullptr;
};
