#pragma once
#include <string>
#include <string_view>

// One looped track and short effects, found by the search paths. A missing file, or no sound at all, is silent.
namespace audio {

void open();  // until then, and without a sound device, nothing is heard
void close();
void sleep();  // gives the device back while the program is in the background
void wake();   // the track goes on where it was

void playMusic(std::string_view file);  // from its beginning, in a loop, in place of another
void stopMusic();
void pauseMusic();
void resumeMusic();
const std::string& music();  // the track that plays or is paused, heard or not

void playEffect(std::string_view file);
void pauseEffects();
void resumeEffects();

}  // namespace audio
