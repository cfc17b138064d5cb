// Draws the same things with the engine and with SDL's own renderer: 2,000 small moving sprites from 40 pictures and
// 200 texts, mixed as on a real screen. Only the main thread's time counts.
#include <SDL2/SDL.h>
#include <benchmark/benchmark.h>

#include "bench/clock.h"
#include "bench/pictures.h"
#include "engine/scene/stage.h"
#include "host/desktop/window.h"

namespace {

// kSprites / kTexts is 10, so a text follows sprites 0, 10, 20 and so on, which spreads the 200
// texts among the 2,000 sprites.
constexpr int kSprites = 2000, kTexts = 200, kPictures = 40, kFrames = 200;

// Returns the time of an undisturbed frame, in milliseconds. On a busy machine most frames take longer, so the fastest
// tenth decides.
double usual(std::vector<double>& frames) {
  // This only puts the element at index 20 where a full sort would put it, the 21st shortest of
  // 200. It reorders the caller's vector, which must hold more than kFrames / 10 times.
  std::nth_element(frames.begin(), frames.begin() + kFrames / 10, frames.end());
  return frames[kFrames / 10];
}

// Returns the position of sprite or text number "i" in a frame.
Vec place(int i, int frame) {
  // Both renderers use this formula, so they draw at the same places. Things move down by 1 and
  // right by 1, 2 or 3 a frame, and wrap around. Number 4 in frame 10 is at x = 148 + 10 * 2 = 168
  // and y = 212 + 10 = 222.
  return {static_cast<float>((i * 37 + frame * (1 + i % 3)) % 620), static_cast<float>((i * 53 + frame) % 1340)};
}

double ours() {
  GlWindow window(640, 1386, true);
  graphics::open(graphics::Device::OpenGl);
  stage::open(640, 1386);
  const auto pictures = bench::pictures(kPictures);
  auto scene = make<Scene>();
  std::vector<Node*> things;
  for (int i = 0; i < kSprites; ++i) {
    things.push_back(scene->add(make<Sprite>(pictures[static_cast<size_t>(i % kPictures)])));
    if (i % (kSprites / kTexts) == 0) things.push_back(scene->add(make<Label>("球员 " + std::to_string(i), 20)));
  }
  stage::run(scene);
  std::vector<double> spent;
  // Frames -5 to -1 are drawn but not recorded, so that work done only at the start does not
  // count. Adding 5 lets the positions begin at frame 0.
  for (int frame = -5; frame < kFrames; ++frame) {
    const double before = bench::threadMilliseconds();
    for (size_t i = 0; i < things.size(); ++i) things[i]->setPosition(place(static_cast<int>(i), frame + 5));
    stage::step(1 / 60.0f);
    stage::draw();
    window.show();
    if (frame >= 0) spent.push_back(bench::threadMilliseconds() - before);
  }
  // The scene is let go before the stage and the graphics close. The plain pointers in "things"
  // keep no node alive.
  scene = {};
  stage::close();
  graphics::close();
  return usual(spent);
}

// The surface only borrows the bytes of "pixels", so these must live until the texture has been
// made from it. A row takes width * 4 bytes, one for each of red, green, blue and alpha.
SDL_Texture* texture(SDL_Renderer* renderer, Pixels pixels) {
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(pixels.bytes.data(), pixels.width, pixels.height, 32,
                                                            pixels.width * 4, SDL_PIXELFORMAT_RGBA32);
  SDL_Texture* made = SDL_CreateTextureFromSurface(renderer, surface);
  SDL_FreeSurface(surface);
  return made;
}

// Returns the usual frame time with SDL's renderer. If "sorted" is true, things with the same
// texture are drawn one after another, which lets SDL join more of them in a batch.
double sdls(bool sorted) {
  // SDL reads both hints when it creates the renderer, so they must be set before that.
  SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
  SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");
  SDL_VideoInit("offscreen");
  SDL_Window* window = SDL_CreateWindow("", 0, 0, 640, 1386, SDL_WINDOW_OPENGL | SDL_WINDOW_HIDDEN);
  SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED);
  struct Thing {
    SDL_Texture* texture;
    int number;
  };
  std::vector<SDL_Texture*> pictures;
  for (int i = 0; i < kPictures; ++i) pictures.push_back(texture(renderer, bench::pixels(i)));
  std::vector<Thing> things;
  for (int i = 0; i < kSprites; ++i) {
    // The number is the index before sorting, counted over sprites and texts together as in
    // ours(): sprite 0 has 0, its text 1 and sprite 1 has 2. Sorting thus changes the drawing
    // order but no position.
    things.push_back({pictures[static_cast<size_t>(i % kPictures)], static_cast<int>(things.size())});
    // With SDL each text is a picture.
    if (i % (kSprites / kTexts) == 0) {
      Pixels text{90, 26, std::vector<uint8_t>(90 * 26 * 4, 200)};
      things.push_back({texture(renderer, text), static_cast<int>(things.size())});
    }
  }
  if (sorted)
    std::stable_sort(things.begin(), things.end(),
                     [](const Thing& a, const Thing& b) { return a.texture < b.texture; });
  std::vector<double> spent;
  for (int frame = -5; frame < kFrames; ++frame) {
    const double before = bench::threadMilliseconds();
    SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
    SDL_RenderClear(renderer);
    for (const Thing& thing : things) {
      const Vec at = place(thing.number, frame + 5);
      const SDL_FRect to{at.x, at.y, 30, 30};
      SDL_RenderCopyF(renderer, thing.texture, nullptr, &to);
    }
    SDL_RenderPresent(renderer);
    if (frame >= 0) spent.push_back(bench::threadMilliseconds() - before);
  }
  // This also frees the textures that were made with the renderer, so they are not destroyed one
  // by one.
  SDL_DestroyRenderer(renderer);
  SDL_DestroyWindow(window);
  SDL_VideoQuit();
  return usual(spent);
}

// The counters divide summed times: 2 ms against 5 ms would give 0.4. SetIterationTime() takes
// seconds, hence the division by 1000.
void againstSdl(benchmark::State& state) {
  double own = 0, mixed = 0, sorted = 0;
  for (auto _ : state) {
    const double now = ours();
    own += now;
    mixed += sdls(false);
    sorted += sdls(true);
    state.SetIterationTime(now / 1000);
  }
  state.counters["ms a frame"] = own / static_cast<double>(state.iterations());
  state.counters["of SDL's time (budget 0.5)"] = own / mixed;
  state.counters["of SDL's time, sorted by picture (budget 1)"] = own / sorted;
}
// Manual time is needed because an iteration draws 205 frames in each of three setups, while the
// result is the time of one frame.
BENCHMARK(againstSdl)
    ->UseManualTime()
    ->Iterations(2)
    ->Unit(benchmark::kMillisecond)
    ->Name("2,000 moving sprites and 200 texts, a frame");

}  // namespace
