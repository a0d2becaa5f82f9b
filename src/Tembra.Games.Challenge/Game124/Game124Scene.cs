using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.BasketCounting;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game124;

/// <summary>At the campsite, the child picks peaches from a tree, just as many as the picnic needs.</summary>
public sealed class Game124Scene() : BasketScene(124, Setting.Campsite, new CountOutByEar(level: 3, Pictures.Peach))
{
    protected override Line Story =>
        new("We are picking peaches for a picnic!", "¡Vamos a recoger duraznos para el paseo!");
    protected override Line PickThem => new("Drag them into the basket.", "Arrástralos a la canasta.");
    protected override Line TooMany => new("That is too many. Take some out.", "Son demasiados. Saca algunos.");

    protected override Sprite Plant =>
        Drawn.Sprite(
            "tall peach tree",
            s =>
            {
                s.Shadow(0, 300, 90);
                s.Solid(Curve("M-26 150Q-24 260-46 300H46Q24 260 26 150Z"), Paints.Bark, 8);
                s.Solid(
                    (
                        Puffs(0, -170, 104, 96, -140, 88, 110, -30, 84, 110, 60, 82, 100, 146, 80, 0, 140, 90)
                        + Box(-60, -150, 160, 300)
                    ).Paired,
                    new Ink(Palette.Green).Dark(0.15f),
                    12
                );
            }
        );
}
