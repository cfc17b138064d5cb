#pragma once
#include "Model/Countries/Fuzion/CsFuzionModel.h"
#include "engine/ui/widgets.h"

class CommonTimer;
class LabelCoin;

// A room of the fuzion: its price, its state, and the buttons for signing up and entering.
class CsFuzionRoom : public Widget {
 public:
  static constexpr int kTop = 4;  // kind of the highest room

  explicit CsFuzionRoom(int kind);
  void updateInfo(const FuzionRoomVo& room, int vitality);
  Call<const FuzionRoomVo&> onSignUp, onEnterRoom;

  // The buttons and texts of a room in one of its states.
  struct Look {
    enum Button { Hidden, Dimmed, Active } signUp, enter;
    const char* stage;  // text key; null: the time at which the room opens is shown
    bool counts, orange;
    bool operator==(const Look&) const = default;
  };
  static Look lookOf(int kind, const FuzionRoomVo& room);
  static std::string shortNumber(int number);  // "12", "1.23W"

 private:
  void showPrice(const FuzionRoomVo& room, int vitality);
  void baomingCallback() { onSignUp(room_); }
  void enterCallback() { onEnterRoom(room_); }

  int kind_;
  FuzionRoomVo room_;
  Widget* board_;
  LabelCoin* vitality_;
  CommonTimer* seconds_;
};
