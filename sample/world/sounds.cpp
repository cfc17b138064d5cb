/*
 * Computes sounds as samples and keeps them as WAV files. make() returns a kept file if there is
 * one; otherwise soundOf() picks a generator by name and waveFile() turns its samples into bytes.
 * Whistles and plucked strings are added to a silent buffer, so they can overlap. The random
 * numbers start from a fixed seed or from a hash of the name, not from the time.
 */
#include "sample/world/sounds.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>
#include <vector>

#include "engine/base/files.h"

namespace sample::sounds {
namespace {

constexpr int kRate = 22050;  // samples per second
constexpr float kTurn = 2 * std::numbers::pi_v<float>;

using Samples = std::vector<float>;

Samples silence(float seconds) { return Samples(static_cast<size_t>(seconds * kRate)); }
float timeOf(size_t sample) { return static_cast<float>(sample) / kRate; }

Samples click() {
  Samples sound = silence(0.07f);
  for (size_t i = 0; i < sound.size(); ++i) {
    const float t = timeOf(i);
    // Since t is also in the factor, the pitch climbs by 5000 Hz per second, twice the 2500: from
    // 900 Hz to 1250 Hz at the end, where the sound has faded to under one percent.
    sound[i] = 0.4f * std::exp(-70 * t) * std::sin(kTurn * (900 + 2500 * t) * t);
  }
  return sound;
}

void blow(Samples& sound, float from, float seconds) {
  // The phase is summed step by step because the pitch changes; multiplying the current pitch by t
  // would bend it more and more.
  float turn = 0;
  const auto first = static_cast<size_t>(from * kRate);
  for (size_t i = 0; i < static_cast<size_t>(seconds * kRate) && first + i < sound.size(); ++i) {
    const float t = timeOf(i), swell = std::min({1.0f, t * 40, (seconds - t) * 25});
    // The pitch wavers because of the ball in the whistle.
    turn += kTurn * (2350 + 130 * std::sin(kTurn * 34 * t)) / kRate;
    sound[first + i] += 0.22f * swell * (std::sin(turn) + 0.3f * std::sin(2 * turn));
  }
}

Samples kickOff() {
  Samples sound = silence(1);
  blow(sound, 0, 0.8f);
  return sound;
}
Samples finalWhistle() {
  Samples sound = silence(2.6f);
  for (const float from : {0.0f, 0.5f}) blow(sound, from, 0.3f);
  blow(sound, 1, 1.4f);
  return sound;
}

// Makes the noise of many voices. loudness(seconds) says how loud it is.
template <class F>
Samples crowd(float seconds, F loudness) {
  Samples sound = silence(seconds);
  std::minstd_rand chance(7);
  float low = 0, lower = 0;
  for (size_t i = 0; i < sound.size(); ++i) {
    const float noise = static_cast<float>(chance()) / static_cast<float>(std::minstd_rand::max()) - 0.5f;
    // Two averages follow the noise, one quickly and one slowly. Their difference lacks both the
    // hiss and the rumble.
    low += 0.22f * (noise - low), lower += 0.03f * (low - lower);
    sound[i] = (low - lower) * loudness(timeOf(i));
  }
  return sound;
}
Samples match() {  // a loop, so all waves in it end where they began
  return crowd(12, [](float t) { return 0.5f + 0.2f * std::sin(kTurn * t / 12) + 0.1f * std::sin(kTurn * t / 3); });
}
Samples goal() {
  return crowd(4, [](float t) { return 2.2f * std::min(1.0f, t * 5) * std::min(1.0f, (4 - t) / 2.5f); });
}

// Adds the sound of a plucked string. What extends beyond the end of the tune continues at its beginning, since the
// tune is a loop.
void pluck(Samples& tune, float at, float pitch, float seconds, float loudness) {
  const auto first = static_cast<size_t>(at * kRate);
  for (size_t i = 0; i < static_cast<size_t>(seconds * kRate); ++i) {
    // The last factor brings the string to zero exactly at its end, where the exponential alone
    // would still be at about 2 percent and stop with a click.
    const float t = timeOf(i), fade = std::min(1.0f, t * 150) * std::exp(-4 * t / seconds) * (1 - t / seconds);
    const float wave = std::sin(kTurn * pitch * t) + 0.35f * std::exp(-5 * t) * std::sin(kTurn * 2 * pitch * t);
    tune[(first + i) % tune.size()] += loudness * fade * wave;
  }
}

// Makes a tune of eight bars with four chords. Its name decides key, chords and figure.
Samples tune(std::string_view name) {
  std::minstd_rand chance(static_cast<unsigned>(std::hash<std::string_view>{}(name)));
  chance.discard(5);
  static constexpr int kChords[][4] = {{0, -4, 3, -2}, {0, 5, -4, -2}, {0, 3, -2, 5}, {0, -2, -4, -2}};
  static constexpr int kFigures[][8] = {
      {0, 7, 12, 15, 12, 7, 12, 7}, {0, 12, 7, 15, 7, 12, 19, 12}, {12, 7, 0, 7, 15, 12, 7, 12}};
  const auto& chords = kChords[chance() % std::size(kChords)];
  const auto& figure = kFigures[chance() % std::size(kFigures)];
  const int key = static_cast<int>(chance() % 5);
  // Each step is a semitone above 196 Hz: with key 0, 12 steps give 392 Hz.
  const auto pitch = [&](int steps) { return 196 * std::exp2(static_cast<float>(steps + key) / 12); };
  constexpr float kBar = 2, kNote = kBar / 8;
  Samples tune = silence(8 * kBar);
  for (int bar = 0; bar < 8; ++bar) {
    // The four chords come twice. Bass notes last 1.6 seconds but follow each other every second,
    // so they ring into one another.
    const int root = chords[bar % 4];
    const float start = kBar * static_cast<float>(bar);
    for (const float half : {0.0f, kBar / 2}) pluck(tune, start + half, pitch(root - 12), 1.6f, 0.2f);
    for (int note = 0; note < 8; ++note)
      pluck(tune, start + kNote * static_cast<float>(note), pitch(root + figure[note]), 1.2f, note % 4 ? 0.07f : 0.1f);
  }
  return tune;
}

Samples soundOf(std::string_view name) {
  const std::pair<std::string_view, Samples (*)()> known[] = {{"anjianyin.mp3", click},
                                                              {"kaichang.mp3", kickOff},
                                                              {"wansai.mp3", finalWhistle},
                                                              {"jinqiu.mp3", goal},
                                                              {"match.mp3", match}};
  for (const auto& [file, sound] : known)
    if (name == file) return sound();
  return tune(name);
}

// Returns the sound as a WAV file with 16 bits and one channel.
std::string waveFile(const Samples& sound) {
  std::string bytes;
  const auto put = [&](unsigned value, int count) {
    for (int i = 0; i < count; ++i) bytes += static_cast<char>(value >> 8 * i & 255);
  };
  const auto length = static_cast<unsigned>(sound.size() * 2);
  // 36 counts what follows this length apart from the samples: 4 bytes of "WAVE", 24 of the format
  // part and 8 of the data's header.
  bytes += "RIFF", put(36 + length, 4), bytes += "WAVEfmt ";
  put(16, 4), put(1, 2), put(1, 2), put(kRate, 4), put(kRate * 2, 4), put(2, 2), put(16, 2);
  bytes += "data", put(length, 4);
  // Goes through int, since turning a negative float directly into unsigned is undefined; put()
  // then writes the low 16 bits, lowest byte first.
  for (const float sample : sound)
    put(static_cast<unsigned>(static_cast<int>(std::clamp(sample, -1.0f, 1.0f) * 32767)), 2);
  return bytes;
}

}  // namespace

bool has(std::string_view name) { return name.ends_with(".mp3"); }

std::string make(std::string_view name, const std::string& folder) {
  // Without a slash rfind() gives npos, and npos + 1 is 0, so nothing is cut off.
  name.remove_prefix(name.rfind('/') + 1);
  const std::string path = folder + "/" + std::string(name) + ".wav";
  // A kept file is used even after its generator has changed; delete it to hear the new sound.
  if (files::isFile(path)) return path;
  return files::makeFolder(folder) && files::writePath(path, waveFile(soundOf(name))) ? path : "";
}

}  // namespace sample::sounds
