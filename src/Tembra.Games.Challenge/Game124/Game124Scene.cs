using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Baskets;

namespace Tembra.Games.Challenge.Game124;

/// <summary>At the campsite, the child picks peaches from a tree, just as many as the picnic needs.</summary>
public sealed class Game124Scene() : BasketScene(124, Setting.Campsite, new CountOutByEar(level: 3, Pictures.Peach))
{
    protected override Line Story =>
        new("We are picking peaches for a picnic!", "¡Vamos a recoger duraznos para el paseo!");
    protected override Line PickThem => new("Drag them into the basket.", "Arrástralos a la canasta.");
    protected override Line TooMany => new("That is too many. Take some out.", "Son demasiados. Saca algunos.");

    protected override Sprite Plant =>
        Drawn.Sprite("tall peach tree", s => s.BroadTree(0, 300, 400, height: 590, crown: 540, Paints.Leaves));
}
