using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Lifts;
using Tembra.Games.Sets.Newcomers;

namespace Tembra.Games.Challenge.Game572;

/// <summary>
/// Under the sea, the child lifts a starfish off a chest, and tells one more or one less than the fish that swim out.
/// </summary>
public sealed class Game572Scene()
    : ChallengeScene(572, Setting.UnderWater, new OneMoreOneLess(level: 3, Pictures.Fish.With(Pictures.TropicalFish)))
{
    private const int RoundWithAStraggler = 4;

    /// <summary>Where fish peep out of the chest that is still shut up.</summary>
    private static readonly Vector2[] Lookouts = [new(-0.8f, -1.5f), new(0.8f, -1.5f)];

    /// <summary>Where the chests of the next rounds stand until the question needs the room.</summary>
    private static readonly Vector2[] Neighbours = [new(-3.5f, -2.5f), new(3.5f, -2.5f)];

    /// <summary>Where the one that leaves swims off, beside the board.</summary>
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

    protected override Round Adapted(Round round, int challenge) => round with { Shown = [round.GroupBefore()] };

    protected override void Build(Stage stage)
    {
        var lift = new Lift(stage, Pictures.Starfish, upwards: true);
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
        var shoals = lift.Script(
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
            stage.FillsGap(round, shoals[round.Index], round.Lesson.GroupAfter());
        foreach (var place in Lookouts)
        {
            var fishInside = stage.Prop(Pictures.TropicalFish, place, size: 1).Animated(Motions.Bob);
            stage.Every(round => round.Question.Before).Hide(fishInside);
            foreach (var round in stage.Rounds)
                round.Prepare(() => fishInside.Active = true);
        }
        foreach (var round in stage.Rounds)
        foreach (var (next, place) in stage.Rounds.Skip(round.Number).Zip(Neighbours))
            round.Question.Before.Hide(
                stage.Prop(ClosedChest(Hue.At(next.Index)), place, parent: round.Group, order: -13)
            );

        foreach (var place in OpenSea.Take((int)stage.Rounds[^1].Right.Choice.Value))
            stage.Ending.Before.Show(
                stage
                    .Prop(Pictures.TropicalFish.Sprite.Resting(Posture.Floats), place, size: 1.4f)
                    .Animated(Motions.Bob)
                    .Hidden()
            );

        stage.Reunites(stage.Found(), level: -3.8f, step: 1.5f, size: 1.4f, middle: 2.2f);

        var oneLess = stage.Rounds[RoundWithAStraggler - 1].Correct;
        oneLess.Before.Signal(() => game.SetMiddleSprite(true), "one fish leaves");
        oneLess
            .After.Signal(() => game.SetMiddleSprite(false), "only bubbles are left")
            .Sound(Sounds.Bubbles)
            .Wait(0.4);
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
