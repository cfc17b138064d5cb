/*
 * Starts a match or a sweep from a layer of its own; the template flag picks which.
 */
#include "Scenes/Matches/Career/CareerMatches.h"
#include "sample/world/screen.h"

namespace {

constexpr int kMatch = 10100;

// A screen that starts a match, which then covers it.
template <bool sweep>
class Starter : public Layer {
 public:
  void onEnter() override {
    Layer::onEnter();
    // onEnter can run again when the layer comes back on stage. Without this flag that would start
    // a second match.
    if (started_) return;
    started_ = true;
    sweep ? startPlayerPveMatchSaodang(this, "赤岭流浪者", kMatch, {})
          : startPlayerPveMatch(this, "赤岭流浪者", kMatch, {});
  }

 private:
  bool started_ = false;
};

Ref<Layer> match() { return make<Starter<false>>(); }
Ref<Layer> sweep() { return make<Starter<true>>(); }

const Screen screens[] = {{"match", &match}, {"match sweep", &sweep}};

}  // namespace
