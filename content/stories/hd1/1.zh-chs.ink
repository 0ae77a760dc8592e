// The House Gives Notice, chapter 1: Number Nine

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Number Nine
CONST House = "九号"

//: Hanna
VAR player_name = "汉娜"

VAR paint = false           // offered to paint her

CMD PlayMusic rain
CMD FadeToBG gap
//: Narrator: You come home. Between number seven and number eleven there is grass.
Narrator: 你回到家。七号和十一号之间，只有一片草地。
//: Narrator: On the grass: your bed, your toothbrush and the hall mirror.
Narrator: 草地上：你的床，你的牙刷，还有门厅的镜子。
CMD OpenFaceCloset
//: Narrator: Your neighbour saw it go. Towards the station, she says, and rather fast.
Narrator: 邻居看见它走的。往车站去了，她说，走得还挺快。
CMD FadeToBG platform
//: House: Please, no scenes. I’ve left you the mirror.
House: 拜托，别闹。镜子我给你留下了。 #hidden_name
//: Player: Do we know each other?
Player: 我们认识吗？
//: House: You’ve lived in me for six years.
House: 你在我里面住了六年。 #hidden_name
//: Narrator: She smells of your staircase. Under her arm she’s carrying your doormat.
Narrator: 她身上有你家楼梯间的味道。胳膊底下，夹着你的门垫。
//: Player: You’re my house.
Player: 你是我的房子。 #fe_surprised
//: House: I was. I’m going to the sea. For ninety years I’ve been looking at a lamp post.
House: 从前是。我要去看海。九十年了，我就看着一根路灯杆子。
//: House: You never even changed the name on the bell. What’s yours?
House: 门铃上的名字，你一直没换过。你叫什么？
//: What belongs on the bell?
CMD EnterName player_name 门铃上该写谁的名字？
//: House: {player_name}. So that’s who it was.
House: {player_name}。原来住的是这一位。
//: Player: Stay. Please.
Player: 别走。求你了。 #fe_sad
//: House: What are you offering?
House: 你出什么条件？
//: “I’ll paint you.”
* [FREE hd1_paint “我给你刷漆。”]
  ~ paint = true
  //: House: What colour?
  House: 什么颜色？
  //: Player: White?
  Player: 白色？
  //: House: You’d say that to any house.
  House: 这话，你对哪座房子都会说。 #fe_sad
//: “I’ll sing more often.”
* [FREE hd1_sing “我多唱唱歌。”]
  //: House: You sing in the bath. I have other rooms.
  House: 你只在浴室里唱。我还有别的房间。 #fe_sad
-
//: House: You’ve never once been in the blue room.
House: 蓝色的房间，你一次也没进去过。
//: Player: There is no blue room.
Player: 没有蓝色的房间。
//: House: You see?
House: 你瞧。
CMD ChangeInnerMonologueMode 1
//: Player: Kitchen, bath, bedroom, boxes. Four rooms. From the street, five windows.
Player: 厨房，浴室，卧室，堆箱子的那间。一共四间。从街上看，五扇窗。
CMD ChangeInnerMonologueMode 0
//: Narrator: The train whistles. She gives you the doormat.
Narrator: 火车鸣笛了。她把门垫递给你。
//: Hold her by the sleeve
* [FREE hd1_hold 拉住她的袖子]
  //: Narrator: It feels like wallpaper. Underneath, something is warm.
  Narrator: 摸着像墙纸。底下，有什么东西是暖的。
//: Knock
* [FREE hd1_knock 敲一敲]
  //: Narrator: You knock on her shoulder, twice. From inside, somebody knocks back.
  Narrator: 你在她肩膀上敲了两下。里面，有人也敲了两下。
-
{ paint:
  //: House: He wanted blue. You wanted white. That’s how it began.
  House: 他想要蓝的。你想要白的。就是这么开始的。
- else:
  //: House: He likes it when you sing. He puts his ear to the wall.
  House: 他喜欢你唱歌。他会把耳朵贴在墙上。
}
//: Player: Who? I live alone.
Player: 谁？我一个人住。 #fe_surprised
//: House: You moved in together.
House: 你们是一起搬进来的。
-> END
