/*
 * Builds a counting game whose first round shows single swaying stars, while the later rounds show
 * one bobbing picture with the things in rows. Both are centred on Middle, which is also the
 * centre of the station window. Counted draws a round's quantity for the later rounds and again
 * for the exhibits, which cover the star round too.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.SpaceStations;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game605;

/// <summary>
/// On the space station, the child counts the stars outside, and then the ice pops and carrots for the trip.
/// </summary>
public sealed class Game605Scene() : GuidedScene(605, Portholes.Station, new CountingSupplies(level: 3))
{
    private const int PerRow = 5;
    private const float StarStep = 1.25f;
    private static readonly Vector2 Middle = new(0, 1.8f);

    private static readonly Sprite Window = Drawn.Sprite(
        "station window",
        s =>
        {
            // The post runs from 170 to ground - 8, so its ends overlap the foot, which starts at
            // ground - 16, and the frame, which reaches down to 180. Drawing those two after the
            // post hides the joints.
            var ground = Portholes.Station.DownToGround(Middle.Y);
            s.Shadow(0, ground, 60);
            s.Bold(Box(-15, 170, 30, ground - 178, 6), Paints.Steel, 4);
            s.Bold(Box(-42, ground - 16, 84, 16, 7), Paints.Steel, 3);
            s.Bold(Box(-310, -180, 620, 360, 50), Paints.Tangerine, 6);
            s.Fade(Box(-290, -160, 580, 320, 34), 0x27356B, 0x4B3F9E);
        }
    );

    public override Sprite Icon => Pictures.Astronaut;

    protected override Line Story =>
        new("The astronaut needs our help with counting!", "¡El astronauta necesita ayuda para contar!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        var frames = new Frames(stage, FrameProps.Monitor, new() { Count = 2, Layout = Layout.Ground(-3.8f) });
        var game = stage.Controller(new Override_GP_Game_605_ChallengeController { greenFrame = frames.Green });
        ScatterStars(stage.Rounds[0]);
        foreach (var round in stage.Rounds.Skip(1))
            stage.Prop(Counted(round).Fitted(6.4f, 3.5f), Middle, parent: round.Group).Animated(Motions.Bob);
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        stage.OwnSubjects();
        stage.Prop(Window, Middle, order: -12);
        var astronaut = stage.FloatsOutside(Pictures.Astronaut);
        stage.Exhibits(stage.Each(round => Counted(round)), Middle, step: 2.3f);
        stage.Reunites(round => round.Answer, level: -3.7f, step: 2.3f, size: 2.1f);
        stage.Every(round => round.Correct.Before).Play(astronaut, Motions.Spin).Sound(Sounds.Sparkle);
    }

    private static Sprite Counted(StagedRound round) =>
        Groups.Rows(round.Lesson.Quantities[0].Thing, round.Lesson.Quantities[0].Count, PerRow);

    private static void ScatterStars(StagedRound round)
    {
        var count = round.Lesson.Quantities[0].Count;
        // Half the grid's extent left of and above Middle. The integer division gives the rows
        // less one, and the width is that of a full row, so a short row starts at the left. Seven
        // stars give (7 - 1) / 5 = 1 and a corner of (-2.5, 2.425).
        var corner = Middle + StarStep * new Vector2(1 - PerRow, (count - 1) / PerRow) / 2;
        for (var index = 0; index < count; index++)
        {
            // Rows go downwards, hence the minus: index 6 is column 1 of row 1, at (-1.25, 1.175).
            var place = corner + StarStep * new Vector2(index % PerRow, -(index / PerRow));
            new SceneObject("Star", round.Group) { Position = place }
                .Animated(Motions.Sway)
                .Add(new SpriteRenderer { Sprite = Pictures.Star.Sprite.Fitted(1, 1) });
        }
    }
}
