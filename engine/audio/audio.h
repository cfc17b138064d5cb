#pragma once
#include <string>
#include <string_view>

// Plays one looped track, and short effects. Files are found through the search paths. A missing file or sound device
// is no error: nothing is heard.
namespace audio {

void open();  // must be called before anything can be heard
void close();
void sleep();  // releases the sound device while the program is in the background
void wake();   // continues the track where it was

void playMusic(std::string_view file);  // plays it from the beginning, in a loop, instead of the present one
void stopMusic();
void pauseMusic();
void resumeMusic();
const std::string& music();  // the track that plays or is paused, even if it cannot be heard

void playEffect(std::string_view file);
void pauseEffects();
void resumeEffects();

}  // namespace audio
