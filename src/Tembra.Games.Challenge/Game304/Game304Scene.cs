using Tembra.Games.Challenge.Sets.Crossings;

namespace Tembra.Games.Challenge.Game304;

/// <summary>A drive along the coast, past two places where the dolphins cross.</summary>
public sealed class Game304Scene()
    : CrossingScene(
        304,
        Setting.Coast.Without("cottage", "bush", "rock"),
        level: 2,
        Pictures.Dolphin,
        Hue.Yellow,
        isLong: true
    )
{
    protected override Line Story => new("Let's drive past the dolphins!", "¡Vamos a pasar junto a los delfines!");
}
