/*
 * Stages a two-choice game about the last sound of a word, in which a helicopter collects each
 * right picture and carries it to an island. Build places the island and the helicopter and has
 * the options laid out, then creates the controller, which needs the crates around those options.
 * The loop at the end gives each round its own flight and its own spot on the island.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game351;

/// <summary>
/// On the coast, the child finds the picture whose word ends with a sound, and a helicopter takes it to an island.
/// </summary>
public sealed class Game351Scene() : GuidedScene(351, Setting.Coast, new LastSounds(level: 2))
{
    /// <summary>
    /// Each leg of a flight is followed by a step that relies on it having ended, so moves and
    /// waits share this one number.
    /// </summary>
    private const double FlightTime = 0.8;
    private static readonly Vector2 Perch = new(1.5f, 3.1f);
    private static readonly Vector2 Shore = new(0, 0.5f);
    /// <summary>
    /// An offset, not a place. It is added to an answer's home or to a landing spot, so that the
    /// helicopter stops over its load and not on top of it.
    /// </summary>
    private static readonly Vector2 Above = new(0, 1.7f);
    private static readonly Sprite Island = Drawn.Sprite(
        "sandy island",
        s =>
        {
            s.Flat(Oval(0, 8, 336, 36), Ink.White.Alpha(0.5f));
            s.Bold(Oval(0, 0, 320, 32), Paints.Sand, 4);
            s.Flat(Oval(0, -5, 290, 21), Paints.Grass);
        }
    );

    public override Sprite Icon => Pictures.Helicopter;
    protected override Line Story =>
        new("The helicopter is taking things to the island!", "¡El helicóptero lleva cosas a la isla!");

    /// <summary>Nobody packs an arm in a crate, and the cat that has flown over is not offered again.</summary>
    protected override bool Suits(Round round, int challenge) =>
        !round.Offers(Pictures.Arm) && (challenge <= 2 || !round.Offers(Pictures.Cat));

    protected override void Build(Stage stage)
    {
        stage.Prop(Island, Shore - Vector2.UnitY * 0.4f, order: -10);
        var helicopter = stage.Prop(Pictures.Helicopter, Perch, size: 2, order: 40).Animated(Motions.Bob);
        var cargo = new Delivery(stage);
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Size = new(3.2f),
                Layout = Layout.Ground(y: -3.7f),
                Children = OptionStyle.Cards,
            }
        );
        // A crate is the parent of its option's object, so this has to follow the layout above.
        // The first round's two crates serve as left and right for the whole game, which relies on
        // Count being 2.
        var crates = stage.Rounds[0].Options.ConvertAll(option => option.Object.Parent!);
        var game = stage.Controller(
            new GP_Game_351_ChallangeController
            {
                leftOption = crates[0],
                rightOption = crates[1],
                birdOption = cargo.Load,
            }
        );
        stage.PointsLeftAndRightWith(game.LeftOptionWiggle, game.RightOptionWiggle);
        foreach (var round in stage.Rounds)
        {
            var place = Shore + Vector2.UnitX * stage.InRow(round, step: 1.2f);
            // The wait matches the first leg, so the helicopter reaches the answer before it turns
            // to the island. For a place at (1.2, 0.5) the second leg ends at (1.2, 2.2).
            round
                .Solved.After.Move(helicopter, round.Right.Home + Above, FlightTime)
                .Wait(FlightTime)
                .Move(helicopter, place + Above, FlightTime, hop: 1.4f);
            // The return to the perch is chained to the delivery, so that the next round's flight
            // starts from there again.
            cargo.Keeps(round, game.DeactivateCorrectOption, place, size: 1.1f).Move(helicopter, Perch, FlightTime);
        }
    }
}
