#pragma once
#include "Model/Equipment/Wardrobe/Wardrobe.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/PopCallback.h"
#include "Scenes/Equipment/Gear/GearMode.h"

class CsCommonPop;

// Changes the saved sets for a screen, one change at a time. Each function checks the change, asks the player if
// necessary, sends the request, updates the team state and shows a message. "done" is called only after a success.
//   desk_.remove(index, {this, &Screen::fill});
class WardrobeDesk : public Object {
 public:
  using Outfit = wardrobe::Outfit;

  WardrobeDesk(long long playerId, const GearMode& mode) : playerId_(playerId), mode_(mode) {}

  // Returns whether a saved set already has the same pieces. If so, shows a message.
  static bool refusesTwin(const Outfit& board);
  static CsCommonPop* ask(const std::string& title, const char* textKey, const PopCallback& ok,
                          const PopCallback& cancel = {});

  void saveNew(const Outfit& board, Call<> done);  // the new set becomes the last one
  void saveOver(int index, const Outfit& board, Call<> done);
  void rename(int index, Call<> done);
  void remove(int index, Call<> done);
  // If some of the "listed" pieces are worn, a pop above the screen shows them, and the player must confirm.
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
  // The change in progress:
  int index_ = kNew;
  Outfit board_;
  std::string name_;
  Call<> done_;
};
