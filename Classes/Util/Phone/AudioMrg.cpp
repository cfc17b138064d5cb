/*
 * Passes requests for background music and clicks on to the audio engine, subject to two stored
 * switches and the flag for the review. playBGM draws a track and hands it to playMusic, which
 * remembers its name for resumeBGM; stop keeps that name, while offBGM clears it.
 */
#include "Util/Phone/AudioMrg.h"

#include <random>

#include "engine/audio/audio.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

constexpr unsigned kTracks = 17;

void storeSwitch(const char* key, bool on) {
  settings::setInt(key, on);
  settings::flush();
}

}  // namespace

AudioMrg* AudioMrg::getInstance() { return single<AudioMrg>(); }

AudioMrg::AudioMrg() : music_(settings::getInt("MusicStatus", 1)), effects_(settings::getInt("EffectStatus", 1)) {}

void AudioMrg::onBGM() {
  // The argument sets music_ before playBGM runs, which would otherwise return at once.
  storeSwitch("MusicStatus", music_ = true);
  playBGM();
}
void AudioMrg::offBGM() {
  currentMusic_.clear();
  // Has to come before music_ turns false, or stop would do nothing.
  stop();
  storeSwitch("MusicStatus", music_ = false);
}
void AudioMrg::onSND() { storeSwitch("EffectStatus", effects_ = true); }
void AudioMrg::offSND() { storeSwitch("EffectStatus", effects_ = false); }

void AudioMrg::playBGM() {
  if (isMusicOff()) return;
  // Lets playMusic start the track anew even if the same one is drawn again.
  currentMusic_.clear();
  std::minstd_rand chance(
      static_cast<unsigned>(wallClock::seconds()));  // calls within one second choose the same track
  playMusic(formatted("beijing%d.mp3", chance() % kTracks));
}

void AudioMrg::playMusic(const std::string& file) {
  if (isMusicOff() || (file == currentMusic_ && file == audio::music())) return;
  audio::playMusic(currentMusic_ = file);
}

void AudioMrg::resumeBGM() {
  if (isMusicOff()) return;
  // Calls the engine directly, since playMusic would skip a track that is already playing.
  if (currentMusic_.empty())
    playBGM();
  else
    audio::playMusic(currentMusic_);
}

void AudioMrg::stop() {
  if (music_) audio::stopMusic();
}
void AudioMrg::pause() {
  if (music_) audio::pauseMusic();
  if (effects_) audio::pauseEffects();
}
void AudioMrg::resume() {
  if (music_) audio::resumeMusic();
  if (effects_) audio::resumeEffects();
}
void AudioMrg::playClick() {
  if (!auditFlag_ && effects_) audio::playEffect("anjianyin.mp3");
}
