/*
 * Builds an undersea scene in which dragging a starfish opens a chest, fish swim from it onto a
 * board, and a right answer adds one fish or takes one away. Lift supplies the parts of the chest,
 * and its Script returns the boards, kept in shoals. Build registers SwimOut before Script and
 * ComeOrGo after it, so the order of its calls matters. A single fish, held by the controller as
 * middleImageOpp4, plays the one that comes or leaves in every round.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Lifts;
using Tembra.Games.Sets.Newcomers;

namespace Tembra.Games.Challenge.Game572;

/// <summary>
/// Under the sea, the child lifts a starfish off a chest, and tells one more or one less than the fish that swim out.
/// </summary>
public sealed class Game572Scene()
    : ChallengeScene(
        572,
        Setting.UnderWater.Without("starfish"),
        new OneMoreOneLess(level: 3, Pictures.Fish.With(Pictures.TropicalFish))
    )
{
    /// <summary>
    /// Seconds for the single fish that comes or leaves. The shoal takes 1.4 times as long to reach
    /// the board.
    /// </summary>
    private const double SwimTime = 1;

    /// <summary>Where fish peep out of the chest that is still shut up.</summary>
    private static readonly Vector2[] Lookouts = [new(-0.8f, -1.5f), new(0.8f, -1.5f)];

    private static readonly Vector2 InTheChest = new(0, -2.5f);

    /// <summary>Where the chests of the next rounds stand until the question needs the room.</summary>
    private static readonly Vector2[] Neighbours = [new(-3.5f, -2.5f), new(3.5f, -2.5f)];

    /// <summary>Beside the board, where the one that leaves swims off, and the one more comes from.</summary>
    private static readonly Vector2 Away = new(1.9f, 3.7f);

    /// <summary>Where those that were let out swim about in the end.</summary>
    private static readonly Vector2[] OpenSea =
    [
        new(-3.7f, 1.4f),
        new(-1.2f, 2.5f),
        new(0.9f, 0.7f),
        new(2.6f, 2.3f),
        new(4.1f, 0.3f),
        new(-0.2f, -0.6f),
        new(0.6f, 3.4f),
        new(-3.2f, 3),
        new(2, -1.4f),
        new(4.5f, 2.6f),
    ];

    protected override Line Story =>
        new("Fish are hiding in these old treasure chests!", "¡Hay peces escondidos en estos cofres!");

    /// <summary>
    /// The round shows only the group before the change. The group after it is handed to FillsGap
    /// in ComeOrGo.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) => round with { Shown = [round.GroupBefore()] };

    protected override void Build(Stage stage)
    {
        var lift = new Lift(stage, Pictures.Starfish, upwards: true);
        // This fish is shared by the rounds. It starts unseen, and Swim gives it a new place and
        // direction each time before it is shown.
        var fish = stage
            .Prop(Pictures.TropicalFish, Away, size: 1.1f, order: 30)
            .Animated(Motions.Bob)
            .Unseen()
            .Picture();
        fish.FlipX = true;
        var game = stage.Controller(
            new Override_Game_572_ChallengeController
            {
                frontFrame = lift.Front,
                backFrame = lift.Back,
                introSprites = stage.Each(round => Chest(Hue.At(round.Index))),
                middleImageOpp4 = fish,
                middleSprite = fish.Sprite!,
                upOptionSpriteOpp4 = Pictures.Bubbles.Sprite.Fitted(1.1f, 1.1f),
            }
        );
        stage.WillShow(game.upOptionSpriteOpp4);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Porthole,
                Layout = Layout.Grid(2, Lift.Beside),
                Motion = Motions.Bob,
            }
        );
        // Script fills this further down. The functions given to SwimOut capture the variable and
        // not the empty array, and read it only when their signal fires, so the steps can be
        // registered first. Reading it any earlier would fail on the index.
        SpriteRenderer[] shoals = [];
        foreach (var round in stage.Rounds)
            SwimOut(
                stage,
                round,
                () => Bounds.Around(shoals[round.Index].Owner.Parent!.Position, shoals[round.Index].Sprite!.Size)
            );
        shoals = lift.Script(
            game,
            new Override_Game_572_Intro_InteractionManager
            {
                targetPosition = lift.Target,
                handObject = lift.Hand,
                jumpTime = lift.JumpTimes,
            },
            new Override_Game_572_KeyboardAccessibilityManager(),
            mount: null,
            new(
                "Drag the starfish up to let the fish out.",
                "Arrastra la estrella hacia arriba para que salgan los peces."
            )
        );
        stage.Every(round => round.Question.Before).Signal(game.FadeInOptions).Sound(Sounds.Bubbles);
        foreach (var round in stage.Rounds)
            ComeOrGo(stage, round, shoals[round.Index], game);
        // Zip stops at the shorter list, so no more than two closed chests stand beside the open
        // one, and fewer when fewer rounds are left. Each round makes its own chests within its
        // group, and hides them when its question begins.
        foreach (var round in stage.Rounds)
        foreach (var (next, place) in stage.Rounds.Skip(round.Number).Zip(Neighbours))
            round.Question.Before.Hide(
                stage.Prop(ClosedChest(Hue.At(next.Index)), place, parent: round.Group, order: -13)
            );

        // The right number of the last round decides how many fish swim about in the end: 6 takes
        // the first six places. Take stops at the ten places there are, so a larger number would
        // still show ten.
        foreach (var place in OpenSea.Take((int)stage.Rounds[^1].Right.Choice.Value))
            stage.Ending.Before.Show(
                stage
                    .Prop(Pictures.TropicalFish.Sprite.Resting(Posture.Floats), place, size: 1.4f)
                    .Animated(Motions.Bob)
                    .Hidden()
            );

        stage.Reunites(stage.Found(), level: -3.8f, step: 1.5f, size: 1.4f, middle: 2.2f);
    }

    /// <summary>The fish that are counted peep out of the chest, and swim onto the board as it comes up.</summary>
    /// <param name="board">Where it will be.</param>
    private static void SwimOut(Stage stage, StagedRound round, Func<Bounds> board)
    {
        // One fish is made for each that is counted. The first two peep out at the Lookouts, and
        // the others wait together at InTheChest: of five fish, those with indexes 2 to 4 start at
        // that one point.
        SceneObject[] shoal =
        [
            .. Enumerable
                .Range(0, round.Lesson.Quantities[0].Count)
                .Select(index =>
                    stage
                        .Prop(
                            Pictures.TropicalFish,
                            index < Lookouts.Length ? Lookouts[index] : InTheChest,
                            size: 1,
                            parent: round.Group
                        )
                        .Animated(Motions.Bob)
                ),
        ];
        // The places are worked out when the signal fires, because board() reads shoals, which is
        // still empty while the steps are being registered. Each fish takes one place, and is
        // turned off on arrival so that it does not stay on top of the board's picture. Zip leaves
        // a fish without a place where it is.
        round.Question.Before.Signal(
            () =>
            {
                foreach (var (fish, place) in shoal.Zip(round.Lesson.PlacesOn(board())))
                    fish.MoveTo(place, 1.4f * SwimTime).Then(() => fish.Active = false);
            },
            "the fish swim out"
        );
    }

    /// <summary>One more comes to those on the board, or one leaves them.</summary>
    private static void ComeOrGo(
        Stage stage,
        StagedRound round,
        SpriteRenderer board,
        Override_Game_572_ChallengeController game
    )
    {
        // The right number is compared with the fish counted at first: 5 fish and an answer of 4
        // mean that one leaves. A number that is not smaller is played as one more coming.
        var isLess = (int)round.Right.Choice.Value < round.Lesson.Quantities[0].Count;
        var fish = game.middleImageOpp4;
        // Place and direction are set before the fish is shown, or it would appear where the last
        // round left it.
        void Swim(Vector2 from, Vector2 to)
        {
            (fish.Owner.Position, fish.FlipX) = (from, isLess);
            game.SetMiddleSprite(true);
            fish.Owner.MoveTo(to, SwimTime);
        }
        // The last place on the board is the one that is filled or left. It is worked out when the
        // swim begins, from the bounds the board has at that moment.
        Vector2 Place() => round.Lesson.PlacesOn(board.Bounds)[^1];
        // A fish that comes is added ahead of FillsGap, so that it swims to its place before the
        // new group is put up.
        if (!isLess)
            round.Correct.Before.Signal(() => Swim(Away, Place()), "one more fish comes").Wait(SwimTime);
        stage.FillsGap(round, board, round.Lesson.GroupAfter());
        // A fish that leaves is added after FillsGap, so that it sets off from a place the new
        // group no longer fills and is not seen twice.
        if (isLess)
            round.Correct.Before.Signal(() => Swim(Place(), Away), "one fish leaves").Wait(SwimTime);
        // Both cases end here: the fish is swapped for the bubbles, which fade out, and the shared
        // picture is unseen again for the next round.
        round.Correct.Before.Signal(() => game.SetMiddleSprite(false), "only bubbles are left").Sound(Sounds.Bubbles);
    }

    private static Sprite ClosedChest(Hue hue) =>
        Drawn.Sprite(
            $"closed {hue} chest",
            s =>
            {
                s.Shadow(0, 0, 110);
                s.ClosedChest(0, 0, 180, 84, new Ink(hue.Color));
            }
        );

    /// <summary>
    /// The chest is split into a front and a back with the lid. Only the second draws the shadow,
    /// so the two together do not darken the ground twice.
    /// </summary>
    private static LiftController.IntroSprite Chest(Hue hue) =>
        new(
            Drawn.Sprite(
                $"front of the {hue} chest",
                s =>
                {
                    s.ChestFront(0, 0, 240, 120, new Ink(hue.Color));
                }
            ),
            Drawn.Sprite(
                $"lid of the {hue} chest",
                s =>
                {
                    s.Shadow(0, 0, 150);
                    s.ChestBack(0, 0, 240, 120, new Ink(hue.Color));
                }
            )
        );
}
