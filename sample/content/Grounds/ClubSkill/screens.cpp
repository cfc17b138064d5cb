#include "Scenes/Grounds/ClubSkill/StadiumClubSkillLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// The pops of the club's skills need their screen. After it has loaded, it taps the widget "way", which opens a pop.
class ClubSkillsWithPop : public StadiumClubSkillLayer {
 public:
  explicit ClubSkillsWithPop(const char* entrance) : entrance_(entrance) {
    scheduleOnce(&ClubSkillsWithPop::open, 0.1f);
  }

 private:
  void open() {
    if (auto* icon = find<Widget>(entrance_)) icon->sendTouch(TouchEvent::Ended);
    if (auto* button = find<Control>(entrance_)) button->send(ControlEvent::TouchUpInside);
  }
  const char* entrance_;
};

const Screen clubSkillScreens[] = {{"club skills", +[] { return make<StadiumClubSkillLayer>(); }},
                                   {"club skill upgrade", +[] { return make<ClubSkillsWithPop>("skill3"); }},
                                   {"club skill locked", +[] { return make<ClubSkillsWithPop>("skill8"); }},
                                   {"club skill top", +[] { return make<ClubSkillsWithPop>("skill2"); }},
                                   {"club skill break", +[] { return make<ClubSkillsWithPop>("jixian"); }}};

}  // namespace
