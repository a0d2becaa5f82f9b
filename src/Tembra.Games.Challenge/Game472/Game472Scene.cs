/*
 * Builds the thawing game in the harbour: crates above show the words to compare, and four ice
 * blocks below hold the choices. The controller gets the frozen blocks and a beam that starts at
 * the sun's place. When a round is solved the beam is hidden, and a right answer ends with the
 * ship's horn and a splash.
 */
using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game472;

/// <summary>In the harbour, the sun thaws the block of cargo whose word starts like two others.</summary>
public sealed class Game472Scene() : ChallengeScene(472, Setting.Harbour, new SameFirstSound(level: 3))
{
    /// <summary>
    /// Only the beam's starting point; Build puts no picture here.
    /// </summary>
    private static readonly Vector2 Sun = new(6.4f, 3.7f);

    public override Sprite Icon => Holders.IceBlock.With(Pictures.Ship);

    protected override Line Story => new("A ship has come from the far north!", "¡Llegó un barco del lejano norte!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Crate,
                Area = Bounds.Around(new(0, 1.8f), new(4.8f, 2.2f)),
                Motion = Motions.Bob,
            }
        );
        // Drawn far back, so the crates appear in front of the barge.
        var ship = stage
            .Prop(Ships.Barge(Hue.Red, length: 7.4f), new Vector2(0.2f, 0.95f), order: -9)
            .Animated(Motions.Bob);
        var game = stage.Controller(
            new Game_472_ChallangeController
            {
                blocks = IceBlockSet.Freeze(stage, new() { Count = 4, Layout = Layout.Ground(y: -3.5f) }),
                TrailObject = SeekingTrail.Beam(stage, Sun),
            }
        );
        stage.Reunites(round => Holders.Crate.With(round.Right.Choice.Picture), level: 0.6f, step: 1.25f, size: 1.2f);
        // Hidden before the solved steps run, so the beam does not linger over them.
        stage.Every(round => round.Solved.Before).Hide(game.TrailObject.Owner);
        stage.Every(round => round.Correct.After).Sound(Sounds.ShipHorn).Effect(Fx.Splash, ship, 1.5f).Wait(0.6);
    }
}
