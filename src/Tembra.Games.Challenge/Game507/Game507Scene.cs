/*
 * Stages a two-crate weight question beneath a ship that sways at its berth. Build makes the
 * controller with one poof per crate, lays the options on the same two places, then adds the ship
 * and the ending. A horn and a one-second wait are put before the ending.
 */
using Tembra.Games.Sets.Weights;

namespace Tembra.Games.Challenge.Game507;

/// <summary>Two crates wait on the quay, and the child taps the one whose load is heavier, or lighter.</summary>
public sealed class Game507Scene()
    : ChallengeScene(507, Setting.Harbour, new HeavyAndLight(level: 1, isPair: true, sizeMisleads: true))
{
    private static readonly Vector2 Berth = new(0, 1.5f);
    /// <summary>
    /// Shared by the options' layout and the controller's poofs, so moving a place here moves the
    /// crate and its poof together.
    /// </summary>
    private static readonly Vector2[] Places = [new(-2.4f, -1.9f), new(2.4f, -1.9f)];

    protected override Line Story => new("This ship has brought us some boxes!", "¡Este barco nos trajo unas cajas!");

    protected override Round Adapted(Round round, int challenge) => round.WithTrueSizes();

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_507_ChallangeController
            {
                poof1 = new(Places[0], size: 2),
                poof2 = new(Places[1], size: 2),
                poofAudio = Sounds.Poof,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Size = new(3.8f),
                Layout = Layout.At(Places),
            }
        );
        var ship = stage.Prop(Pictures.Ship, Berth, size: 2.6f, order: -10).Animated(Motions.Sway);
        // The foam is a child of the ship, at y 1.5 - 1.13 = 0.37, with order -9 against the
        // ship's -10.
        stage.Prop(Ships.Foam(2.4f), Berth - Vector2.UnitY * 1.13f, parent: ship, order: -9);
        stage.PointOutOptions(option => game.WiggleOption(option.Parent!));
        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.8f);
        stage.Ending.Before.Sound(Sounds.ShipHorn).Wait(1);
    }
}
