#pragma once
#include "Base/Unfinished.h"
#include "engine/ui/widgets.h"

class HelpPanels;
class NewHelpPop;

// One entry of the assistant's list. It lives in the pop, so it can observe and keep timers, and registers itself:
//   class TrainerService : public AssistantService {
//    public:
//     explicit TrainerService(NewHelpPop& pop) : AssistantService(pop, kTrainer) {}
//     void request() override;  // its answer shows a panel: panels().show("helpPanel3.json", {this, &...::wire})
//   };
//   const AssistantService::Entry trainerEntry{AssistantService::kTrainer, std::type_identity<TrainerService>()};
// For the panels there are also HelpCounter, HelpSelectLevelPop and awardGrid.
class AssistantService : public Node, public Unfinished {
 public:
  enum Number { kCareer = 1, kTrainer, kTeam, kDelegation, kAdClerk, kFans, kCount = kFans };

  class Entry {
   public:
    template <class Service>
    Entry(Number number, std::type_identity<Service>) {
      makerOf(number) = [](NewHelpPop& pop) -> Ref<AssistantService> { return make<Service>(pop); };
    }
  };
  static Ref<AssistantService> create(int number, NewHelpPop& pop);  // none: nobody has registered for it

  virtual void select();       // lights its entry and requests
  virtual void request() = 0;  // asks how it stands; also when the countdown has run out
  virtual void leave() {}      // another entry or another face is chosen
  bool isUnfinished() const override { return false; }
  // A late answer would throw the player out of what he has opened meanwhile.
  bool isUndoneByAnswer() const override;

 protected:
  AssistantService(NewHelpPop& pop, Number number) : pop_(pop), number_(number) {}
  NewHelpPop& pop() const { return pop_; }
  HelpPanels& panels() const;
  void showAwardTip(bool waits) const;

  // The home screen shows its dot when the time is up, and until the job is claimed.
  void createTimeEvent(int seconds) const;
  void removeTimeEvent() const;

  // A price in diamonds, red when the club has too few; the sign stands "gap" before it.
  static void showPrice(TextView& number, Widget& sign, long long price, float gap);

 private:
  using Maker = Ref<AssistantService> (*)(NewHelpPop&);
  static Maker& makerOf(int number);
  std::string timeEventName() const;

  NewHelpPop& pop_;
  const Number number_;
};
