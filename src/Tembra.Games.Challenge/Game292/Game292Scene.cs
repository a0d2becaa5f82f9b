using Tembra.Games.Challenge.Sets.Crossings;

namespace Tembra.Games.Challenge.Game292;

/// <summary>A drive through the hills, up to the stream where the ducks cross.</summary>
public sealed class Game292Scene()
    : CrossingScene(292, Setting.Hills.Cleared, level: 1, Pictures.Duck, Hue.Red, isLong: false)
{
    protected override Line Story =>
        new("Let's drive along the ducks' stream!", "¡Vamos en carro junto al arroyo de los patos!");
}
