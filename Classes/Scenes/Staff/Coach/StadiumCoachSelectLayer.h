#pragma once
#include "Net/Pending.h"
#include "Scenes/Staff/Coach/CoachPage.h"

class CoachModel;
class CseuPrepareModel;

// Lists the coaches who are fit for a purpose, and hands the chosen one over.
//   StadiumCoachSelectLayer::open({.purpose = CoachChoice::Training, .chosen = {this, &Slot::selectCoachCb}});
struct CoachChoice {
  enum Purpose {
    Position = 100,  // his card confirms, and he is given the position
    Training = 102,  // his card confirms, then "chosen"
    Advance = 103,   // "selectedCoach" is posted with his id as a text, then his card opens
    Exchange = 104,  // "chosen", then his card opens
    Awaken = 105,    // "selectedAwakeCoach" is posted with his id as a text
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
