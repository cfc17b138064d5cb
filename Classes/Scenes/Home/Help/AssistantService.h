#pragma once
#include "Base/Unfinished.h"
#include "engine/ui/widgets.h"

class HelpPanels;
class NewHelpPop;

// One service in the assistant's list. It is a child of the pop, so it can observe notifications and use timers. Each
// service registers itself:
//   class TrainerService : public AssistantService {
//    public:
//     explicit TrainerService(NewHelpPop& pop) : AssistantService(pop, kTrainer) {}
//     void request() override;  // the response shows a panel: panels().show("helpPanel3.json", {this, &...::wire})
//   };
//   const AssistantService::Entry trainerEntry{AssistantService::kTrainer, std::type_identity<TrainerService>()};
// Helpers for the panels are HelpCounter, HelpSelectLevelPop and awardGrid().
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
  static Ref<AssistantService> create(int number, NewHelpPop& pop);  // null if no service has this number

  virtual void select();       // marks the service's entry in the list, and calls request()
  virtual void request() = 0;  // requests the service's state; also called when the countdown has ended
  virtual void leave() {}      // called when the player opens another entry or another part of the help
  bool isUnfinished() const override { return false; }
  // Returns whether the player has opened something else, which a late response would replace.
  bool isUndoneByAnswer() const override;

 protected:
  AssistantService(NewHelpPop& pop, Number number) : pop_(pop), number_(number) {}
  NewHelpPop& pop() const { return pop_; }
  HelpPanels& panels() const;
  void showAwardTip(bool waits) const;

  // The home screen shows a red dot from the end of this time until the job is claimed.
  void createTimeEvent(int seconds) const;
  void removeTimeEvent() const;

  // Shows a price in diamonds, in red if the club has too few. "gap" is the distance between the icon and the number.
  static void showPrice(TextView& number, Widget& sign, long long price, float gap);

 private:
  using Maker = Ref<AssistantService> (*)(NewHelpPop&);
  static Maker& makerOf(int number);
  std::string timeEventName() const;

  NewHelpPop& pop_;
  const Number number_;
};
