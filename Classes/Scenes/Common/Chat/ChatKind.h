#pragma once

inline constexpr int kChatLevel = 20;  // team level from which the player can write
// If the server refuses a request, no new messages are loaded until the player enters the room again or sends a
// message. If no response comes, loading continues.
inline constexpr float kFirstPollSeconds = 2, kPollSeconds = 10, kChatRowSeconds = 0.2f;

// Describes a room of the chat.
struct ChatKind {
  enum class NameTap { None, Row, Title };
  // What is shown behind the name. With Privileges, the room has no notices: every message is shown as a player's.
  enum class Badges { Honours, Privileges };

  bool horns = false;        // shows the number of horns beside the input
  bool serverMarks = false;  // adds the number of the server to names
  // Number of the chat channel in requests for envelopes with a phrase. 0: these envelopes are shown as plain messages.
  int envelopeChannel = 0;
  NameTap nameTap = NameTap::None;
  Badges badges = Badges::Honours;
};

inline constexpr ChatKind kWorldChat{.horns = true, .envelopeChannel = 1, .nameTap = ChatKind::NameTap::Row};
inline constexpr ChatKind kClubChat{.envelopeChannel = 2, .nameTap = ChatKind::NameTap::Row};
inline constexpr ChatKind kTeamChat{.serverMarks = true, .envelopeChannel = 3, .nameTap = ChatKind::NameTap::Title};
