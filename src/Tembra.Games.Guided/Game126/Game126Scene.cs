/*
 * Builds the position-word rounds and adds a moving ball in challenge 2 and a pulsing halo in
 * challenge 3. Suits pins the right answers of the first three challenges, because Build places a
 * tap spot, a loose ball and a halo that fit just those pictures. Build lays out the options
 * first, then hangs the props on the staged options and hands them to the controller, which
 * decides when they move. Each solved round also sends up a balloon.
 */
using static Tembra.Games.Guided.Game126.GP_Game_126_OverrideScript;

namespace Tembra.Games.Guided.Game126;

/// <summary>In the playroom, pets and toys play on, under and next to tables.</summary>
public sealed class Game126Scene() : GuidedScene(126, Setting.Playroom, new PositionWords(level: 1))
{
    /// <summary>In pixels of a position's picture: the middle and the size of what is under its table.</summary>
    private const float BallDrop = 52;
    private const float BallSize = 68;

    /// <summary>
    /// The clip bears the same name as the trigger that the controller sets. Alpha begins and ends
    /// at 0.2, so the loop has no jump.
    /// </summary>
    private static readonly AnimationClip Glowing = new AnimationClip(Highlight, 1.4f, ClipEnd.Loop).Drive(
        "",
        (halo, alpha) => halo.Picture().Alpha = alpha,
        (0, 0.2f),
        (0.7f, 1),
        (1.4f, 0.2f)
    );
    private static readonly AnimationClip Rolling = new AnimationClip("roll", 1.2f, ClipEnd.Loop).Rotate(
        "",
        (0, -35),
        (0.6f, 35),
        (1.2f, -35)
    );

    protected override Line Story => new("Everybody is playing!", "¡Todos están jugando!");

    protected override bool Suits(Round round, int challenge) =>
        challenge switch
        {
            1 => (Position)round.Right[0].Value == Position.OnTable,
            BallChallenge => round.Right[0].Picture == Position.UnderTable.Showing(Pictures.Ball),
            DogChallenge => round.Right[0].Picture == Position.NextToTable.Showing(Pictures.Dog),
            _ => true,
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(4.2f),
                Layout = Layout.At(new(-2.9f, -3.4f), new(2.9f, -3.4f)) with { Anchor = 0 },
                FreshEachRound = true,
            }
        );
        // Challenges count from 1 and rounds from 0, hence the subtraction.
        var dog = stage.Rounds[DogChallenge - 1];
        var halo = stage.Prop(
            Lights.Halo(100),
            dog.Right.Home + new Vector2(1.3f, -0.9f),
            size: 3.6f,
            dog.Group,
            order: 2
        );
        // Keeps the halo unseen until the clip drives its alpha.
        halo.Picture().Alpha = 0;
        stage.Controller(
            new GP_Game_126_OverrideScript
            {
                dogHighLight = halo.Animated(null, Glowing),
                ballUnderTableController = LooseBall(stage, stage.Rounds[BallChallenge - 1].Right),
                ballUnderTableAnimator = new AnimationSet(Rolling),
            }
        );
        var first = stage.Rounds[0];
        var onTheTable = first.Right.Home + Vector2.UnitY * 1.15f;
        first.Turns[0] = first.Turns[0] with { Right = Move.Tap(first.Right.Object) with { Spot = onTheTable } };
        foreach (var round in stage.Rounds)
        {
            // The balloon waits hidden at the option and rises once the round is solved. Its x is
            // 1.6 * index - 3.2, so round 0 ends at -3.2 and round 2 at 0.
            var found = stage
                .Prop(Holders.Balloon(Hue.At(round.Index)).With(Pictures.Star), round.Right.Home, size: 2)
                .Hidden();
            round
                .Solved.Story.Play(round.Right.Object, Motions.Hop)
                .Show(found.Animated(Motions.Sway))
                .Sound(Sounds.SlideUp)
                .Move(found, new Vector2(1.6f * round.Index - 3.2f, 2.7f), seconds: 1.5);
        }
        stage.Reunites(round => round.Answer, level: -3.2f, step: 2.1f, size: 2.1f);
    }

    /// <summary>Takes the ball out of an option's picture, so that it can move by itself.</summary>
    private static SceneObject LooseBall(Stage stage, StagedOption option)
    {
        // The constants are in picture pixels and the stage is not, so they are scaled by shown
        // width over pixel width. A picture 420 pixels wide shown 4.2 wide gives 0.01, which puts
        // the ball 0.52 below the middle at size 0.68.
        var whole = Position.UnderTable.Showing(Pictures.Ball).PixelSize;
        var size = option.Look!.Whole.Size;
        var pixel = size.X / whole.X;
        // The empty table is fitted to the same size as the full picture, so the swap moves
        // nothing else.
        var table = Position.UnderTable.Showing(null).Fitted(size.X, size.Y);
        (option.Data.optionSprite, option.Look) = (table, option.Look with { Bare = table });
        var ball = stage.Prop(
            Pictures.Ball,
            option.Object.Position - Vector2.UnitY * BallDrop * pixel,
            BallSize * pixel,
            option.Object,
            order: 1
        );
        // The ball is a separate picture now and has to follow the option's fading.
        ball.Add(new FadesWith { Leader = option.Object.Picture() });
        return ball.Animated(null);
    }
}
