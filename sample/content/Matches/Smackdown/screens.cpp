/*
 * Shows the smackdown under different accounts, and reaches its box and ranks by a tap on a named
 * widget soon after the layer is made.
 */
#include "Scenes/Matches/Smackdown/SmackdownAwardLayer.h"
#include "Scenes/Matches/Smackdown/SmackdownLayer.h"
#include "sample/world/screen.h"

namespace {

// The screen with a widget that is tapped after the data has loaded.
class TappedSmackdown : public SmackdownLayer {
 public:
  // The tap waits 0.1 seconds, as the widget must exist before it can be found.
  explicit TappedSmackdown(const char* name) : name_(name) { scheduleOnce(&TappedSmackdown::tap, 0.1f); }

 private:
  void tap() {
    // Controls and widgets take different events, so the name is looked up as both. A lookup that
    // finds nothing is passed over.
    if (auto* button = find<Control>(name_)) button->send(ControlEvent::TouchUpInside);
    if (auto* widget = find<Widget>(name_)) widget->sendTouch(TouchEvent::Ended);
  }
  // The pointer is kept without a copy of the text. The names given here are literals, which
  // outlive the layer.
  const char* name_;
};

const Screen smackdownScreens[] = {
    {"smackdown", +[] { return make<SmackdownLayer>(); }},
    {"smackdown won", +[] { return make<SmackdownLayer>(); }, sample::Account::Manager},
    {"smackdown closed", +[] { return make<SmackdownLayer>(); }, sample::Account::Newcomer},
    {"smackdown awards", +[] { return make<SmackdownAwardLayer>(); }},
    {"smackdown box", +[] { return make<TappedSmackdown>("box 1"); }},
    {"smackdown ranks", +[] { return make<TappedSmackdown>("paihangdq"); }, sample::Account::Manager}};

}  // namespace
