/*
 * Keeps the club's own deals on two cards: ask() requests the data through getMyBusinessInfo, with
 * onDeals() as its callback, and the buttons' handlers can find their card again through the tag.
 */
#pragma once
#include "Scenes/Grounds/Advertise/BrandWidgets.h"
#include "Scenes/Grounds/Advertise/SponsorPage.h"

// The club's own deals, two at most.
class AdvertiseMyBusinessLayer : public SponsorPage {
 public:
  bool init() override;

 private:
  // One of the two cards, with its deal.
  struct Place {
    Widget* card = nullptr;
    Ref<AdMyBusinessVo> deal;  // null: the card is empty
    SecondsLeft left;
    long long began = 0;
    AmountBehind reward, settlement;

    bool isRunning() const { return deal && deal->getSignStatus() == AdMyBusinessVo::kSigned; }
    TextView* label(int number) const;
  };

  void ask(Request& request) override {
    request.ask(this, &AdvertiseMyBusinessLayer::onDeals, &Model::getMyBusinessInfo);
  }
  void onDeals(Model& model);
  void updateInfo(const Dictionary<AdMyBusinessVo>& deals);
  static void setNoAdInfo(Place& place);
  static void setAdInfo(Place& place);
  static void showFigures(Place& place);
  void updateTime();

  // The hundreds of the tag select the card: 100 to 199 gives places_[0], 200 to 299 places_[1].
  // Other tags fall outside the array.
  Place& placeOf(const Widget* button) { return places_[button->tag() / 100 - 1]; }
  void openDeal(Widget* button);
  void giveUp(Widget* button);
  void signOrClaim(Widget* button);

  Place places_[2];
};
