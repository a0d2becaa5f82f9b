using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game549;

/// <summary>A map lies above the options; challenge 2 has one of its own.</summary>
public sealed class Override_GP_Game_549_ChallengeController : HandLedController
{
    private const int ChallengeWithSecondMap = 2;

    /// <summary>The paper, with the maps of the first two rounds.</summary>
    public required SceneObject mapParent;

    public override PlayRules PlayRules { get; } =
        PlayRules.HandLedOnce with
        {
            WrongAnswers = PlayRules.HandLed.WrongAnswers,
        };

    public void FadeInMapParent() => Fade(mapParent, 1);

    public void FadeInMap() =>
        Fade(mapParent.InRound(ChallengeId == ChallengeWithSecondMap ? ChallengeWithSecondMap : 1), 1);

    public void FadeOutMap()
    {
        foreach (var part in mapParent.Children.Prepend(mapParent))
            Fade(part, effectManagerInstance.fadeValue);
    }
}
