#pragma once

// The red dots of the home screen that sum up others. A button has a dot if its value is above 0.
namespace homeTips {

int ofButton(int page, int button);  // button 0 to 5
int ofPage(int page);
int ofMatches();  // for the matches' tab in the bottom menu

}  // namespace homeTips
