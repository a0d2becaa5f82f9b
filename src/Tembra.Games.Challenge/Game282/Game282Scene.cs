/*
 * Stages a search for pairs among five flowers on an arc. For each round Build writes a flight
 * that starts once the round is solved, calling at the right flowers, then at that round's cell,
 * then home to Perch. Empty cells are laid at the start, and Earns puts a filled one on the same
 * spot, since both take their place from CellOf.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game282;

/// <summary>
/// In the meadow, a bee visits the two flowers with the same letter, and fills one more cell of its honeycomb.
/// </summary>
public sealed class Game282Scene() : ChallengeScene(282, Setting.Meadow, new LetterPairs(level: 3))
{
    private const double FlightTime = 0.6;
    private static readonly Vector2 Perch = new(-2.6f, 2.6f);
    private static readonly Vector2 Comb = new(2.75f, 2.4f);

    /// <summary>
    /// The turn snaps from -360 to 0 at 0.79 seconds, which looks the same, so the bee ends with no
    /// turn left over.
    /// </summary>
    private static readonly AnimationClip Loop = new AnimationClip(
        Game_282_Challenge_Controller_override.CheerTrigger,
        0.8f
    )
        .Rotate("", (0, 0), (0.79f, -360), (0.79f, 0))
        .Move("", (0, 0, 0), (0.4f, 0, 0.7f), (0.8f, 0, 0));

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story =>
        new("This bee needs two flowers at a time to make honey!", "¡Esta abeja hace miel con parejas de flores!");

    protected override void Build(Stage stage)
    {
        var bee = stage.Prop(Pictures.Bee, Perch, size: 1.7f, order: 40).Animated(Motions.Bob, Loop);
        var pollen = Fx.Twinkle.CreateHidden(bee).Owner;
        var game = stage.Controller(new Game_282_Challenge_Controller_override { Avatar = bee, sparkle = [pollen] });
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = Holders.Flower,
                Size = new(2, 3.4f),
                Layout = Layout.Arc(y: -3.7f, rise: 1.2f, width: 10.6f) with { Anchor = 0.02f },
            }
        );
        foreach (var round in stage.Rounds)
        {
            var flight = round.Solved.After.Show(pollen).Sound(Sounds.Bee);
            // Each Wait equals the move before it, so the bee reaches one flower before it leaves
            // for the next.
            foreach (var flower in round.Options.Where(option => option.IsRight))
                flight.Move(bee, flower.Home + Vector2.UnitY * 1.4f, FlightTime, hop: 0.6f).Wait(FlightTime);
            flight.Move(bee, CellOf(round) + Vector2.UnitX, FlightTime).Wait(FlightTime).Signal(game.OnSparkleOff);
            flight.Move(bee, Perch, 2 * FlightTime, hop: 0.5f);
            stage.Prop(Cell(Paints.Linen), CellOf(round), order: -3);
        }
        // Three rounds fill a row: the first row lies at -3.7 and the second two units higher, at
        // -1.7.
        foreach (var (row, rounds) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(rounds.Select(round => round.Answers), level: 2 * row - 3.7f, step: 3.3f, size: 2.6f);
        stage.Earns(round => stage.Prop(Cell(0xFFB81F), CellOf(round)), Sounds.Drip);
        stage.Board(200, 150, Comb + new Vector2(0.66f, 0), order: -6);
    }

    /// <summary>
    /// Even cells sit above the middle and odd ones below: round 0 is at (2.75, 2.68) and round 1
    /// at (3.08, 2.12).
    /// </summary>
    private static Vector2 CellOf(StagedRound round) =>
        Comb + new Vector2(0.33f * round.Index, round.Index % 2 == 0 ? 0.28f : -0.28f);

    private static Sprite Cell(Ink filling) =>
        Drawn.Sprite("cell of a honeycomb", s => s.Bold(Star(0, 0, 28, points: 3, waist: 1), filling, 3));
}
