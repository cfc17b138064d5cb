#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Leagues/Summit/SummitViewer.h"

// Base of the pops about the club's fixture. Until the match is played, they can show its preview.
class SummitMatchPop : public Pop {
 protected:
  explicit SummitMatchPop(int season) : season_(season) {}
  void setUp(const char* layout, const char* previewButton);
  void takeMatch(const SummitMatchModel& model);  // if the response has no fixture, the last one stays

  Widget& root() const { return *root_; }
  const Fixture& fixture() const { return fixture_; }  // as of the last response
  bool hasMatch() const { return match_.getMatchStatus() != SummitSaiChenVo::kNoMatch; }

  Pending<SummitMatchModel> model_;

 private:
  void viewMatchCallback();

  int season_;
  SummitSaiChenVo match_;
  Fixture fixture_;
  Widget* root_ = nullptr;
  SummitPreview preview_;
};
