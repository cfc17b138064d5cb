#include <cmath>
#include <cstdio>
#include <numbers>

#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/propertylist.h"
#include "engine/base/whole.h"
#include "engine/draw/armature.h"

// The format of a particle file: a property list of texts. It must have "count". Where a value has two numbers, the
// second is how far it varies in both directions. Keys that are left out have these values:
//   picture  ""               a soft light if there is none
//   count                     most particles at one time
//   seconds  -1               how long new ones appear; -1: for ever
//   life     1 0              seconds
//   area     0 0              half the width and half the height of the area where they appear
//   angle    90 0             degrees, counter-clockwise from the right
//   speed    100 0            points per second
//   pull     0 0              acceleration to the right and upwards
//   size     16 0 16          points: at the start, how far that varies, and at the end
//   start    255 255 255 255  colour and opacity
//   end      255 255 255 0
//   light    false            true: adds its colour to what is below
struct Particles::Looks {
  Ref<Picture> picture;
  int count = 50;
  float seconds = -1;
  float life[2] = {1, 0}, area[2] = {0, 0}, angle[2] = {90, 0}, speed[2] = {100, 0}, pull[2] = {0, 0};
  float size[3] = {16, 0, 16}, start[4] = {255, 255, 255, 255}, end[4] = {255, 255, 255, 0};
  bool light = false;
};

namespace {

constexpr int kMost = 2000;

template <size_t N>
void readNumbers(const Json::Value& list, const char* name, float (&values)[N], float least = -1e5f) {
  const std::string line = text(list, name);
  const char* next = line.c_str();
  for (float& value : values) {
    char* end;
    const float read = std::strtof(next, &end);
    if (end == next) return;
    value = read >= least ? std::min(read, 1e5f) : least;
    next = end;
  }
}

const Ref<Picture>& softLight() {
  static const auto& light = *new Ref<Picture>([] {
    constexpr int kSide = 32;
    Pixels pixels{kSide, kSide, {}};
    for (int i = 0; i < kSide * kSide; ++i) {
      const float x = static_cast<float>(i % kSide) - 15.5f, y = static_cast<float>(i / kSide) - 15.5f;
      const float near = std::max(0.0f, 1 - std::hypot(x, y) / 15.5f);
      pixels.bytes.insert(pixels.bytes.end(), 4, static_cast<uint8_t>(near * near * 255));
    }
    return pictures::fromPixels(pixels);
  }());
  return light;
}

Ref<Picture> pictureOrLight(std::string_view name) {
  const Ref<Picture> picture = pictures::load(name);
  return picture ? picture : softLight();
}

}  // namespace

Particles::Particles() : chance_(reinterpret_cast<uintptr_t>(this) >> 4 & 0xFFFF) { schedule(&Particles::step); }

Particles::Particles(std::string_view plist) : Particles() {
  auto looks = std::make_shared<Looks>();
  const Json::Value list = readPropertyList(plist);
  if (member(list, "count").isNull()) {
    logWarnOnce("no particle effect: " + std::string(plist));
    stopped_ = true;
  }
  looks->picture = pictureOrLight(text(list, "picture"));
  float count[1] = {50}, seconds[1] = {-1};
  readNumbers(list, "count", count, 0);
  readNumbers(list, "seconds", seconds);
  looks->count = std::min(toWhole(count[0]), kMost), looks->seconds = seconds[0];
  readNumbers(list, "life", looks->life, 0);
  readNumbers(list, "area", looks->area);
  readNumbers(list, "angle", looks->angle);
  readNumbers(list, "speed", looks->speed);
  readNumbers(list, "pull", looks->pull);
  readNumbers(list, "size", looks->size, 0);
  readNumbers(list, "start", looks->start, 0);
  readNumbers(list, "end", looks->end, 0);
  looks->light = text(list, "light") == "true" || member(list, "light") == Json::Value(true);
  looks_ = looks;
}

Ref<Particles> Particles::explosion(std::string_view picture, int count) {
  Ref<Particles> burst(new Particles);
  auto looks = std::make_shared<Looks>();
  looks->picture = pictureOrLight(picture);
  looks->count = std::clamp(count, 0, kMost), looks->seconds = 0.1f;
  looks->life[0] = 2, looks->life[1] = 0.8f;
  looks->angle[1] = 180;
  looks->speed[0] = 200, looks->speed[1] = 60;
  looks->size[0] = 24, looks->size[1] = 10, looks->size[2] = 12;
  burst->looks_ = looks;
  return burst;
}

void Particles::restart() {
  flying_.clear();
  time_ = owed_ = 0;
  stopped_ = false;
}
void Particles::stop() { stopped_ = true; }
bool Particles::isOver() const { return stopped_ && flying_.empty(); }

void Particles::emit(float age) {
  const auto stray = [this](const float(&value)[2]) {
    chance_ = chance_ * 1664525 + 1013904223;  // random numbers of its own, so that those of the game are not affected
    return value[0] + value[1] * (static_cast<float>(chance_ >> 8) / 8388608.0f - 1);
  };
  const Looks& looks = *looks_;
  const float angle = stray(looks.angle) * std::numbers::pi_v<float> / 180, speed = stray(looks.speed);
  const float left[2] = {0, looks.area[0]}, low[2] = {0, looks.area[1]}, size[2] = {looks.size[0], looks.size[1]};
  Particle one{
      {stray(left), stray(low)}, Vec{std::cos(angle), std::sin(angle)} * speed, age, stray(looks.life), stray(size)};
  one.place = one.place + one.speed * age;
  if (one.life > age) flying_.push_back(one);
}

void Particles::step(float seconds) {
  const Looks& looks = *looks_;
  const Vec pull = Vec{looks.pull[0], looks.pull[1]} * seconds;
  std::erase_if(flying_, [&](Particle& one) {
    one.age += seconds;
    one.place = one.place + one.speed * seconds + pull * (seconds / 2);
    one.speed = one.speed + pull;
    return one.age >= one.life;
  });
  time_ += seconds;
  if (!stopped_ && looks.count > 0) {
    // New particles appear as fast as old ones end, so that "count" particles exist at a time. A burst is shorter than
    // the life of a particle, and creates all particles while it lasts.
    const bool burst = looks.seconds >= 0 && looks.seconds < looks.life[0];
    owed_ += seconds * static_cast<float>(looks.count) / std::max(0.01f, burst ? looks.seconds : looks.life[0]);
    const int due = std::min(static_cast<int>(owed_), looks.count - static_cast<int>(flying_.size()));
    for (int i = 0; i < due; ++i) emit(seconds * static_cast<float>(i) / static_cast<float>(due));
    owed_ -= std::floor(owed_);
    if (looks.seconds >= 0 && time_ >= looks.seconds) stopped_ = true;
  }
}

void Particles::draw(Canvas& canvas) {
  const Looks& looks = *looks_;
  const Color own = color();
  const auto opacity = static_cast<float>(drawnOpacity());
  for (const Particle& one : flying_) {
    const float t = one.age / one.life;
    const auto mixed = [&](int i, float by) {
      return static_cast<uint8_t>(std::min(255.0f, looks.start[i] + (looks.end[i] - looks.start[i]) * t) * by / 255);
    };
    const float size = std::max(0.0f, one.size + (looks.size[2] - looks.size[0]) * t);
    canvas.picture(*looks.picture, {0, 0, looks.picture->size().width, looks.picture->size().height},
                   {one.place.x - size / 2, one.place.y - size / 2, size, size},
                   {mixed(0, own.r), mixed(1, own.g), mixed(2, own.b), mixed(3, opacity)}, Canvas::Shade::Tinted,
                   looks.light ? Canvas::Blend::Add : Canvas::Blend::Normal);
  }
}
