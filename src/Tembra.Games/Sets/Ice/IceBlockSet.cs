/*
 * Stages the options in blocks of ice and gathers the sprites and bursts that IceBlocksController
 * swaps in as a block cracks. Freeze has the stage build the options first, then hooks into every
 * round, and last reads the blocks of the first round. Entry i of each array therefore serves the
 * option at place i in every round.
 */
using Tembra.Art.Backdrops.Scenery;

namespace Tembra.Games.Sets.Ice;

/// <summary>How the ice of each option looks whole and cracked, and the effect in which it bursts.</summary>
public sealed record IceBlockSet(Sprite[] iceSprite, Sprite[] iceCrackSprite, SceneObject[] iceBlastParticle)
{
    private static readonly Sprite Halo = Lights.Halo(102, 0xFFF3B0);

    private static readonly Sprite Cracks = Composed.Drawn(
        "cracks in the ice",
        184,
        170,
        s => s.Line("M-76-40L-50-24L-60 6L-40 40L-52 72M60-64L40-36L62-8L44 26L58 66M-50-24L-20-56", Paints.Cobalt, 4)
    );

    /// <summary>Offers the options in blocks of ice.</summary>
    public static IceBlockSet Freeze(Stage stage, OptionStyle style)
    {
        stage.Options(
            style with
            {
                On = Holders.IceBlock,
                Children = [OptionPart.Holder, OptionPart.Picture, OptionPart.Mark],
                Mark = size => Halo.Fitted(size.X, size.Y),
            }
        );
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
        {
            option.Data.optionSprite = option.Look!.Bare;
            // The holder and the picture are children here, so the option's own sprite is emptied
            // whenever its round is prepared.
            round.Prepare(() => (option.Object.Picture().Sprite, option.Mark.Picture().Order) = (null, 0));
            if (option.IsRight)
                round.Solved.Before.Signal(option.LandOutOfIce, "land");
        }
        var blocks = stage.Rounds[0].Options;
        Sprite[] whole = [.. blocks.Select(block => block.Look!.Holder!)];
        // The cracks are scaled by width alone: on ice half as wide as Cracks they are drawn at
        // 0.5.
        return new(
            whole,
            [.. whole.Select(ice => Mounting.Compose(ice, Cracks, ice.Size.X / Cracks.Size.X, Vector2.Zero))],
            [.. blocks.Select(Splinters)]
        );
    }

    private static SceneObject Splinters(StagedOption block)
    {
        // It stays hidden at the block's home until ShowFirst makes it active.
        var burst = Fx.Pop.CreateHidden().Owner;
        (burst.Position, burst.Scale) = (block.Home, new Vector2(1.7f));
        return burst;
    }
}
