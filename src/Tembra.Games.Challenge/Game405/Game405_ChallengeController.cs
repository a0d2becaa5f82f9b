using Tembra.Games.Challenge.Sets.Popping;

namespace Tembra.Games.Challenge.Game405;

/// <summary>Every challenge has one answer, and the timeline brightens and dims things on the stage.</summary>
public sealed class Game405_ChallengeController : LunarPoppingController
{
    private const double FadeTime = 0.25;

    public void FadeInSpecificSprite(SceneObject thing) => Fade(thing, 1, FadeTime);

    public void FadeOutSpecificSprite(SceneObject thing) => Fade(thing, effectManagerInstance.fadeValue, FadeTime);
}
