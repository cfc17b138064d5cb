#pragma once
#include "Model/Grounds/Advertise/AdvertiseCenterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Grounds/Advertise/AdvertisePage.h"
#include "Util/Clock/SecondsLeft.h"

// A page on which deals are claimed and given up. What is done with a deal may raise an event, whose text is shown
// once: by the next answer, or when the awards of a claim have been seen.
class SponsorPage : public AdvertisePage {
 public:
  void onEnter() override;

 protected:
  using Model = AdvertiseCenterModel;
  using Request = Pending<Model>;

  virtual void ask(Request& request) = 0;  // for all that the page shows
  void load() { ask(request_); }
  void refresh() { ask(refresh_); }       // beside what the player does
  void refreshEvery(float seconds);       // 0: no more
  virtual void claimIsOver() { load(); }  // awards and text have been seen

  void claim(int brandId);
  void takeAwards(Model& model);
  void askToGiveUp(int brandId, SecondsLeft left);
  void reloadIfDone(const Model& model);

  void keepEvent(int status, const std::string& text);
  bool showEvent(const Answer& read = {});  // none waits: false

  Request request_;  // what the player has asked for, one thing at a time

 private:
  struct Running {
    int brandId;
    SecondsLeft left;
  };
  void requestFangqi(const Running& deal);
  void onFangqiCb(Model& model);
  void onLingquCb(Model& model);
  void outoExit();

  Request refresh_;
  int eventStatus_ = 0;
  std::string eventDesc_;
};
