#pragma once
#include <string>

#include "engine/base/object.h"

// Background music and the click of buttons, as the player has switched them.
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
  void onAudit() { auditFlag_ = true; }  // silent from now on

  void playBGM();                           // one of the background tracks
  void playMusic(const std::string& file);  // in a loop; goes on when it plays already
  void resumeBGM();                         // the track from its beginning
  void stop();
  void pause();
  void resume();
  void playClick();
  void playSound(const std::string&) {}  // the match's own sounds stay silent
  void playTransfer() {}

 private:
  bool isMusicOff() const { return auditFlag_ || !music_; }
  bool music_, effects_, auditFlag_ = false;
  std::string currentMusic_;
};
