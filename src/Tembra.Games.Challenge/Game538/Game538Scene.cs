/*
 * Builds a tree house game in which a thing stands on a table and the child picks its sense from
 * the banners on a branch. Shown chooses the sprite for a round's thing, both on the table and, by
 * way of InProportion, in the closing row. That row and the row of answer banners share the step
 * 1.9, so that each thing ends up under its sense. Along the deck, a squirrel travels towards an
 * acorn.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game538;

/// <summary>The senses hang from a branch, and each right one takes the squirrel nearer to its acorn.</summary>
public sealed class Game538Scene() : ChallengeScene(538, Setting.TreeHouse, new Senses(level: 2))
{
    private const float Deck = -3.85f;
    /// <summary>
    /// InProportion draws these at 0.7 of the usual size. Another small thing has to be listed
    /// here, or it will be as large as a rabbit.
    /// </summary>
    private static readonly Sprite[] Small = [Pictures.Rose, Pictures.Lemon, Pictures.Bird];
    private static readonly Vector2 TableTop = new(0, -1.55f);

    /// <summary>Stars are seen by night, but it is day here.</summary>
    private static readonly Sprite StarryNight = Composed.Painted(
        "picture of the stars",
        200,
        190,
        canvas =>
        {
            var s = new Sketch(canvas);
            // Both boxes are centred on the origin, and the inner one is 14 units further in on
            // each side (96 - 82 and 91 - 77), which leaves an even wooden frame around the night
            // sky.
            s.Bold(Box(-96, -91, 192, 182, 10), Paints.Bark, 6);
            s.Flat(Box(-82, -77, 164, 154, 6), Paints.Cobalt.Dark(0.65f));
            foreach (
                var (x, y, size) in ((int, int, int)[])[(-38, -32, 66), (16, 34, 54), (46, -30, 38), (-48, 44, 32)]
            )
                canvas.DrawFitted(Pictures.Star, Composed.Around(x, y, size, size));
        }
    );

    public override Sprite Icon => Pictures.Squirrel;

    protected override Line Story =>
        new("The squirrel uses its senses to find an acorn!", "¡La ardilla usa sus sentidos para buscar una bellota!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new ChallengeController_Game_538());
        stage.Options(
            new()
            {
                OnHue = FrameProps.Banner,
                Size = new(2.8f),
                Layout = Layout.Branch(3.2f),
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        stage.OwnSubjects();
        // The pivot is at 0.93 of the height, near the upper edge, so that TableTop is the level
        // on which the things stand. Order -12 keeps the table behind them, as they have -10.
        var table = stage.Prop(stage.Furniture.Table(230, 100).WithPivot(0.5f, 0.93f), TableTop, order: -12);
        // The things stand in a row of their own at the end, so the table would only be in the
        // way.
        stage.Ending.Before.Fade(table, 0);
        foreach (var round in stage.Rounds)
        {
            var thing = stage.Standing(Shown(round), TableTop, size: 2, round.Group, order: -10);
            // The pop is tied to the preparation of the round, so that each thing makes its
            // entrance when its own turn comes.
            round.Prepare(() => thing.Play(Motions.PopIn));
        }
        // Each thing stands under its sense.
        stage.Reunites(InProportion, level: -2.1f, size: 1.5f, step: 1.9f, isToScale: true);

        foreach (var round in stage.Rounds)
        {
            // The banners are made now but stay hidden, and enter only before the ending, so that
            // they do not give the answers away.
            var banner = stage
                .Prop(round.Answer, new Vector2(stage.InRow(round, step: 1.9f), 2.4f), size: 1.8f)
                .Hidden();
            stage.Ending.Before.Enters(banner);
        }

        stage.Standing(Pictures.Acorn, new Vector2(-4.4f, Deck), size: 0.9f).Animated(Motions.Breathe);
        // Start and goal are both at the height of Deck, so the squirrel stays level between hops.
        // It stops at x -3.3, short of the acorn at -4.4.
        stage.Travels(
            stage.Standing(Pictures.Squirrel, new Vector2(4.2f, Deck), size: 1.4f),
            new Vector2(-3.3f, Deck),
            Sounds.Hop,
            hop: 0.6f
        );
    }

    /// <summary>A rabbit is larger than a lemon.</summary>
    private static Sprite InProportion(StagedRound round)
    {
        // The lesson's own sprite is tested here, before Shown can replace it. A lemon is fitted
        // into 0.7 by 0.7, while a star is not listed and fills 1 by 1 as the framed night sky.
        var size = Small.Contains(round.Lesson.Shown[0]) ? 0.7f : 1;
        return Shown(round).Fitted(size, size);
    }

    private static Sprite Shown(StagedRound round) =>
        round.Lesson.Shown[0] == Pictures.Star.Sprite ? StarryNight : round.Lesson.Shown[0];
}
