/*
 * Runs the opening in steps: the packets fly to the middle and remove themselves, then one
 * armature plays, and its completed movement calls opened().
 */
#include "Scenes/Common/Events/PacketOpening.h"

#include "Scenes/Common/Effects/FreshArmature.h"
#include "engine/scene/actions.h"

bool PacketOpening::fly(const Flight& flight, const std::vector<Vec>& places) {
  constexpr float kRest = 0.1f, kFlight = 0.5f;
  burst_ = flight.burst;
  for (const Vec place : places) {
    auto* packet = add(make<Sprite>(flight.picture), place);
    packet->setScale(flight.from);
    packet->run(act::sequence({act::delay(kRest),
                               act::together({act::moveTo(kFlight, size().middle()), act::scaleTo(kFlight, flight.to)}),
                               act::delay(kRest), act::removeSelf()}));
  }
  // Lasts as long as each packet's own sequence, 2 * 0.1 + 0.5 = 0.7 seconds. It runs on the pop,
  // so several packets still cause one burst.
  run(act::sequence({act::delay(2 * kRest + kFlight), act::call(this, &PacketOpening::burst)}));
  return true;
}

void PacketOpening::burst() {
  auto* armature = add(freshArmature(burst_), size().middle());
  armature->onMovement({this, &PacketOpening::onMovement});
  armature->play("openAnim");
}

void PacketOpening::onMovement(const MovementEvent& event) {
  if (event.kind == MovementEvent::Complete) opened();
}
