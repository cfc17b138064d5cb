-- The course of a match for each score. Each round begins with the attacking side (1 home, 2 away). Its lines are
-- "second,action,player,players named in the text": h7 is the home side's player at position 7, a7 the other side's.
return {
  ["2:1"] = {
    star = 2,
    statistics = {
      atkKongQiu = 56, atkSheMen = 8, atkSheZheng = 6, atkZhugong = 1, atkQiangduan = 18, atkPuJiu = 3, atkVs = 3,
      defKongQiu = 44, defSheMen = 6, defSheZheng = 4, defZhugong = 0, defQiangduan = 15, defPuJiu = 4, defVs = 2,
    },
    rounds = {
      {1, "8,1015,h10,h10", "150,1002,h8,h8,h6", "310,2001,h9,h9,a2"},
      {2, "480,1004,a10,a10", "620,5001,a9,a9"}, {1, "750,3001,h11,h11,a6", "790,9823,h10,h11,h10"},
      {2, "1390,2003,a9,a9,h3", "1420,4001,a9,a9,h1"}, {1, "1805,7001,h7,h7,8023", "2045,9804,h10,h10"},
      {2, "2225,2002,a6,a6,h5", "2260,4004,a10,a10,h1"}, {1, "2700,1016,h6,h6", "2950,5003,h9,h9"},
      {2, "3300,6002,a7,a7", "3345,9806,a7,a7"}, {1, "3720,3002,h4,h4,a9", "4010,4002,h10,h10,a1"},
      {2, "4380,1006,a3,a3,a9", "4420,5002,a9,a9"},
      {1, "4800,1005,h7,h7", "5130,6007,h10,h10", "5340,5006,h11,h11"},
    },
  },
  ["3:2"] = {
    star = 2,
    statistics = {
      atkKongQiu = 52, atkSheMen = 9, atkSheZheng = 5, atkZhugong = 1, atkQiangduan = 14, atkPuJiu = 2, atkVs = 4,
      defKongQiu = 48, defSheMen = 6, defSheZheng = 4, defZhugong = 0, defQiangduan = 17, defPuJiu = 2, defVs = 3,
    },
    rounds = {
      {2, "10,1015,a9,a9", "205,1003,a6,a6,a8", "400,2004,a11,a11,h3", "435,9808,a11,a11"},
      {1, "660,1012,h7,h7", "860,1008,h2,h2,h9", "905,4003,h9,h9,a1"},
      {2, "1290,6001,a8,a8", "1325,4007,a10,a10,h1"}, {1, "1660,7003,h11,h11,8011,h10", "1710,9802,h10,h10"},
      {2, "1990,1011,a7,a7", "2330,2005,a10,a10,h2", "2370,9901,a10,a10,h1"},
      {1, "2700,1016,h8,h8", "2895,1017,h6,h6,h11", "2940,5004,h11,h11"},
      {1, "3440,2006,h9,h9,a4", "3485,9822,h11,h9,h11"}, {2, "3870,3005,a3,a3,h10", "3960,5005,a8,a8"},
      {1, "4330,6002,h10,h10", "4375,4005,h10,h10,a1"}, {2, "4630,1007,a9,a9", "4680,2003,a9,a9,h5"},
      {1, "4860,3008,h5,h5,a9", "5180,6008,h7,h7", "5320,9805,h9,h9", "5400,6010,h6,h6"},
    },
  },
  ["3:1"] = {
    star = 3,
    statistics = {
      atkKongQiu = 61, atkSheMen = 10, atkSheZheng = 7, atkZhugong = 2, atkQiangduan = 19, atkPuJiu = 3, atkVs = 2,
      defKongQiu = 39, defSheMen = 5, defSheZheng = 4, defZhugong = 0, defQiangduan = 12, defPuJiu = 4, defVs = 1,
    },
    rounds = {
      {1, "9,1015,h9,h9", "180,1006,h4,h4,h11", "215,2007,h11,h11,a2", "250,9822,h11,h10,h11"},
      {2, "700,1013,a10,a10"}, {1, "745,3007,h3,h3,a10", "1240,1003,h8,h8,h7", "1290,4009,h7,h7,a1"},
      {2, "1730,2005,a9,a9,h2", "1780,9807,a9,a9"}, {1, "2210,6001,h6,h6", "2255,5003,h10,h10"},
      {2, "2700,1016,a8,a8"}, {1, "2990,3006,h4,h4,a11", "3380,7001,h10,h10,8023", "3425,9803,h10,h10"},
      {2, "3900,6002,a7,a7", "3950,4004,a10,a10,h1"}, {1, "4360,1014,h8,h8,h9", "4405,9901,h9,h9,a1"},
      {2, "4880,1007,a9,a9", "4925,5001,a9,a9"}, {1, "5400,6010,h11,h11"},
    },
  },
  ["1:1"] = {
    star = 1,
    statistics = {
      atkKongQiu = 49, atkSheMen = 7, atkSheZheng = 3, atkZhugong = 0, atkQiangduan = 16, atkPuJiu = 2, atkVs = 2,
      defKongQiu = 51, defSheMen = 6, defSheZheng = 3, defZhugong = 0, defQiangduan = 16, defPuJiu = 2, defVs = 3,
    },
    rounds = {
      {1, "12,1015,h11,h11", "250,1014,h7,h7,h10", "300,5007,h10,h10"},
      {2, "760,3003,a5,a5,h9", "930,1010,a2,a2,a7"}, {1, "1160,2007,h6,h6,a6", "1205,4009,h6,h6,a1"},
      {2, "1575,7002,a10,a10,8011,h4", "1620,9903,a10,a10,h1"}, {1, "2130,1009,h8,h8", "2480,5002,h9,h9"},
      {2, "2700,1016,a8,a8", "3130,4007,a11,a11,h1"},
      {1, "3585,3007,h7,h7,a8", "3620,1013,h11,h11", "3660,9807,h11,h11"},
      {2, "4110,6003,a9,h3,a9", "4150,5008,a9,a9"}, {1, "4500,6006,h10,h10,a4", "4720,4006,h10,h10,a1"},
      {2, "5060,1018,a7,a7", "5270,5003,a10,a10"}, {1, "5400,6009,h7,h7", "5550,5006,h9,h9"},
    },
  },
  ["1:2"] = {
    star = 0,
    statistics = {
      atkKongQiu = 54, atkSheMen = 6, atkSheZheng = 4, atkZhugong = 0, atkQiangduan = 13, atkPuJiu = 2, atkVs = 2,
      defKongQiu = 46, defSheMen = 5, defSheZheng = 4, defZhugong = 1, defQiangduan = 19, defPuJiu = 3, defVs = 4,
    },
    rounds = {
      {1, "9,1015,h9,h9", "220,1003,h8,h8,h7", "370,9801,h9,h9"}, {2, "810,1017,a4,a4,a11", "855,4008,a11,a11,h1"},
      {2, "1460,2002,a9,a9,h5", "1500,5001,a9,a9"},
      {1, "1910,3004,h3,h3,a10", "2200,1013,h10,h10", "2240,4002,h10,h10,a1"},
      {2, "2700,1016,a6,a6", "3090,1002,a7,a7,a9", "3130,9824,a9,a7,a9"},
      {1, "3520,7004,h11,a4,8032,h11", "3600,5005,h11,h11"},
      {2, "4215,6004,a3,a3", "4470,1006,a5,a5,a10", "4505,9902,a10,a10,h1"},
      {1, "4920,1012,h7,h7", "5050,6001,h6,h6", "5090,5004,h11,h11"},
      {2, "5310,6010,a9,a9"}, {1, "5470,6009,h8,h8", "5580,4001,h10,h10,a1"},
    },
  },
  ["1:3"] = {
    star = 0,
    statistics = {
      atkKongQiu = 47, atkSheMen = 7, atkSheZheng = 5, atkZhugong = 0, atkQiangduan = 15, atkPuJiu = 1, atkVs = 2,
      defKongQiu = 53, defSheMen = 6, defSheZheng = 4, defZhugong = 1, defQiangduan = 17, defPuJiu = 4, defVs = 4,
    },
    rounds = {
      {1, "10,1015,h10,h10", "260,1003,h7,h7,h8", "330,4003,h10,h10,a1"},
      {2, "735,1017,a3,a3,a9", "780,9822,a10,a9,a10"}, {1, "1360,2004,h9,h9,a4", "1410,9807,h9,h9"},
      {2, "1865,7001,a7,a7,8023", "1940,5007,a11,a11"}, {1, "2290,6001,h6,h6", "2330,4007,h11,h11,a1"},
      {2, "2700,1016,a6,a6", "3015,2001,a9,a9,h5", "3060,9902,a9,a9,h1"},
      {1, "3570,1018,h8,h8", "3850,5002,h10,h10"},
      {2, "4280,3002,a4,a4,h9", "4475,1014,a8,a8,a10", "4520,9804,a10,a10"},
      {1, "4960,1012,h7,h7", "5100,4009,h9,h9,a1"}, {2, "5400,6010,a11,a11"},
    },
  },
}
