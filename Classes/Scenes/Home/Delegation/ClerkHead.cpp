/*
 * Draws the chosen clerk inside a frame, replacing the picture on every call to show.
 */
#include "Scenes/Home/Delegation/ClerkHead.h"

#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Util/Team/UserData.h"

ClerkHead::ClerkHead(ImageView& frame) : frame_(&frame) {
  frame.load("headbkg.png");
  frame.get<ImageView>("add")->load("add.png");
}

void ClerkHead::show(int clerkId) {
  // The pointer is cleared together with the removal, because the method may return below without
  // a new item and the next call must not remove the old one twice.
  if (item_) std::exchange(item_, nullptr)->remove();
  frame_->get("add")->setVisible(clerkId < 1);
  const ClerkInstanceVo* clerk = user().managerDic.at(clerkId);
  if (!clerk) return;
  auto* item = frame_->addNode(make<ClerkSmallItem>());
  item->setName(formatted("head %d", clerkId));
  item->setConfigData(clerkItemOf(*clerk), false, true);
  item_ = item;
}
