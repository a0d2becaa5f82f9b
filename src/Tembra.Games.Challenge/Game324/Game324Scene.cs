/*
 * Stages the space station, where letters go into a row of round portholes in the order of the
 * alphabet. SlotRow builds the play, and beneath the panorama window a table holds the letters.
 * Above, the rocket travels towards its planet. For the ending, Build collects the different
 * letters of all rounds and exhibits them as one code in up to two rows on a taller board.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.SlotRows;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game324;

/// <summary>
/// On the space station, letters in the order of the alphabet are the code that sends a rocket on its way.
/// </summary>
public sealed class Game324Scene()
    : ChallengeScene(324, Setting.SpaceStation.Without("earth", "planet", "samples"), new LettersInOrder(level: 3))
{
    private const float Level = 0.3f;

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("The rocket needs its secret letter code!", "¡El cohete necesita su código secreto de letras!");

    /// <summary>Looks out on the rocket's way to its planet.</summary>
    private static Sprite Window =>
        Drawn.Sprite(
            "panorama window",
            s =>
            {
                s.Bold(Box(-412, -92, 824, 184, 60), Paints.Tangerine, 6);
                s.Fade(Box(-396, -76, 792, 152, 46), 0x2B2F6B, 0x4C4BA0);
                // Scatters 22 stars by remainders, so the sky looks random but is the same each
                // time. Star 5 lands at x = -275, y = -45 with radius 3.5. The remainders keep x
                // within 370 and y within 62 of the centre, inside the pane.
                for (var star = 0; star < 22; star++)
                    s.Flat(Disc(star * 167 % 740 - 370, star * 53 % 124 - 62, 1.5f + star % 3), Ink.White.Alpha(0.8f));
            }
        );

    protected override void Build(Stage stage)
    {
        stage.Board(850, 180, new Vector2(0, Level), order: -9);
        // Covers the play board from one order higher. Its centre at 0.05 lies midway between the
        // two rows of letters, at 0.65 and -0.55.
        stage.Ending.Before.Show(stage.Board(850, 230, new Vector2(0, Level - 0.25f), order: -8).Hidden());

        // A letter used in several rounds is kept where it first occurs, so the code follows the
        // order of the rounds.
        var code = stage.Rounds.SelectMany(round => round.Lesson.Right).DistinctBy(letter => letter.Value).ToList();
        // Rounds up, so the letters fill two rows at most: nine make rows of five and four, 1.96
        // apart. There must be at least one letter, as Chunk rejects a size of zero.
        var half = (code.Count + 1) / 2;
        // HueOf looks through the even round indexes before the odd ones, so a letter found in
        // rounds 0 and 1 takes the colour of round 0.
        foreach (var (row, letters) in code.Chunk(half).Index())
            stage.Exhibits(
                letters.Select(letter => FrameProps.Porthole(HueOf(stage, letter)).With(letter.Picture)),
                new Vector2(0, Level + 0.35f - 1.2f * row),
                step: 9.8f / half
            );
        stage.Prop(Window, new Vector2(0, 2.75f), order: -14);
        // Has to be built before the signal below, which casts stage.Game to
        // Game180_OverrideScript while the stage is still being set up.
        new SlotRow(FrameProps.Porthole)
        {
            SlotLevel = Level,
            HomeLevel = -1.95f,
            ScaleInSlot = 0.66f,
            ScaleAtHome = 0.8f,
            IsRound = true,
        }.Build(stage);
        stage.Prop(stage.Furniture.Table(800, 84), new Vector2(0, -3.25f), order: -8).OnlyHolds(stage);
        // Nothing is left to press while the code is read out.
        stage.Every(round => round.Correct.Before).Signal(((Game180_OverrideScript)stage.Game!).FadeOutGreenButton);
        stage.Prop(Pictures.Planet, new Vector2(4, 2.9f), size: 1.7f, order: -13).Animated(Motions.Sway);
        var rocket = stage
            .Prop(Spacecraft.SmallRocket.WithPivot(0.5f, 0.5f), new Vector2(-3.6f, 2.7f), size: 1.6f, order: -12)
            .Animated(Motions.Bob);
        // A quarter turn lays the rocket along its way, which runs from x = -3.6 to 2.2 and stops
        // short of the planet at 4.
        rocket.Rotation = -90;
        stage.Travels(rocket, new Vector2(2.2f, 2.9f), Sounds.Rocket, hop: 0.3f);
    }

    /// <summary>The letter's colour in the row. Every other round brings only new letters.</summary>
    private Hue HueOf(Stage stage, Choice letter) =>
        Hue.At(
            Number
                + stage
                    .Rounds.OrderBy(round => round.Index % 2)
                    .First(round => round.Lesson.Right.Any(other => other.Value.Equals(letter.Value)))
                    .Number
        );
}
