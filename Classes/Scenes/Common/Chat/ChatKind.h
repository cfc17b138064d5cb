#pragma once

inline constexpr int kChatLevel = 20;  // of the club: below it the player only reads
// After a request that failed, nobody polls until the room is entered again or a message was sent.
inline constexpr float kFirstPollSeconds = 2, kPollSeconds = 10, kChatRowSeconds = 0.2f;

// How the rooms of the chat differ.
struct ChatKind {
  enum class NameTap { None, Row, Title };
  enum class Badges { Honours, Privileges };  // behind the name; with privileges every message is a player's

  bool horns = false;        // their count stands beside the input
  bool serverMarks = false;  // names end in their server's number
  int envelopeChannel = 0;   // as phrase envelopes are asked for; 0: envelopes are shown as plain messages
  NameTap nameTap = NameTap::None;
  Badges badges = Badges::Honours;
};

inline constexpr ChatKind kWorldChat{.horns = true, .envelopeChannel = 1, .nameTap = ChatKind::NameTap::Row};
inline constexpr ChatKind kClubChat{.envelopeChannel = 2, .nameTap = ChatKind::NameTap::Row};
inline constexpr ChatKind kTeamChat{.serverMarks = true, .envelopeChannel = 3, .nameTap = ChatKind::NameTap::Title};
