using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Baskets;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game094;

/// <summary>In the field, the child picks strawberries from a tall planter, just as many as are asked for.</summary>
public sealed class Game094Scene()
    : BasketScene(94, Setting.Field.Without("sunflowers"), new CountOutToNumeral(level: 3, Pictures.Strawberry))
{
    protected override Line Story => new("The strawberries are ripe!", "¡Las fresas ya están maduras!");
    protected override Line PickThem => new("Drag them into the basket.", "Arrástralas a la canasta.");
    protected override Line TooMany => new("That is too many. Take some out.", "Son demasiadas. Saca algunas.");

    protected override Sprite Plant =>
        Drawn.Sprite(
            "strawberry planter",
            s =>
            {
                s.Shadow(0, 296, 170);
                s.Bold(Box(150, -190, 18, 486, 6).Paired, Paints.Bark, 3);
                for (var y = -158; y < 200; y += 106)
                {
                    s.Solid(Puffs(-120, y, 46, -60, y - 4, 48, 0, y, 48, 60, y - 4, 48, 120, y, 46), Paints.Leaves, 6);
                    s.Bold(Box(-174, y + 34, 348, 26, 6), Paints.Timber, 4);
                }
            }
        );
}
