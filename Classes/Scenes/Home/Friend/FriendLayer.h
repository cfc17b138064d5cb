/*
 * Keeps the number of the page to open first until init() builds the tabs.
 */
#pragma once
#include "Scenes/Common/Pages/PlainTabs.h"

class FriendLayer : public PlainTabs {
 public:
  /* The values run on from 100, so kBlackList is 102. */
  enum Page { kFriends = 100, kFind, kBlackList };
  explicit FriendLayer(int page = kFriends) : first_(page) {}
  bool init() override;

 private:
  const int first_;
};
