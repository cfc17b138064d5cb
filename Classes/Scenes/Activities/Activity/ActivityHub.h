#pragma once
#include "Model/Activities/Activity/ActivityModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/IconHub.h"

// Base of the activity centre and the daily hub. Their icons follow the list of open activities, which is loaded again
// when it is out of date. A panel gets the id that its activity has when the panel is first shown.
class ActivityHub : public IconHub {
 public:
  void onEnter() override;

 protected:
  // "turn" is the notification by which panels and pops open the page with a tag.
  ActivityHub(std::span<const HubEntry> entries, const char* turn, int firstTag)
      : IconHub(entries, "activityicon", firstTag), turn_(turn) {}
  virtual void takeSwitches(const ActivityModel& model);

 private:
  bool isListed(const HubEntry& entry) const override;
  int pageArgument(const HubEntry& entry) const override;
  void requestSwitches();
  void onGetActivitySwitchesCb(ActivityModel& model);
  void showActivities();

  const char* turn_;
  Pending<ActivityModel> switches_;
};
