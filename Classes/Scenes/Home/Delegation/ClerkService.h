#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Scenes/Home/Delegation/ClerkPrices.h"
#include "Scenes/Home/Delegation/HelpClerkListLayer.h"
#include "Scenes/Home/Help/AssistantService.h"

// Base of the assistant's services that employ clerks of the office and are paid with assistant cards.
class ClerkService : public AssistantService {
 protected:
  using AssistantService::AssistantService;
  static constexpr const char* kCardPicture = "1119.png";
  static constexpr Color kTooDear{255, 0, 0}, kGood{0, 255, 0};

  void chooseClerks(const ClerkDuty& duty, const ClerkIds& present, const HelpClerkListLayer::Callback& callback);
  static void setClerkPosition(int clerkId, int position);
  static void gain(const Dictionary<GoodsExVo>& claimed);

  static void placeBehind(Widget& follower, const Widget& before, float gap = 0);
  static void showDaysLeft(Widget& block, int days);
  // Shows the line "cost" and the start button. "gap" is the distance between a number and its icon.
  static void showCost(Widget& panel, const ClerkPrice& price, int cardsOwned, float gap);
};
