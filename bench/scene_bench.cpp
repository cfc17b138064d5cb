// Measures our own code alone: nothing is sent to the graphics hardware.
#include <benchmark/benchmark.h>

#include "bench/pictures.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

// Sets up a running scene on the null device for one benchmark. The destructor goes the other way:
// it drops the scene first, then closes the stage, then the graphics.
struct Stage {
  Stage() : scene(make<Scene>()) {
    graphics::open(graphics::Device::Null);
    stage::open(640, 1386);
    stage::run(scene);
    stage::step(0);
  }
  ~Stage() {
    scene = {};
    stage::close();
    graphics::close();
  }
  Ref<Scene> scene;
};

// Counting gives each timer call a small visible effect.
struct Ticker : Node {
  void tick() { ++ticks; }
  int ticks = 0;
};

// Draws 2,000 visible nodes as in a usual screen: rows with a picture, a text and the layers of a button.
void aFrameAtRest(benchmark::State& state) {
  // Each of the 400 rows has five nodes: the row itself, a picture, a text, and a button of two
  // sprites.
  Stage stage;
  const auto pictures = bench::pictures(40);
  for (int row = 0; row < 400; ++row) {
    // Rows lie 3 apart, so the last begins at 399 * 3 = 1197, within the height of 1386.
    Node* node = stage.scene->add(make<Node>(), 0, static_cast<float>(row) * 3);
    node->add(make<Sprite>(pictures[static_cast<size_t>(row) % 40]), 40, 10);
    node->add(make<Label>("第 " + std::to_string(row) + " 名", 20), 120, 10);
    Node* button = node->add(make<Sprite>(pictures[static_cast<size_t>(row + 7) % 40]), 300, 10);
    button->add(make<Sprite>(pictures[static_cast<size_t>(row + 13) % 40]), 10, 10);
  }
  for (auto _ : state) {
    stage::step(1 / 60.0f);
    stage::draw();
  }
}
BENCHMARK(aFrameAtRest)->Unit(benchmark::kMillisecond)->Name("2,000 visible nodes at rest, a frame (budget 0.2 ms)");

void aFrameOfTimersAndActions(benchmark::State& state) {
  Stage stage;
  for (int i = 0; i < 10000; ++i) {
    Ticker* node = stage.scene->add(make<Ticker>());
    // Every tenth timer has interval 0. The others have 0.5 to 6.5, so they do not all fall due in
    // the same frame.
    node->schedule(&Ticker::tick, i % 10 == 0 ? 0 : static_cast<float>(i % 7) + 0.5f);
    // Every fifth node gets an action, 2,000 in all. It moves by 9 and back, so the nodes do not
    // drift away however long the loop runs.
    if (i % 5 == 0) node->run(act::forEver(act::sequence({act::moveBy(1, {9, 0}), act::moveBy(1, {-9, 0})})));
  }
  for (auto _ : state) stage::step(1 / 60.0f);
}
BENCHMARK(aFrameOfTimersAndActions)
    ->Unit(benchmark::kMillisecond)
    ->Name("10,000 timers and 2,000 actions, a frame (budget 1 ms)");

// The row is removed in the same run, so the scene does not grow. The pictures are made before the
// loop and are not timed.
void makeARow(benchmark::State& state) {
  Stage stage;
  const auto pictures = bench::pictures(4);
  for (auto _ : state) {
    Node* row = stage.scene->add(make<Node>());
    for (const auto& picture : pictures) row->add(make<Sprite>(picture), 10, 10);
    row->remove();
  }
}
BENCHMARK(makeARow)->Unit(benchmark::kMicrosecond)->Name("a row of five nodes made, entered and removed");

}  // namespace
