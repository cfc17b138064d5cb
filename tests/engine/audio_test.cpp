/*
 * Plays sound files through SDL_mixer with SDL's dummy driver, so no sound device is needed. The
 * helpers build MP3 and WAV data of a chosen length, the tests write it to the writable directory,
 * and the mixer's own queries tell what is playing. The driver variable and the log sink are
 * global: both tests set them before audio::open() and undo them at the end.
 */
#include "engine/audio/audio.h"

#include <SDL2/SDL_mixer.h>
#include <gtest/gtest.h>

#include "engine/base/files.h"
#include "engine/base/log.h"

namespace {

// Silence in frames of 1/38 second.
std::string mp3(int frames) {
  std::string one("\xFF\xFB\x10\xC0", 4), all;
  one.resize(104, '\0');
  for (int i = 0; i < frames; ++i) all += one;
  return all;
}

// Builds a 16-bit mono WAV file: a header of 44 bytes, then `length` zero bytes. One second takes
// rate * 2 bytes, so wave(44100, 88200 * 20) lasts 20 seconds.
std::string wave(unsigned rate, unsigned length) {
  std::string bytes;
  const auto put = [&](unsigned value, int count) {
    // Writes the lowest byte first, as WAV requires. The shift is done before the mask, since >>
    // binds tighter than &.
    for (int i = 0; i < count; ++i) bytes += static_cast<char>(value >> 8 * i & 255);
  };
  bytes += "RIFF", put(36 + length, 4), bytes += "WAVEfmt ";
  put(16, 4), put(1, 2), put(1, 2), put(rate, 4), put(rate * 2, 4), put(2, 2), put(16, 2);
  bytes += "data", put(length, 4);
  return bytes + std::string(length, '\0');
}

TEST(Audio, ASoundEffectThatUnpacksToMinutesIsNotPlayed) {
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  setLogSink([](LogLevel, const std::string&) {});
  audio::open();
  const struct {
    const char* what;
    std::string bytes;
    bool heard;
  } cases[] = {{"the crowd at a goal", mp3(38 * 20), true},
               {"the same, not packed", wave(44100, 88200 * 20), true},
               {"a click", mp3(4), true},
               {"two minutes", mp3(38 * 120), false},
               {"two hours", wave(10, 20 * 7200), false},
               {"no sound", "<html>", false}};
  // The file of two hours has just 144044 bytes, since 10 samples a second make 20 bytes. Its size
  // on disk therefore gives no hint of its length.
  for (const auto& [what, bytes, heard] : cases) {
    const std::string path = files::writableDirectory() + what;
    files::writePath(path, bytes);
    audio::playEffect(path);
    EXPECT_EQ(Mix_Playing(-1) > 0, heard) << what;
    // An effect that is still playing would make the next case count as heard.
    Mix_HaltChannel(-1);
    files::removeTree(path);
  }
  audio::close();
  setLogSink({});
  unsetenv("SDL_AUDIODRIVER");
}

TEST(Audio, AfterSleepTheMusicContinuesAtTheSamePosition) {
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  setLogSink([](LogLevel, const std::string&) {});
  // Mix_QuerySpec returns how often the device is open, so 0 means closed.
  const auto isOpen = [] { return Mix_QuerySpec(nullptr, nullptr, nullptr) > 0; };
  const std::string path = files::writableDirectory() + "track.wav";
  files::writePath(path, wave(44100, 88200 * 60));
  audio::open();
  audio::playMusic(path);
  Mix_SetMusicPosition(30);
  audio::sleep();
  EXPECT_FALSE(isOpen());
  EXPECT_EQ(audio::music(), path);
  audio::wake();
  EXPECT_TRUE(isOpen() && Mix_PlayingMusic());
  EXPECT_GE(Mix_GetMusicPosition(nullptr), 30);
  audio::sleep();
  // SDL has no driver of this name, so the next wake() can't open the device. The position must
  // outlast that failure until the wake() after it.
  setenv("SDL_AUDIODRIVER", "none", 1);
  audio::wake();
  EXPECT_FALSE(isOpen());
  audio::sleep();
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  audio::wake();
  EXPECT_TRUE(isOpen() && Mix_PlayingMusic()) << "one refusal is not for good";
  EXPECT_GE(Mix_GetMusicPosition(nullptr), 30);
  audio::sleep();
  audio::playMusic(path);
  audio::wake();
  EXPECT_LT(Mix_GetMusicPosition(nullptr), 30) << "music that was chosen during the sleep starts at its beginning";
  audio::sleep();
  audio::close();
  audio::wake();
  EXPECT_FALSE(isOpen()) << "closed audio stays closed";
  files::removeTree(path);
  setLogSink({});
  unsetenv("SDL_AUDIODRIVER");
}

}  // namespace
