/*
 * Shows who holds one position of a department and lets the player choose another clerk.
 * updateClerkItem() looks for the holder among the club's clerks, and updateData() shows either
 * the clerk or why there is none. A tap leads through ManagerSelectLayer and chooseItemCallback()
 * to onChosen. The item doesn't change the club's clerks itself, so its owner has to call
 * updateClerkItem() afterwards.
 */
#include "Scenes/Staff/Office/ManagerSelectItem.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Staff/Office/Clerks.h"
#include "Scenes/Staff/Office/ManagerSelectLayer.h"
#include "Scenes/Staff/Office/ThreePartLabel.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

ManagerSelectItem::ManagerSelectItem(int department, int position) : department_(department), position_(position) {
  setName(formatted("position %d", position));
  add(loadLayout("officePosition.json"));
  if (position == kClerkAssistant) get<ImageView>("rank")->load("mana_dpment_zl_img.png");
  Widget* holder = get("holder");
  head_ = holder->addNode(make<ClerkSmallItem>(), -208, 0);
  level_ = holder->addNode(make<ThreePartLabel>(18.0f, colors::orange), 72, 31);
  name_ = holder->addNode(make<ThreePartLabel>(18.0f, colors::white), -135, -6);
  post_ = holder->addNode(make<ThreePartLabel>(18.0f, colors::white), 72, -6);
  bonus_ = holder->addNode(make<ThreePartLabel>(18.0f, colors::green), -135, -34);
}

void ManagerSelectItem::setOpenData(const Ref<ManagerBuildingOpenVo>& open) {
  open_ = open;
  get("head")->onTap(this, &ManagerSelectItem::onHead);
}

void ManagerSelectItem::onEnter() {
  Widget::onEnter();
  updateClerkItem();
}

void ManagerSelectItem::updateClerkItem() {
  const ClerkInstanceVo* holder = nullptr;
  // The pointer leads into the club's dictionary and is used only during this call. The item keeps
  // no more than the id.
  for (auto [id, clerk] : user().managerDic)
    if (clerk.getDepartment() == department_ && clerk.getCurPosition() == position_) holder = &clerk;
  // A closed position is shown without a clerk, even if one is assigned to it.
  updateData(isOpen() ? holder : nullptr);
}

void ManagerSelectItem::updateData(const ClerkInstanceVo* clerk) {
  // 0 means that the position has no clerk.
  clerkId_ = clerk ? clerk->getClerkId() : 0;
  get("holder")->setVisible(clerk);
  get("vacant")->setVisible(!clerk);
  auto* status = get<TextView>("status");
  if (!clerk) {
    head_->clearData();
    // Three cases: open but vacant, closed with a description of its own, and no data for the
    // position.
    return status->setText(isOpen() ? texts::manager("clerktip")
                           : open_  ? open_->getDesc()
                                    : texts::manager("clerktip2"));
  }
  status->setText("");
  head_->setConfigData(clerkItemOf(*clerk), false, true);
  level_->setTexts(texts::manager("clerkjibie"), texts::manager(formatted("clerklevel%d", clerk->getStar())));
  name_->setTexts(texts::manager("clerkmincheng"), clerk->getName());
  post_->setTexts(texts::manager("clerkzhiwei"), clerk->getPositionName());
  // The bonus uses the level that counts in this position. An assistant of level 4 in the
  // director's slot is shown with level 4, but with the bonus of level 2.
  bonus_->setTexts(texts::manager("clerkyewu") + clerk->getAddDesc1(),
                   clerkBonusText(*clerk, clerkLevelAt(*clerk, position_)), clerk->getAddDesc2());
}

void ManagerSelectItem::onHead() {
  // The tap is set up for closed positions too, so they are sorted out here.
  if (!isOpen()) return;
  LayerController::getInstance()->pushSubLayer(
      make<ManagerSelectLayer>(department_, clerkId_, Call<int>(this, &ManagerSelectItem::chooseItemCallback)));
}

void ManagerSelectItem::chooseItemCallback(int clerkId) {
  // Choosing the present clerk again changes nothing, so the owner isn't called.
  if (clerkId != clerkId_) onChosen(position_, clerkId);
}
