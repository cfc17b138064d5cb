/*
 * Plays music and effects through SDL_mixer, with its state in a few variables of this file. The
 * name of the wanted track is kept apart from the loaded music, so a track chosen without a sound
 * device starts once open() succeeds. sleep() closes the device but keeps name and position, and
 * wake() opens it again and jumps there.
 */
#include "engine/audio/audio.h"

#include <SDL2/SDL.h>
#include <SDL2/SDL_mixer.h>

#include <unordered_map>

#include "engine/base/files.h"
#include "engine/base/log.h"

namespace audio {
namespace {

// "heard" is true while the device is open; "sleeps" is true from sleep() until wake() gets the
// device back or close() is called.
bool heard = false, sleeps = false;
double place = 0;  // seconds into the track, where it will continue
std::string track;
Mix_Music* playing = nullptr;
std::unordered_map<std::string, Mix_Chunk*> effects;  // by path; null: the file cannot be read

// Loads an effect, unless it is too long: effects are unpacked in memory, where a small file may take thousands of
// times its size.
Mix_Chunk* loadEffect(const std::string& path) {
  constexpr double kMostSeconds = 30;
  Mix_Music* look = Mix_LoadMUSType_RW(SDL_RWFromFile(path.c_str(), "rb"), MUS_NONE, 1);
  if (!look) return nullptr;
  const Mix_MusicType type = Mix_GetMusicType(look);
  const double seconds = Mix_MusicDuration(look);
  Mix_FreeMusic(look);
  // SDL_mixer gives a negative duration if it cannot tell the length, so such files are refused
  // too.
  const bool isFine = (type == MUS_MP3 || type == MUS_WAV) && seconds >= 0 && seconds <= kMostSeconds;
  return isFine ? Mix_LoadWAV(path.c_str()) : nullptr;
}

}  // namespace

void open() {
  if (heard) return;
  if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return logInfo("no sound: %s", SDL_GetError());
  if (Mix_OpenAudio(44100, MIX_DEFAULT_FORMAT, 2, 2048) != 0) {
    logInfo("no sound: %s", Mix_GetError());
    return SDL_QuitSubSystem(SDL_INIT_AUDIO);
  }
  Mix_AllocateChannels(16);
  heard = true;
  if (!track.empty()) playMusic(std::string(track));
}

void close() {
  sleeps = false;
  stopMusic();
  if (!heard) return;
  Mix_HaltChannel(-1);
  for (auto& [path, effect] : effects) Mix_FreeChunk(effect);
  effects.clear();
  Mix_CloseAudio();
  SDL_QuitSubSystem(SDL_INIT_AUDIO);
  heard = false;
}

void sleep() {
  if (!heard) return;
  // close() clears both the track's name and "sleeps", so the name is saved before it and both are
  // set after it.
  const std::string name = track;
  place = playing ? Mix_GetMusicPosition(playing) : 0;
  close();
  track = name;
  sleeps = true;
}

void wake() {
  if (!sleeps) return;
  open();
  sleeps = !heard;  // if the device was refused, the next wake() tries again
  if (playing && place > 0) Mix_SetMusicPosition(place);
}

void playMusic(std::string_view file) {
  // Copied first, since the caller may pass music(), which stopMusic() clears.
  const std::string name(file);
  stopMusic();
  track = name;
  // Without a device the old position is dropped, so that a track chosen during sleep starts at
  // its beginning after wake().
  if (!heard) return void(place = 0);
  const std::string path = files::find(name);
  if (path.empty()) return;
  playing = Mix_LoadMUS(path.c_str());
  if (!playing) return logWarnOnce("sound cannot be read: " + name);
  Mix_PlayMusic(playing, -1);
}

void stopMusic() {
  track.clear();
  if (!playing) return;
  Mix_HaltMusic();
  Mix_FreeMusic(playing);
  playing = nullptr;
}

void pauseMusic() {
  if (playing) Mix_PauseMusic();
}
void resumeMusic() {
  if (playing) Mix_ResumeMusic();
}
const std::string& music() { return track; }

void playEffect(std::string_view file) {
  if (!heard) return;
  const std::string path = files::find(file);
  if (path.empty()) return;
  // A failed load stays in the map as null, so the file is not tried again until close() empties
  // the map.
  const auto [found, isNew] = effects.try_emplace(path, nullptr);
  if (isNew) found->second = loadEffect(path);
  if (found->second)
    Mix_PlayChannel(-1, found->second, 0);
  else
    logWarnOnce("sound cannot be read: " + std::string(file));
}

void pauseEffects() {
  if (heard) Mix_Pause(-1);
}
void resumeEffects() {
  if (heard) Mix_Resume(-1);
}

}  // namespace audio
