#pragma once
#include "engine/ui/widgets.h"

// The place of a chosen clerk on a panel: a frame that holds the sign "add" while it is empty.
class ClerkHead {
 public:
  ClerkHead() = default;
  explicit ClerkHead(ImageView& frame);
  void show(int clerkId);  // below 1: nobody. One whom the club does not have leaves the frame bare

 private:
  ImageView* frame_ = nullptr;
  Node* item_ = nullptr;
};
