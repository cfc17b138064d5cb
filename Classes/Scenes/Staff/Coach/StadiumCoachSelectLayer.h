#pragma once
#include "Net/Pending.h"
#include "Scenes/Staff/Coach/CoachPage.h"

class CoachModel;
class CseuPrepareModel;

// The purpose of a list of coaches. The list only has coaches who are fit for it.
//   StadiumCoachSelectLayer::open({.purpose = CoachChoice::Training, .chosen = {this, &Slot::selectCoachCb}});
struct CoachChoice {
  enum Purpose {
    Position = 100,  // after a confirmation on his card the coach gets the position
    Training = 102,  // after a confirmation on his card "chosen" is called
    Advance = 103,   // posts "selectedCoach" with the coach's id as a text, then opens his card
    Exchange = 104,  // calls "chosen", then opens the coach's card
    Awaken = 105,    // posts "selectedAwakeCoach" with the coach's id as a text
  } purpose = Position;
  int position = 0;
  bool euroCup = false;
  Call<int> chosen{};
};

class StadiumCoachSelectLayer : public CoachPage {
 public:
  static void open(const CoachChoice& choice);
  explicit StadiumCoachSelectLayer(const CoachChoice& choice);
  ~StadiumCoachSelectLayer() override;
  bool init() override;
  void onEnter() override;

 private:
  const Dictionary<CoachInstanceVo>& source() const;
  bool offers(const CoachInstanceVo& coach) const;
  void enterCb(CoachModel& model);
  void showCoaches();
  void redraw() { grid_->follow(source()); }
  void panelClicked(const CoachInstanceVo& tapped);
  void confirm();
  void battleCb();
  void euroBattleCb();

  CoachChoice choice_;
  int selectCoachId_ = 0;
  bool listed_ = false;
  CoachGrid* grid_ = nullptr;
  Pending<CoachModel> request_;
  Pending<CseuPrepareModel> euroRequest_;
};
