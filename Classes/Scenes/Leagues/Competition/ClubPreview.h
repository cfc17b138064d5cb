#pragma once
#include "Model/Home/HomeScreen/MatchShowModel.h"
#include "Net/Pending.h"
#include "engine/ui/widget.h"

// Previews the next knock-out match of a club, one request at a time. A member of the view that shows the clubs:
//   preview_.offer(*mask, side.uid);
class ClubPreview : public Object {
 public:
  void offer(Widget& area, const std::string& uid);  // a tap on it asks; a club that is not known yet has none

 private:
  void matchPreviewCallback(Widget* area);
  void onPreviewCb(MatchShowModel& model);

  Pending<MatchShowModel> request_;
};
