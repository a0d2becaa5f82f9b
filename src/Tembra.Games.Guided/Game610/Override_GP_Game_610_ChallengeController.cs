using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game610;

/// <summary>Chests with numerals stand beside a cave of gems. Each challenge has gems of its own.</summary>
public sealed class Override_GP_Game_610_ChallengeController : HandLedController
{
    private const int RowChallenge = 2;
    private const int WigglingChallenge = 3;
    private const float Dimmed = 0.4f;
    private const float Found = 0.7f;

    /// <summary>In challenge 2, the row's numeral and the gems that are also in the cave.</summary>
    public const int BrightBelowGems = 13;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<GemChallenge> challenges;

    private GemChallenge Gems => challenges[ChallengeId - 1];

    public void FadeInGemsNDigi() => FadeAll(Gems.InCave, 1);

    public void FadeInBelowGems()
    {
        Gems.BelowParent.Active = true;
        foreach (var (index, gem) in Gems.Below.Index())
            Fade(gem, ChallengeId == RowChallenge && index >= BrightBelowGems ? Dimmed : 1, QuickFade);
        FadeAll(Gems.UnderneathCave, Dimmed);
    }

    /// <summary>
    /// Once the answer is known, nothing is missing any more. In challenge 3, the found gems leave the others to count.
    /// </summary>
    public void CompleteGems()
    {
        FadeAll(Gems.UnderneathCave, 0);
        FadeAll(Gems.Below, 1);
        if (ChallengeId == WigglingChallenge)
            FadeAll(Gems.Below.Skip(1).Take(Gems.InCave.Count - 1), Found);
        foreach (var gem in Gems.Below)
            gem.Get<GP_Game_610_GemController>()?.StopInfiniteWiggle();
    }

    private void FadeAll(IEnumerable<SceneObject> pictures, float alpha) => FadeEach(pictures, alpha, QuickFade);
}
