using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Crossings;

namespace Tembra.Games.Challenge.Game307;

/// <summary>A drive through the magical forest, past two places where the swans cross.</summary>
public sealed class Game307Scene()
    : CrossingScene(307, Setting.MagicalForest.Cleared, level: 4, Pictures.Swan, Hue.Blue, isLong: true)
{
    protected override Line Story =>
        new("Swans live on this river. Drive carefully!", "En este río viven cisnes. ¡Maneja con cuidado!");

    protected override Ink Paving => 0xC9B2F2;
}
