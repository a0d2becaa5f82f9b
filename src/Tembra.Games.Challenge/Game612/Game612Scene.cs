/*
 * Builds an orchard game of taking away: lemons are dragged from the tree into the basket, and
 * then the child tells how many are left. Harvest prepares the lemons and the label's lettering
 * for each round, and Direct ties the round's timeline to Game_612_ChallangeController, which
 * stops it for the picking and takes it on to the question. Shower adds the encore, where falling
 * lemons are caught and the basket is put on the avatar's head, and the ending, which takes it off
 * again. Tree, basket and label are shared by the rounds.
 */
using Tembra.Games.Sets.EquationBoxes;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game612;

/// <summary>
/// In the orchard, the child picks lemons and tells how many are left, and then carries a catch home on their head.
/// </summary>
public sealed class Game612Scene() : ChallengeScene(612, Setting.Orchard, new TakingAway(level: 3, Pictures.Lemon))
{
    private const float LemonSize = 1.05f;
    private const float BasketSize = 4.4f;
    private const float FallGap = 4.5f;
    private const double ShowerTime = 8;
    private static readonly Vector2 TreeFoot = new(-2.5f, -1.9f);
    private static readonly Vector2 BasketFoot = new(2.9f, -1.6f);
    private static readonly Vector2 BesideTree = new(2.9f, -2.2f);
    private static readonly float[] RowInBasket = [-0.41f, 0.41f, -1.23f, 1.23f];
    /// <summary>
    /// One falling lemon and one landing place are made for each entry. The lemons start at heights
    /// 6, 10.5, 15 and so on up to 28.5, so they come down one after another even when they set off
    /// together.
    /// </summary>
    private static readonly float[] FallsAt = [-3.2f, -0.6f, -4.4f, -1.8f, 0.2f, -2.8f];

    /// <summary>From the foot of the tree, a finger's breadth apart.</summary>
    private static readonly Vector2[] Twigs =
    [
        new(-0.35f, 3.65f),
        new(1.05f, 3.75f),
        new(-1.3f, 2.35f),
        new(0.45f, 5.08f),
        new(-1.75f, 3.75f),
        new(0, 2.3f),
        new(-0.9f, 5.08f),
        new(1.3f, 2.4f),
    ];

    private static readonly Line HowManyLeft = new("How many are left on the tree?", "¿Cuántos quedan en el árbol?");
    private static readonly Line CountTheRest = new(
        "Count the lemons that are still on the tree.",
        "Cuenta los limones que quedan en el árbol."
    );

    public override Sprite Icon => Pictures.Lemon;

    protected override Line Story =>
        new("The lemons are ripe. Help me pick them!", "Los limones ya están maduros. ¡Ayúdame a cortarlos!");

    /// <summary>
    /// The wording alone is replaced. The copy keeps the round's quantities and choices.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = HowManyLeft,
            Hint = CountTheRest,
            Reminder = CountTheRest,
        };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var basket = stage.Prop(stage.Furniture.DeepBasket.OnItsFeet(), BasketFoot, BasketSize);
        // The group draws the basket and its contents as one. Within it the lemons have order 1
        // and the front has 30, so lemons look as if they lie inside, and raising the group's
        // order later lifts everything together.
        basket.Add(new SortingGroup());
        stage.Prop(stage.Furniture.DeepBasketFront.OnItsFeet(), BasketFoot, BasketSize, basket, order: 30);
        var label = stage.Board(372, 100, BasketFoot + new Vector2(0, 4.5f), order: 4);
        var shadow = stage.Prop(Props.Shadow(320), BasketFoot, order: -1);
        // Lemons and landing places are both made from FallsAt, so the two lists have the same
        // length and order. The landing places are children of the basket and move along with it.
        var game = stage.Controller(
            new Game_612_ChallangeController
            {
                fruits = stage.Each(round => Harvest(stage, round, basket)),
                fruitsEndSequence =
                [
                    .. FallsAt.Select((x, index) => FallingLemon(stage, new Vector2(x, 6 + FallGap * index))),
                ],
                fruitsEndSequencePositions =
                [
                    .. FallsAt.Select((_, index) => new SceneObject("Landing", basket) { Position = InBasket(index) }),
                ],
                tree = stage.Prop(Greenery.LemonTree, TreeFoot, order: -8),
                AvatarHead = stage.Cast.AvatarFront.Require<Rig>()[Joint.Head],
                Basket = basket,
                basketNumberObject = stage
                    .Prop(Choices.Gap, label.Position + new Vector2(1.5f, 0), order: 5)
                    .Unseen()
                    .Picture(),
                basketEquation = stage
                    .Prop(Choices.Gap, label.Position - new Vector2(0.45f, 0), order: 5)
                    .Unseen()
                    .Picture(),
                sparkle = Fx.Sparkle.Create(),
                outroSparkle = Fx.Sparkle.Create(),
                outroSparkleBasket = Fx.StarBurst.At(InBasket(0)),
                game_612_KeyboardAccessibility = new(),
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.05f, 1.75f),
                Layout = Layout.Ground(-3.7f, width: 9),
            }
        );
        (stage.Keyboard, stage.HowToPlay) = (game.game_612_KeyboardAccessibility, Line.Empty);
        stage.Effects.shouldOptionsFadeInOnStart = stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        foreach (var round in stage.Rounds)
            Direct(round, game);
        Shower(stage, game, label, shadow);
    }

    /// <summary>A row of four that grows from its middle, and then a heap on top.</summary>
    private static Vector2 InBasket(int place) =>
        BasketFoot + (place < 4 ? new Vector2(RowInBasket[place], 2.15f) : new Vector2(0.82f * (place - 4.5f), 2.65f));

    private static Fruit Harvest(Stage stage, StagedRound round, SceneObject basket)
    {
        var (count, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        var crop = new SceneObject("Lemons", stage.Play).Hidden();
        // There are eight twigs, so a round can start with eight lemons at most. Take would stop
        // at the eighth without an error, while the label would still name the larger number.
        foreach (var twig in Twigs.Take(count))
            stage
                .Prop(Pictures.Lemon, TreeFoot + twig, LemonSize, crop)
                .Unseen()
                .AsOption(new Game_612_InteractionManager())
                .Tag = FocusTags.ExtraOptionsDD;
        // The hidden lemons stand ready in the basket, one for each that is to be picked, at
        // places 0 up to taken - 1. For 7 lemons with 3 taken, the letterings are 4 and "7 − 3 =".
        return new(
            [.. crop.Children],
            [
                .. Enumerable
                    .Range(0, taken)
                    .Select(place => stage.Prop(Pictures.Lemon, InBasket(place), LemonSize, basket, order: 1).Hidden()),
            ],
            Lettering.Of(count - taken, size: 66),
            Lettering.Of($"{count} − {taken} =", size: 66)
        );
    }

    private static Game_612FruitsMoveDown FallingLemon(Stage stage, Vector2 at)
    {
        var lemon = stage.Prop(Pictures.Lemon, at, size: 1.2f);
        // The touch area is larger than the lemon's size of 1.2, which makes a moving lemon easier
        // to hit.
        lemon.Add(new BoxCollider { Size = new(1.8f) });
        lemon.Add(new SortingGroup { Order = 14 });
        lemon.Add(new TransformAnimation { speed = 14 });
        return lemon.Add(new Game_612FruitsMoveDown());
    }

    private static void Direct(StagedRound round, Game_612_ChallangeController game)
    {
        var (count, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        var picked = Counted(taken, Pictures.Lemon);
        var pick = Says($"Put {picked.English} in the basket.", $"Pon {picked.Spanish} en la canasta.");
        // The section's former speech is cleared, because the round opens with the picking and not
        // with the question. The signal stands after the speech, so lemons are accepted once the
        // child has heard what to do.
        round.Question.Speech.Clear().Say(ThereAre(count, Pictures.Lemon) + pick).Signal(game.AcceptFruitInteraction);
        round.Prompt.Speech.Clear().Say(pick);
        // The question and its prompt both end in the same pause, so the picking is waited for
        // whichever of them was played last.
        round.Question.End = round.Prompt.End = game.FruitSectionPause;

        // The real question comes here, after the picking. How to answer is explained in the first
        // round and left out later.
        round.Special.Speech.Say(HowManyLeft).Say(round.Number == 1 ? Patter.TapIt : Line.Empty);
        round.Special.End = game.QuestionFinished;
        var reminder = round.Section("prompt to answer", _ => game.PromptFinished);
        reminder.Speech.Say(HowManyLeft + CountTheRest);
        // The time is the start of the reminder, so the section has to be made before this is
        // read.
        round.Data.challangeData.challangeAutoCompleteTime = reminder.Start;
        round.FailedPrompt.After.Signal(() => game.ControlFruitColliders(true), "let the lemons be counted");
        // The drags go in front of the turns that answer, as the picking comes first. They take
        // the last lemons: of 7 with 3 taken, lemons 4, 5 and 6 go and the first four twigs stay
        // full. Each drag waits until the controller allows dragging.
        round.Turns.InsertRange(
            0,
            game.fruits[round.Index]
                .FruitList.TakeLast(taken)
                .Select(lemon => new Turn(Move.Drag(lemon, InBasket(1))) { When = () => game.FruitDragInteraction })
        );
    }

    private static void Shower(Stage stage, Game_612_ChallangeController game, SceneObject label, SceneObject shadow)
    {
        var encore = stage.InvitesAfterwards(
            new("It's raining lemons! Tap them to catch them.", "¡Llueven limones! Tócalos para atraparlos.")
        );
        // Catching is allowed before the lemons are sent down, so the first one can be caught as
        // well.
        encore
            .Before.Fade(label, 0)
            .Signal(() => game.StartFruitFalling = true, "let lemons be caught")
            .Signal(game.CallEndSequenceFruits)
            .Wait(0.4);
        // After 8 seconds of catching, the lemons fade and the basket goes to the avatar. Its
        // shadow stays on the ground and so fades first. Shrinking and hopping take 0.8 seconds,
        // and the wait of 0.9 lets both finish before the basket is drawn outermost and handed to
        // the head.
        encore
            .After.Wait(ShowerTime)
            .Signal(game.FruitEndSequenceFade)
            .Wait(0.8)
            .Signal(game.ToPlaySparkleOrNot)
            .Wait(0.6)
            .Say(new("You can carry the basket on your head!", "¡Puedes llevar la canasta en la cabeza!"))
            .Fade(shadow, 0)
            .Signal(() => game.Basket.ScaleTo(0.42f, 0.8), "shrink the basket")
            .Move(game.Basket, Floor.Avatar + new Vector2(0, 2.95f), seconds: 0.8, hop: 1.5f)
            .Sound(Sounds.Boing)
            .Wait(0.9)
            .Signal(() => game.Basket.Require<SortingGroup>().Order = Character.OutermostOrder, "wear it outermost")
            .Signal(game.PlaceBasketInHead);
        encore.Then(stage.Ending);
        // The basket goes back under the play area before it moves, since BesideTree is a place on
        // the stage and not on the avatar. Its new shadow is 190 wide in place of 320, close to
        // the basket's scale of 0.6.
        stage
            .Ending.Before.Signal(() => game.FadeTree(1), "bring back the tree")
            .Signal(() => game.Basket.Reparent(stage.Play), "take the basket off")
            .Signal(() => game.Basket.ScaleTo(0.6f, 0.8), "come nearer")
            .Move(game.Basket, BesideTree, 0.8, hop: 0.6f)
            .Show(stage.Prop(Props.Shadow(190), BesideTree, order: -1).Hidden());
        // Each sign gets the number at the start, the number taken and the number left, such as 7,
        // 3 and 4.
        stage.PutsUpSigns(
            "−",
            stage.Each(round =>
                (int[])[.. round.Lesson.Quantities.Select(group => group.Count), (int)round.Right.Choice.Value]
            ),
            level: -3.9f
        );
        // The tree ends up with the lemons left over from the last round, on the same first twigs
        // that the picking turns leave full.
        foreach (var twig in Twigs.Take((int)stage.Rounds[^1].Right.Choice.Value))
            stage.Ending.Before.Show(stage.Prop(Pictures.Lemon, TreeFoot + twig, LemonSize).Hidden());
        // Four of the six lemons are tapped, each while it is on the screen and between heights -2
        // and 4, which is on its way down.
        stage.Key.Ending.AddRange(
            game.fruitsEndSequence.Take(4)
                .Select(lemon => new Turn(Move.Tap(lemon.Owner))
                {
                    When = () => lemon.InScreen && lemon.Owner.Position.Y is < 4 and > -2,
                })
        );
    }
}
