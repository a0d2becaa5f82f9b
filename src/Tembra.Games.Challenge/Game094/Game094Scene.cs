using Tembra.Games.Sets.Baskets;
using Tembra.Games.Sets.Strawberries;

namespace Tembra.Games.Challenge.Game094;

/// <summary>In the field, the child picks strawberries from a tall planter, just as many as are asked for.</summary>
public sealed class Game094Scene()
    : BasketScene(94, Setting.Field.Without("sunflowers"), new CountOutToNumeral(level: 3, Pictures.Strawberry))
{
    protected override Line Story => new("The strawberries are ripe!", "¡Las fresas ya están maduras!");
    protected override Line PickThem => new("Drag them into the basket.", "Arrástralas a la canasta.");
    protected override Line TooMany => new("That is too many. Take some out.", "Son demasiadas. Saca algunas.");

    protected override Sprite Plant => StrawberryPlanter.Of(shelves: 4, ground: 296);
}
