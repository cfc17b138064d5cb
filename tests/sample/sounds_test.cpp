/*
 * Has each of five sample sounds written as a WAV file, loads it with SDL and checks that its
 * loudest sample lies between 3000 and 32000. The process id in the folder's name keeps runs at
 * the same time apart.
 */
#include "sample/world/sounds.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <cstdlib>
#include <filesystem>

TEST(SampleSounds, EverySampleSoundIsAudibleWithoutClipping) {
  const std::string folder = testing::TempDir() + "sample-sounds-" + std::to_string(getpid());
  for (const char* name : {"anjianyin.mp3", "kaichang.mp3", "jinqiu.mp3", "match.mp3", "sound/beijing4.mp3"}) {
    SCOPED_TRACE(name);
    ASSERT_TRUE(sample::sounds::has(name));
    SDL_AudioSpec format;
    Uint8* bytes = nullptr;
    Uint32 length = 0;
    ASSERT_TRUE(SDL_LoadWAV(sample::sounds::make(name, folder).c_str(), &format, &bytes, &length)) << SDL_GetError();
    const auto* samples = reinterpret_cast<const Sint16*>(bytes);
    int peak = 0;
    // The length counts bytes, so half of it is the number of samples.
    for (Uint32 i = 0; i < length / 2; ++i) peak = std::max(peak, std::abs(samples[i]));
    EXPECT_GT(peak, 3000);
    EXPECT_LT(peak, 32000);
    SDL_FreeWAV(bytes);
  }
  std::filesystem::remove_all(folder);
}
