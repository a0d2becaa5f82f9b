using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game610;

/// <summary>Chests with numerals stand beside a cave of gems. Each challenge has gems of its own, which its end takes away.</summary>
public sealed class Override_GP_Game_610_ChallengeController : HandLedController
{
    /// <summary>In challenge 2, the row's numeral and the gems that are also in the cave.</summary>
    public const int BrightBelowGems = 13;

    private const int RowChallenge = 2;
    private const int WigglingChallenge = 3;
    private const float Dimmed = 0.4f;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<GemChallenge> challenges;

    /// <summary>Dimmed by the right answer of challenge 3.</summary>
    public required IReadOnlyList<SceneObject> NineGemsForDimming;

    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override int? RevealStopsAt => null;

    private GemChallenge Gems => challenges[ChallengeId - 1];

    public void FadeInGemsNDigi() => FadeAll(Gems.InCave, 1);

    public void FadeInBelowGems()
    {
        Gems.BelowParent.Active = true;
        foreach (var (index, gem) in Gems.Below.Index())
            Fade(gem, ChallengeId == RowChallenge && index >= BrightBelowGems ? Dimmed : 1, QuickFade);
        FadeAll(Gems.UnderneathCave, Dimmed);
    }

    protected override void OnOptionsShown(int challenge) => SwitchAllDigits(challenge);

    protected override void OnCorrect(Answer answer)
    {
        FadeCorrectChestDigit();
        DisapperUnderCaveGems();
        if (answer.Challenge != WigglingChallenge)
            return;
        FadeAll(NineGemsForDimming, Dimmed);
        DisableAllWiggle();
    }

    protected override void OnLost(int challenge) => DisapperUnderCaveGems();

    protected override void OnAnswerSeen(int challenge) => SkipAll();

    private void SwitchAllDigits(int challenge)
    {
        foreach (var (option, digit) in Options.Zip(Gems.OptionDigits))
            option.interactionObject.Picture().Sprite = digit;
        if (challenge == 1)
            return;
        Fade(Gems.CorrectChest[0], 1, QuickFade);
        challenges[challenge - 2].BelowParent.Active = false;
    }

    private void FadeCorrectChestDigit() => Fade(Gems.CorrectChestDigit, 0, QuickFade);

    private void DisapperUnderCaveGems() => FadeAll(Gems.UnderneathCave, 0);

    private void DisableAllWiggle()
    {
        foreach (var gem in Gems.Below)
            gem.Get<GP_Game_610_GemController>()?.StopInfiniteWiggle();
    }

    private void SkipAll()
    {
        FadeOutBelowGems();
        FadeOutLeftCave();
        FadeOutNumerals();
        DisapperUnderCaveGems();
        DisapperCorrectChest();
    }

    private void FadeOutBelowGems() => FadeAll(Gems.Below, 0);

    private void FadeOutLeftCave() => FadeAll(ChallengeId > 1 ? Gems.InCave : [], 0);

    private void FadeOutNumerals() => FadeAll(Gems.Numerals, 0);

    private void DisapperCorrectChest() => FadeAll(Gems.CorrectChest, 0);

    private void FadeAll(IEnumerable<SceneObject> pictures, float alpha) => FadeEach(pictures, alpha, QuickFade);
}
