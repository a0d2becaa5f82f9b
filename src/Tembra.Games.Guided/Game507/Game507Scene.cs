/*
 * Sets two blocks with cargo before the child in each round, while a ship crosses the harbor
 * behind them. The controller and frames are handed to the stage together, and the hint is added
 * on top by passing the controller's own wiggle method. The ship is independent of the rounds'
 * objects and sounds its horn after the last right answer.
 */
using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Weights;

namespace Tembra.Games.Guided.Game507;

/// <summary>The child weighs up the cargo on the quay, while the ship that has brought it sails on.</summary>
public sealed class Game507Scene()
    : GuidedScene(507, Setting.Harbour, new HeavyAndLight(level: 1, isPair: true, sizeMisleads: true))
{
    public override Sprite Icon => Pictures.Ship;

    protected override Line Story => new("This ship has brought us some boxes!", "¡Este barco nos trajo unas cajas!");

    protected override Round Adapted(Round round, int challenge) => round.WithTrueSizes();

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            Holders.Block,
            new()
            {
                Count = 2,
                Size = new(3),
                Layout = Layout.Ground(-3.7f),
            }
        );
        var game = stage.Controller(new Override_GP_Game_507_ChallengeController());
        stage.LeadsByHand(game, frames, last: Hue.Pink);
        // The rules alone don't bring the rocking: the hint comes from this call.
        stage.RocksHint(game.InfiniteWiggle);

        var ship = stage.Prop(Pictures.Ship, new Vector2(3.6f, 1.1f), size: 2.6f, order: -12).Animated(Motions.Sway);
        // As a child of the ship, the foam travels and sways with it. It lies 1.13 below the
        // ship's center and one order in front, so it covers the bottom of the hull.
        stage.Prop(Ships.Foam(2.4f), ship.Position - Vector2.UnitY * 1.13f, parent: ship, order: -11);
        // The target has the same height of 1.1 as the start, so the ship crosses from right to
        // left on a level course.
        stage.Travels(ship, new Vector2(-3, 1.1f), Sounds.Wave);
        stage.Rounds[^1].Correct.After.Sound(Sounds.ShipHorn).Wait(1);
        stage.Reunites(round => Holders.Block(Hue.Green).With(round.Right.Choice.Picture), level: -3.4f, size: 1.8f);
    }
}
