#pragma once
#include "Model/Equipment/Wardrobe/Wardrobe.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Equipment/Gear/GearMode.h"

class CsCommonPop;

// All that a screen does to the saved sets, one thing at a time: it checks and asks, sends, writes the result into team
// state and tells the player. "done" is called after a success only.
//   desk_.remove(index, {this, &Screen::fill});
class WardrobeDesk : public Object {
 public:
  using Outfit = wardrobe::Outfit;

  WardrobeDesk(long long playerId, const GearMode& mode) : playerId_(playerId), mode_(mode) {}

  static bool refusesTwin(const Outfit& board);  // and says so: a set holds these pieces already
  static CsCommonPop* ask(const std::string& title, const char* textKey, const Answer& ok, const Answer& cancel = {});

  void saveNew(const Outfit& board, Call<> done);  // it is the last set afterwards
  void saveOver(int index, const Outfit& board, Call<> done);
  void rename(int index, Call<> done);
  void remove(int index, Call<> done);
  // Where some of "listed" are worn, a question over the screen shows them first.
  void apply(int index, const Outfit& listed, Node& screen, Call<> done);

 private:
  static constexpr int kNew = -1;

  bool begin(int index, Call<> done);
  int setId() const;
  void askName();
  void named(const std::string& name);
  void sendApply();
  void onSaved(WardrobeModel& model);
  void onRenamed();
  void onRemoved();
  void onApplied();
  void finish(const char* tipKey);

  long long playerId_;
  const GearMode& mode_;
  Pending<WardrobeModel> request_;
  Weak<Node> namePop_;
  // Of what is under way:
  int index_ = kNew;
  Outfit board_;
  std::string name_;
  Call<> done_;
};
