/*
 * Builds the kitchen game: five rounds in which two heaps of candy are compared by means of
 * switches under the jars, and a last one in which a bag is tapped three times. Build offers the
 * switches first, since Heap reads its count from the options they create, and then gives the
 * heaps and the closing hand to the controller. WriteClosing replaces the last round's speech and
 * ties its sections to the controller's taps. The trigger names and the order of the heaps must
 * agree with what the controller uses.
 */
namespace Tembra.Games.Assessment.Game1018;

/// <summary>
/// In the kitchen, the child chooses between the jars of a candy machine, and at last fills a bag and ties it.
/// </summary>
public sealed class Game1018Scene() : CheckUpScene(1018, Setting.Kitchen, new CompareToTen(level: 3, Pictures.Candy))
{
    private const int PerRow = 3;
    private const float JarX = 2.42f;
    private const float CandySize = 1.1f;

    private static readonly Vector2 BagPlace = new(0, -2.85f);
    /// <summary>
    /// Begins and ends at scale 1, so the loop has no visible jump.
    /// </summary>
    private static readonly AnimationClip Pulsing = new AnimationClip("pulsing", 1.2f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.6f, 1.1f),
        (1.2f, 1)
    );

    public override Sprite Icon => Pictures.Candy;

    protected override int RoundCount => EE_Game_018_Refresh_ChallengeController.Closing;

    protected override Line Story => new("Look at my candy machine!", "¡Mira mi máquina de dulces!");

    protected override void Build(Stage stage)
    {
        stage.Rules.isFirstOppTutorial = true;
        stage.Rules.timeoutType = TimeoutCategory.NoTimeout;
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage.HowToPlay = new Line("Tap the switch under that jar.", "Toca el botón que está debajo de ese frasco.");
        stage.EndsWith(Kept.Answers);
        var foot = new Vector2(0, -3.75f);
        // The machine and its filling share this point because they are drawn to the same
        // coordinates.
        stage.Prop(CandyArt.Machine, foot, order: -8);
        // Both jars are full but for the questions that compare them.
        var filling = stage.Prop(CandyArt.Filling, foot, order: -7);
        foreach (var round in stage.Rounds)
            round.Prepare(() => filling.Active = round == stage.Rounds[^1]);
        var bag = stage.Prop(CandyArt.Bag, BagPlace, order: 4);
        var graded = stage.Rounds.SkipLast(1).ToList();
        // The left switch is offered first and becomes option 0. Heap and the controller both take
        // the index for the side.
        foreach (var round in graded)
            round.OfferSides(Switch(stage, round, -JarX), Switch(stage, round, JarX));

        var hand = new SceneObject("Closing hand", stage.Play) { Position = BagPlace + new Vector2(0.3f, 0.55f) };
        // Hidden at first. The controller finds it by the sprite's name under the holder, and
        // shows it when the closing question opens.
        stage.Prop(Controls.PointingHand, hand.Position, parent: hand, order: 30).Hidden();
        hand.Add(new Animator { States = Pulses("Hand_Pulse", "Hand_Exit") });
        var game = stage.Controller(
            new EE_Game_018_Refresh_ChallengeController
            {
                candyLists = [.. graded.Select(round => new Candies(Heap(stage, round, 0), Heap(stage, round, 1)))],
                handRef = hand,
            }
        );
        foreach (var round in graded)
            round.Prompt.After.Say(stage.HowToPlay);
        WriteClosing(stage, game, bag);
    }

    private static void WriteClosing(Stage stage, EE_Game_018_Refresh_ChallengeController game, SceneObject bag)
    {
        var round = stage.Rounds[^1];
        var tapAgain = new Line("Tap it again!", "¡Tócala otra vez!");
        // A child of the bag with a lower order than the bag's 4, so the sweets look out from
        // behind its upper edge.
        var filling = stage
            .Prop(
                Groups.Line(Pictures.Candy, Pictures.Lollipop, Pictures.Candy),
                BagPlace + new Vector2(0, 0.85f),
                size: 1.6f,
                bag,
                order: -1
            )
            .Hidden();
        var bow = stage.Prop(Pictures.Bow, BagPlace + new Vector2(0, 0.2f), size: 1.1f, bag, order: 6).Hidden();

        // The bag is there from the start, but takes taps only now.
        bag.AsOption().Require<Collider>().Enabled = false;
        round.Offer(bag, round.Lesson.Right[0], isRight: true);
        // The three taps that the controller counts before it ends the closing.
        round.Turns.AddRange(
            Enumerable.Repeat(new Turn(Move.Tap(bag)), EE_Game_018_Refresh_ChallengeController.ClosingTaps)
        );
        round
            .Question.Speech.Clear()
            .Say(new("Now let's fill the bag. Tap the bag!", "Ahora llenemos la bolsa. ¡Toca la bolsa!"));
        round.Prompt.Speech.Clear();
        // Played after the first tap: the sweets appear, and the child is asked for another.
        round
            .Correct.Speech.Clear()
            .Sound(Sounds.Coin)
            .Show(filling)
            .Play(filling, Motions.PopIn)
            .Wait(0.7)
            .Say(tapAgain);
        // Played after the second tap. The sweets are shown here too, so that a jump to this point
        // does not depend on the section before it.
        round
            .Special.Speech.Sound(Sounds.Magic)
            .Show(filling)
            .Show(bow)
            .Play(bow, Motions.PopIn)
            .Wait(0.7)
            .Say(tapAgain);
        // Both sections end by opening the question again for the next tap.
        round.Correct.End = round.Special.End = game.QuestionFinished;
        stage.Ending.Before.Play(bag, Motions.Hop).Effect(Fx.StarBurst, bag);
    }

    /// <summary>
    /// The stop trigger leads to no clip, which ends the pulse.
    /// </summary>
    private static AnimationSet Pulses(string start, string stop) =>
        new AnimationSet().OnTrigger(start, Pulsing).OnTrigger(stop, null);

    private static SceneObject Switch(Stage stage, StagedRound round, float x)
    {
        // The animator sits on this mount because the controller sends its triggers to the parent
        // of each option.
        var mount = new SceneObject("Mount", round.Group) { Position = new Vector2(x, -2.4f) };
        mount.Add(new Animator { States = Pulses("Switch_L_Pulse", "Exit_Pulse") });
        var knob = stage.Prop(CandyArt.Switch, mount.Position, parent: mount).AsOption();
        // The candies are counted in their jars, so each tap on a switch is an answer.
        round.Prepare(() => knob.Require<InteractionManager>().IsMeant = _ => true);
        return knob;
    }

    /// <summary>
    /// Stacks the candies of one side from the bottom up, as many as the option's value says, in
    /// rows of three.
    /// </summary>
    private static SceneObject[] Heap(Stage stage, StagedRound round, int side)
    {
        var count = (int)round.Options[side].Choice.Value;
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(place =>
                {
                    // A last row that is not full is centred. With 7 candies, place 6 is alone in
                    // its row, so inRow is 1 and its offset from the jar's middle is 0.
                    var inRow = Math.Min(PerRow, count - place / PerRow * PerRow);
                    var at = new Vector2(
                        (2 * side - 1) * JarX + 1.05f * (place % PerRow - (inRow - 1) / 2f),
                        -0.1f + 0.78f * (place / PerRow)
                    );
                    var candy = stage.Prop(Pictures.Candy, at, CandySize, round.Group);
                    candy.Add(new BoxCollider { Size = new Vector2(CandySize) });
                    // Must be a child of the candy, where the tap handler and the controller's
                    // feedback both look for it.
                    Fx.Sparkle.At(at, candy).Owner.Scale = new Vector2(0.5f);
                    // Stays unseen until the controller fades in the heaps of its challenge.
                    candy.Picture().Alpha = 0;
                    return candy.Add(new EE_Game_018_Refresh_CandyInteraction()).Owner;
                }),
        ];
    }
}
