#pragma once
#include <vector>

#include "engine/ui/widgets.h"

class StadiumModel;
class StadiumSceneModify;
struct EntranceKind;

// A house on the grounds that has no levels and leads to another part of the game. Until the house opens, its plot
// shows the condition for that.
class Entrance : public ImageView {
 public:
  // Makes the houses of society, hall of honour, training hub and academy, each at its position on the grounds.
  static std::vector<Ref<Entrance>> makeAll(StadiumSceneModify& grounds);

  Entrance(StadiumSceneModify& grounds, const EntranceKind& kind);
  bool init() override;
  virtual void takeGrounds(const StadiumModel&) {}
  virtual void redraw();

 protected:
  bool isOpen() const;
  virtual void goIn();

  StadiumSceneModify& grounds_;

 private:
  void onHouse();

  const EntranceKind& kind_;
  ImageView *house_ = nullptr, *board_ = nullptr, *locked_ = nullptr;
};
