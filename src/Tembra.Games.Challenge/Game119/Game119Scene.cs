/*
 * Stages a choice of things lying on the sand, and a magnet under a balloon that fetches the right
 * one. Build adds the same chain of timed moves to every round's solved section: the magnet comes
 * down, the thing snaps to it, and both rise together. The places are worked out from the answer's
 * home, from Aloft and from Grip, so a change to one of these moves the whole swing.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game119;

/// <summary>
/// On the beach, a balloon with a magnet under it lifts whatever the child rightly picks out of the sand.
/// </summary>
public sealed class Game119Scene() : ChallengeScene(119, Setting.Beach, new Magnets(level: 1))
{
    private const double SwingTime = 0.6;
    private static readonly Vector2 Aloft = new(0, 0.5f);
    /// <summary>
    /// How far the magnet's centre stays above the thing it holds.
    /// </summary>
    private static readonly Vector2 Grip = new(0, 1.4f);

    private static Sprite HangingMagnet =>
        Drawn.Sprite(
            "hanging magnet",
            s =>
            {
                s.Line("M0-100V-50", Paints.Bark, 6);
                s.Magnet(0, 4, 0.6f, Paints.Cherry);
            }
        );

    public override Sprite Icon => Pictures.Magnet;

    protected override Line Story =>
        new("We are hunting for things in the sand!", "¡Estamos buscando cosas en la arena!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Controller(new G119_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(2),
                Layout = Layout.Ground(y: -3.5f),
                Children = [],
            }
        );
        var magnet = stage.Prop(HangingMagnet, Aloft, order: 20).Animated(Motions.Bob);
        // As a child of the magnet, the balloon follows its moves and needs none of its own.
        stage.Prop(Aircraft.HotAirBalloon, Aloft + Vector2.UnitY * 1.25f, size: 3, magnet, order: 21);

        foreach (var round in stage.Rounds)
        {
            var (thing, above) = (round.Right.Object, round.Right.Home + Grip);
            // This is signalled before the magnet sets out, so the scissors are already turned
            // when it arrives.
            if (round.Right.Choice.Value.Equals(Pictures.Scissors))
                round.Solved.Before.Signal(() => thing.Rotation = 180, "turn the blades to the magnet");
            // The magnet stops 2.4 above the thing's home and the thing jumps up by 1, which
            // leaves 1.4 between them, just Grip. The last two moves end Grip apart and take the
            // same time, so the gap holds all the way up.
            round
                .Solved.Before.Sound(Sounds.SlideDown)
                .Move(magnet, above + Vector2.UnitY, SwingTime)
                .Wait(SwingTime)
                .Sound(Sounds.Snap)
                .Move(thing, round.Right.Home + Vector2.UnitY, seconds: 0.1)
                .Wait(0.3)
                .Move(magnet, Aloft, SwingTime)
                .Move(thing, Aloft - Grip, SwingTime);
        }
        stage.Reunites(round => round.Right.Choice.Picture, level: -4, size: 1.4f);
    }
}
