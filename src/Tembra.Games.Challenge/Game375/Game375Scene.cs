/*
 * Stages a counting exercise with a stocked fruit stall and four numbered flags, and adds two
 * shells that react to touch. The counting itself is left to the controller and the stage, while
 * the loop at the end builds the shells. A shell carries the wiggle clip, and a child object
 * carries the collider and the script that belong to it.
 */
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Challenge.Game375;

/// <summary>
/// On the beach, the child counts the pineapples of a fruit stand. The shells in the sand wiggle at a touch.
/// </summary>
public sealed class Game375Scene() : ChallengeScene(375, Setting.Beach, new HowMany(level: 3, Pictures.Pineapple))
{
    public override Sprite Icon => Pictures.Pineapple;

    protected override Line Story => new("The fruit stand is open!", "¡Ya abrió el puesto de frutas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Controller(new Game_375_ChallengeControllerOverride());
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.StockedStall(Hue.Green);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Flag,
                Size = new(1.75f, 2.3f),
                Layout = Layout.Ground(y: -3.8f, width: 8.4f),
                // Clear of the number.
                Mark = size => Marks.Star(size + new Vector2(0.7f)),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.8f, step: 1.7f, size: 1.9f);
        foreach (var x in (float[])[-4.75f, 4.75f])
        {
            // The turn starts and ends at 0, so the shell comes back to rest and a further wiggle
            // begins without a jump. The clip takes its name from the script's own constant, which
            // keeps the two in step.
            var shell = stage
                .Standing(Pictures.SpiralShell, new Vector2(x, -3.7f), size: 0.9f)
                .Animated(
                    null,
                    new AnimationClip(Game_375_ShellWiggleScript.Wiggle, 0.6f).Rotate(
                        "",
                        (0, 0),
                        (0.15f, 14),
                        (0.35f, -14),
                        (0.6f, 0)
                    )
                );
            // The touch area sits on a child, raised by 0.4, and its size comes from
            // SmallestTarget, so it doesn't depend on how large the shell is drawn.
            var spot = new SceneObject("Shell", shell) { LocalPosition = Vector2.UnitY * 0.4f };
            spot.Add(new BoxCollider { Size = new Vector2(Scenery.SmallestTarget) });
            spot.Add(new Game_375_ShellWiggleScript());
        }
    }
}
