#pragma once
#include "Model/Grounds/Advertise/AdvertiseCenterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/PopCallback.h"
#include "Scenes/Grounds/Advertise/AdvertisePage.h"
#include "Util/Clock/SecondsLeft.h"

// A page on which deals are claimed and given up. Such requests may raise an event, whose text is shown once: after the
// next response, or when the player has seen the awards of a claim.
class SponsorPage : public AdvertisePage {
 public:
  void onEnter() override;

 protected:
  using Model = AdvertiseCenterModel;
  using Request = Pending<Model>;

  virtual void ask(Request& request) = 0;  // sends the request for the page's data
  void load() { ask(request_); }
  void refresh() { ask(refresh_); }       // in the background, so that the player's own request can be open, too
  void refreshEvery(float seconds);       // 0: stops refreshing
  virtual void claimIsOver() { load(); }  // called when the player has seen the awards and the event's text

  void claim(int brandId);
  void takeAwards(Model& model);
  void askToGiveUp(int brandId, SecondsLeft left);
  void reloadIfDone(const Model& model);

  void keepEvent(int status, const std::string& text);
  bool showEvent(const PopCallback& read = {});  // returns false if there is no event to show

  Request request_;  // the player's requests, one at a time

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
