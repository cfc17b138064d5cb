/*
 * Keeps a hub's icons and pages in step with the list of open activities. On entry a current list
 * is shown at once; an outdated one is requested first, and its answer goes through takeSwitches
 * to showActivities. ActivityUtil holds the shared list and the needRefresh flag that decides
 * between the two paths.
 */
#include "Scenes/Activities/Activity/ActivityHub.h"

#include "Util/Tips/ActivityUtil.h"

void ActivityHub::onEnter() {
  IconHub::onEnter();
  observe(turn_, &IconHub::turnTo);
  observe("updateActivitylayer", &ActivityHub::requestSwitches);
  if (!ActivityUtil::getInstance()->needRefresh) return showActivities();
  // Until the answer comes, isListed keeps the icons that are already there.
  updateIcons();
  requestSwitches();
}

// While the list of activities is out of date, no icon is added or removed.
bool ActivityHub::isListed(const HubEntry& entry) const {
  const ActivityUtil& activities = *ActivityUtil::getInstance();
  // An entry of type 0 belongs to no activity, so an up-to-date list never lists it here.
  return activities.needRefresh ? hasIcon(entry.tag) : entry.type != 0 && activities.isOpen(entry.type);
}

int ActivityHub::pageArgument(const HubEntry& entry) const {
  const ActivitySwitchVo* activity = ActivityUtil::getInstance()->activityDic.at(entry.type);
  // A null entry gives the page the id 0.
  return activity ? activity->getId() : 0;
}

void ActivityHub::requestSwitches() {
  switches_.ask(this, &ActivityHub::onGetActivitySwitchesCb, &ActivityModel::getActivitySwitches);
}

void ActivityHub::onGetActivitySwitchesCb(ActivityModel& model) {
  // The list must be renewed first, because the icons and page ids below are read from it.
  takeSwitches(model);
  showActivities();
}

void ActivityHub::takeSwitches(const ActivityModel& model) { ActivityUtil::getInstance()->renew(model.switchDic); }

void ActivityHub::showActivities() {
  updateIcons();
  renewPages();  // another activity of the same kind may have begun
  selectFirst();
}
