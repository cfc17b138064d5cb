#pragma once
#include "Model/Home/HomeScreen/MatchShowModel.h"
#include "Net/Pending.h"
#include "engine/ui/widget.h"

// Shows a preview of a club's next knock-out match, with one request at a time. For the view that shows the clubs:
//   preview_.offer(*mask, side.uid);
class ClubPreview : public Object {
 public:
  // A tap on the area requests the preview; no reaction for a club that is not known yet.
  void offer(Widget& area, const std::string& uid);

 private:
  void matchPreviewCallback(Widget* area);
  void onPreviewCb(MatchShowModel& model);

  Pending<MatchShowModel> request_;
};
