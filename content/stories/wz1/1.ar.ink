// Nobody Shoots the Moon, chapter 1: Eleven Metres

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Madame Blanc
CONST Blanc = "مدام بلان"
//: Odile
CONST Odile = "أوديل"

//: Louise
VAR player_name = "لويز"

VAR kept_coat = false       // left the ham behind, not the coat

CMD PlayMusic undertow
CMD FadeToBG moon_hill
//: Narrator: Day ninety-nine of the siege. There was zebra for lunch.
Narrator: اليوم التاسع والتسعون من الحصار. كان الغداء حمارًا وحشيًا.
//: Blanc: Come into the light. On Monday we had a spy.
Blanc: تعالي إلى الضوء. يوم الاثنين كان عندنا جاسوس.
CMD OpenFaceCloset
//: Blanc: Good. Your name? It’s for the medal. Or for the headstone.
Blanc: جيد. اسمك؟ من أجل الوسام. أو من أجل شاهد القبر.
//: What name shall we engrave?
CMD EnterName player_name أي اسم ننقش؟
//: Blanc: {player_name}, you’ll carry the post out of the city. Over the enemy.
Blanc: {player_name}، ستحملين البريد إلى خارج المدينة. من فوق العدو.
//: Player: In a balloon. They’ll shoot at it.
Player: في منطاد. سيطلقون عليه النار.
//: Blanc: At a balloon, yes. That’s why I’ve painted it like the moon.
Blanc: على منطاد، نعم. لهذا طليتُه كالقمر. #fe_happy
//: Player: There’s already a moon up there.
Player: لكن في السماء قمرًا. #fe_surprised
//: Blanc: We were promised clouds.
Blanc: لقد وعدونا بالغيوم.
//: Odile: Who counts moons? Good evening. I’m the pilot.
Odile: ومن يعدّ الأقمار؟ مساء الخير. أنا الطيّارة. #fe_happy
//: Player: In that dress?
Player: بهذا الفستان؟
//: Odile: I’ve come straight from the trapeze.
Odile: جئتُ من أرجوحة السيرك مباشرة.
//: Blanc: We’ve run out of pilots. We still have acrobats.
Blanc: نفد عندنا الطيّارون. أما لاعبو السيرك فما زالوا متوفّرين.
//: Player: Have you ever flown?
Player: هل طرتِ من قبل؟
//: Odile: Every evening at eight. Eleven metres.
Odile: كل مساء في الثامنة. أحد عشر مترًا.
//: Blanc: You’re three kilos too heavy. The ham, or the fur coat?
Blanc: هناك ثلاثة كيلوغرامات زائدة. فخذ اللحم، أم معطف الفرو؟
//: Leave the ham
* [FREE nm1_ham اتركي فخذ اللحم]
  ~ kept_coat = true
  //: Narrator: It’s the last ham in the city. You put it down like a baby.
  Narrator: إنه آخر فخذ لحم في المدينة. تضعينه على الأرض كأنه رضيع.
  //: Blanc: We’ll bury it with honours. And with mustard.
  Blanc: سندفنه بمراسم التكريم. وبالخردل. #fe_happy
//: Leave the coat
* [FREE nm1_coat اتركي المعطف]
  //: Player: My aunt’s coat. It’s only rabbit.
  Player: معطف خالتي. إنه مجرد أرنب.
  //: Blanc: Rabbit? That’s Sunday lunch.
  Blanc: أرنب؟ لقد أُنقذ غداء الأحد. #fe_happy
-
//: Narrator: One rope still holds you. Odile has the knife, and doesn’t cut.
Narrator: ما زال يمسككما حبل واحد. السكين مع أوديل، وهي لا تقطع.
//: Odile: There has always been a net.
Odile: كانت هناك دائمًا شبكة. #fe_shy
//: Take her hand
* [FREE nm1_hand خذي يدها]
  //: Odile: I need that hand for the knife.
  Odile: أحتاج إلى هذه اليد للسكين.
  //: Player: You have two.
  Player: لك يدان.
  //: Narrator: She cuts with her left. It takes longer. Neither of you minds.
  Narrator: تقطع باليسرى. يطول ذلك. ولا تمانع أي منكما.
//: Count to three
* [FREE nm1_count عدّي حتى ثلاثة]
  //: Player: One...
  Player: واحد…
  //: Narrator: The rope falls.
  Narrator: يسقط الحبل.
  //: Player: I said one!
  Player: قلتُ واحد! #fe_surprised
  //: Odile: At two I’d have climbed out.
  Odile: عند اثنين كنتُ سأنزل.
-
CMD FadeToBG basket
//: Narrator: The city sinks. Ten thousand soldiers look up and see two moons.
Narrator: تغوص المدينة تحتكما. عشرة آلاف جندي يرفعون رؤوسهم ويرون قمرين.
{ kept_coat:
  //: Odile: Was that a cannon?
  Odile: أكان هذا مدفعًا؟ #fe_surprised
  //: Player: That was my stomach. I miss the ham.
  Player: كانت هذه معدتي. اشتقتُ إلى فخذ اللحم. #fe_shy
- else:
  //: Odile: Your teeth are chattering. Come here. Pilot’s orders.
  Odile: أسنانك تصطكّ. اقتربي. هذا أمر من الطيّارة.
  //: Player: You’re shaking, too.
  Player: وأنتِ أيضًا ترتجفين. #fe_shy
}
//: Narrator: A pigeon lands on the edge. It comes from outside the city, with a note on its leg.
Narrator: تحطّ حمامة على الحافة. جاءت من خارج المدينة، وفي ساقها رسالة.
//: Odile: “Why don’t you answer? The war has been over since Tuesday.”
Odile: «لماذا لا تجيبون؟ الحرب انتهت منذ الثلاثاء.» #fe_surprised
//: Narrator: A bang. Now there’s a hole in the moon.
Narrator: دويّ. الآن في القمر ثقب.
//: Player: Then who is shooting at us?
Player: فمن يطلق علينا النار إذن؟ #fe_surprised
-> END
