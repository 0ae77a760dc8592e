// Not Before Breakfast, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Aurel
CONST Aurel = "Aurel"
//: Bastian
CONST Bastian = "Bastian"
//: Narrator
CONST Narrator = "Narrateur"

//: Madeleine
VAR player_name = "Madeleine"

VAR butter = false   // gave them rolls; otherwise their pistols are in the oven

CMD PlayMusic herring
CMD FadeToBG street
CMD ForceWearPhenotype rose
//: Aurel: Would you kindly step aside, madam? We’re about to shoot each other.
Aurel: Auriez-vous la bonté de vous écarter, madame ? Nous allons nous entretuer.
//: Player: Not in front of my window. I’m still paying for it.
Player: Pas devant ma vitrine. Je n’ai pas fini de la payer. #fe_angry
//: Bastian: This is a matter of honour.
Bastian: C’est une affaire d’honneur.
//: Player: And that is a matter of glass.
Player: Et ça, c’est une affaire de verre.
//: Aurel: We could stand further to the left.
Aurel: Nous pourrions nous mettre plus à gauche.
//: Player: My geraniums.
Player: Mes géraniums.
//: Bastian: Further to the right?
Bastian: Plus à droite ?
//: Player: My customers. From six o’clock.
Player: Mes clients. À partir de six heures.
//: Aurel: By six we’ll be finished.
Aurel: À six heures, nous aurons terminé.
//: Bastian: One of us will.
Bastian: L’un de nous, du moins. #fe_sad
//: Player: And you want to do that on an empty stomach?
Player: Et vous voulez faire ça le ventre vide ?
//: Bring them hot rolls
* [FREE zyr1_rolls Leur apporter des petits pains chauds]
    ~ butter = true
    //: Narrator: Nobody can hold a pistol and a hot roll. They choose the rolls.
    Narrator: Nul ne peut tenir à la fois un pistolet et un petit pain chaud. Ils choisissent le petit pain.
    //: Bastian: Might there be some butter?
    Bastian: Y aurait-il un peu de beurre ? #fe_shy
//: Take away their pistols
* [FREE zyr1_oven Leur prendre les pistolets]
    //: Player: Give me those. They’re damp. I’ll dry them in the oven.
    Player: Donnez-moi ça. C’est tout humide. Je vais les faire sécher au four.
    //: Narrator: They are so well brought up that they obey.
    Narrator: Ils sont si bien élevés qu’ils obéissent.
    //: Bastian: Did she say “oven”?
    Bastian: Elle a dit « au four » ? #fe_surprised
-
//: Aurel: I’ll aim at your sleeve. It would be a pity to spoil the waistcoat.
Aurel: Je viserai la manche. Ce serait dommage pour le gilet.
//: Bastian: You noticed it? I bought it on Tuesday.
Bastian: Vous l’avez remarqué ? Je l’ai acheté mardi. #fe_shy
//: Aurel: It’s a very good green.
Aurel: C’est un très beau vert. #fe_shy
//: Player: So you know each other.
Player: Vous vous connaissez donc.
//: Bastian: He buys his rolls at six. I come at ten past.
Bastian: Il achète ses petits pains à six heures. Moi, j’arrive à six heures dix.
//: Aurel: For two years. We have never spoken.
Aurel: Depuis deux ans. Nous ne nous sommes jamais parlé.
//: Player: Then how did he insult you?
Player: Alors comment vous a-t-il offensé ?
//: Aurel: By letter.
Aurel: Par écrit.
//: Bastian: I did? You wrote to me!
Bastian: Moi ? C’est vous qui m’avez écrit ! #fe_angry
{ butter:
    //: Narrator: They reach for their pistols. A buttered pistol flies as far as the fountain.
    Narrator: Ils saisissent leurs pistolets. Un pistolet beurré vole jusqu’à la fontaine.
    //: Bastian: Yours flew further.
    Bastian: Le vôtre est allé plus loin. #fe_shy
- else:
    //: Narrator: Behind you, the oven fires. It hits a wedding cake.
    Narrator: Derrière vous, le four fait feu. Il touche une pièce montée.
    //: Player: That was for Saturday.
    Player: Elle était pour samedi. #fe_sad
}
//: Aurel: You wrote: “At dawn, in front of the bakery. You know why.”
Aurel: Vous avez écrit : « À l’aube, devant la boulangerie. Vous savez pourquoi. »
//: “That sounds tender.”
* [FREE zyr1_tender « Je trouve ça tendre. »]
    //: Bastian: Tender?
    Bastian: Tendre ? #fe_surprised
    //: Aurel: If I’d known that, I’d have worn the blue coat.
    Aurel: Si j’avais su, j’aurais mis l’habit bleu. #fe_shy
    //: Bastian: The blue one is magnificent.
    Bastian: Le bleu est magnifique. #fe_shy
//: “That sounds terrible.”
* [FREE zyr1_terrible « Je trouve ça sinistre. »]
    //: Aurel: I made my will last night. I’ve left him my umbrella.
    Aurel: J’ai fait mon testament hier soir. Je lui laisse mon parapluie.
    //: Bastian: Me? Why?
    Bastian: À moi ? Pourquoi ? #fe_surprised
    //: Aurel: You never have one.
    Aurel: Vous n’en avez jamais. #fe_shy
-
//: Narrator: They hold the two letters side by side. It’s the same handwriting.
Narrator: Ils tiennent les deux lettres côte à côte. C’est la même écriture.
//: Bastian: So somebody wrote to us both.
Bastian: Quelqu’un nous a donc écrit à tous les deux. #fe_surprised
//: Aurel: Then we’ll find him and shoot him. Together.
Aurel: Alors nous allons le trouver et l’abattre. Ensemble.
//: Bastian: Together.
Bastian: Ensemble. #fe_happy
//: Narrator: They shake hands on it, and forget to let go.
Narrator: Ils se serrent la main là-dessus, et oublient de lâcher.
//: Narrator: You step in front of your price list. You wrote it yourself.
Narrator: Vous vous mettez devant l’ardoise des prix. C’est vous qui l’avez écrite.
CMD ChangeInnerMonologueMode 1
//: Player: I thought they’d bring flowers.
Player: Je croyais qu’ils apporteraient des fleurs. #fe_shy
CMD ChangeInnerMonologueMode 0
-> END
