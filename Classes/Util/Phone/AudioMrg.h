#pragma once
#include <string>

#include "engine/base/object.h"

// Plays the background music and the click of buttons, unless the player has switched them off.
class AudioMrg : public Object {
 public:
  static AudioMrg* getInstance();
  AudioMrg();

  void onBGM();
  void offBGM();
  void onSND();
  void offSND();
  bool getMusicStatus() const { return music_; }
  bool getEffectStatus() const { return effects_; }
  void onAudit() { auditFlag_ = true; }  // for the store's review: silent from now on

  void playBGM();                           // one of the background tracks
  void playMusic(const std::string& file);  // in a loop; a track that is already playing goes on
  void resumeBGM();                         // starts the track again
  void stop();
  void pause();
  void resume();
  void playClick();
  void playSound(const std::string&) {}  // does nothing: matches have no sounds
  void playTransfer() {}

 private:
  bool isMusicOff() const { return auditFlag_ || !music_; }
  bool music_, effects_, auditFlag_ = false;
  std::string currentMusic_;
};
