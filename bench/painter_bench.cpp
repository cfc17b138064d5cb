/*
 * Times the sample painter in three ways: painting straight to a file path, getting a picture by
 * name from PaintedPictures, and only asking whether it has a name. The work happens below the
 * system's temporary folder, and the two benchmarks that make pictures remove their path after the
 * timed loop.
 */
#include <benchmark/benchmark.h>

#include <filesystem>

#include "sample/painter/painter.h"
#include "sample/painter/pictures.h"

namespace {

// Each run gets the same path, and the removal after the loop is not timed.
void paint(benchmark::State& state, const char* name) {
  const std::string path = std::filesystem::temp_directory_path() / "painter-bench.png";
  for (auto _ : state) benchmark::DoNotOptimize(painter::paint(name, path));
  std::filesystem::remove(path);
}
BENCHMARK_CAPTURE(paint, button, "lingqu001_1t.png")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(paint, player, "10123b.png")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(paint, stadium, "new_homebg1.jpg")->Unit(benchmark::kMicrosecond);

// One object serves the whole loop, so from the second run on it is asked for a name that it was
// asked for before.
void findPainted(benchmark::State& state, const char* name) {
  const std::string folder = std::filesystem::temp_directory_path() / "painter-bench";
  PaintedPictures pictures(folder);
  for (auto _ : state) benchmark::DoNotOptimize(pictures.make(name));
  std::filesystem::remove_all(folder);
}
BENCHMARK_CAPTURE(findPainted, button, "lingqu001_1t.png")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(findPainted, player, "10123b.png")->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(findPainted, stadium, "new_homebg1.jpg")->Unit(benchmark::kMicrosecond);

void askForPicture(benchmark::State& state) {
  PaintedPictures pictures(std::filesystem::temp_directory_path() / "painter-bench");
  for (auto _ : state) benchmark::DoNotOptimize(pictures.has("10123s.png"));
}
BENCHMARK(askForPicture);

}  // namespace
