#pragma once

// The red dots of the home screen that sum up others. Above 0: something waits behind the button.
namespace homeTips {

int ofButton(int page, int button);  // button 0 to 5
int ofPage(int page);
int ofMatches();  // the tab of the bottom menu

}  // namespace homeTips
