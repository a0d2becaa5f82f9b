/*
 * Builds the ice blocks and what the controller needs to burst one: whole, cracked and shattered
 * ice, a hidden star with a trail, a splash, and a rainbow over each place. The options come
 * first, because the targets are made from their holder parts and the ice sprites from the holder
 * they were given.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Assessment.Game006;

/// <summary>
/// On the ice, numerals are frozen in blocks, and a shooting star sets the one that was asked for free.
/// </summary>
public sealed class Game006Scene() : CheckUpScene(6, Setting.Ice, new NumeralNames(level: 2))
{
    private static readonly Sprite Cracks = Drawn.Sprite(
        "cracks",
        s => s.Line("M-20-66L-4-30-34-4-14 26-40 66M-4-30L34-16 30 22 62 44M-34-4L-72 4", 0x3D8FC4, 4)
    );
    private static readonly Sprite Shards = Composed.Drawn(
        "shards of ice",
        180,
        160,
        s =>
        {
            s.Bold(
                Forms.Polygon(-78, 74, -86, 50, -52, 60, -36, 38, -8, 54, 18, 36, 40, 56, 66, 44, 80, 74),
                0xBFE8FA,
                3
            );
            s.Line("M-36 40L-22 70M18 38L26 70M66 46L54 70", Ink.White, 3);
        }
    );

    /// <summary>A numeral that has been set free.</summary>
    private static readonly Holder Freed = new(Shards, Composed.Around(0, 3, 116, 116));
    /// <summary>
    /// Unseen until the controller sets the trigger. The rainbow grows to full size in 0.3 seconds,
    /// stays opaque until 0.6 and is gone after 1.
    /// </summary>
    private static readonly AnimationSet Rainbow = new AnimationSet(Motions.Unseen).With(
        new AnimationClip("RainbowPoof", 1).Scale("", (0, 0.2f), (0.3f, 1)).Fade("", (0, 1), (0.6f, 1), (1, 0))
    );

    protected override Line Story => new("The numbers are frozen in the ice!", "¡Los números están congelados!");

    protected override void Build(Stage stage)
    {
        // The holder is a child part of its own, so that the controller can change the ice without
        // touching the numeral.
        stage.Options(
            new()
            {
                On = Holders.IceBlock,
                Layout = Layout.Ground(-3.1f),
                Children = [OptionPart.Holder],
            }
        );
        // One target for each place, made from the first round and given to the same place in
        // every round. A rainbow for each round would only pile up.
        foreach (var place in stage.Rounds[0].Options.Index())
        {
            var target = new TargetObjData
            {
                targetObject = place.Item.Object.Part(OptionPart.Holder),
                spriteObject = stage.Prop(Pictures.Rainbow, place.Item.Home + new Vector2(0, 2.2f), size: 2.6f),
            };
            target.spriteObject.Add(new Animator { States = Rainbow });
            foreach (var round in stage.Rounds)
                round.Options[place.Index].Record.targetObjData = [target];
        }

        var ice = stage.Rounds[0].Right.Look!.Holder!;
        // Cracks and shards are drawn for the plain block. A holder 3 units wide on a sprite of 2
        // gives 1.5, and both are enlarged by that to fit.
        var scale = ice.Size.X / Holders.IceBlock.Sprite.Size.X;
        // The star hangs from this point because the controller sets its local position to zero
        // when a challenge starts, which brings it back here after each flight.
        var sky = new SceneObject("Sky", stage.Play) { Position = new Vector2(-6, 3.4f) };
        var star = stage.Prop(Controls.GoldStar, sky.Position, size: 0.7f, sky, order: -2).Hidden();
        stage.Controller(
            new EE_Game_006_RefreshChallengeController
            {
                TrailObject = Fx.AddTrail(star),
                crackSound = Sounds.Snap,
                blastSound = Sounds.Pop,
                trailSound = Sounds.Magic,
                iceBurst = Fx.Splash.Create(),
                wholeIce = ice,
                brokenIce = Mounting.Compose(ice, Cracks, scale, Vector2.Zero),
                shards = Shards.Scaled(scale),
            }
        );
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = true;
        stage.Reunites(round => Freed.With(round.Right.Choice.Picture), level: -3.2f);
    }
}
