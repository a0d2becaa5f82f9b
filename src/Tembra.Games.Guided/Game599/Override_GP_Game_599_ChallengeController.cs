/*
 * Judges taps on the pots and shows their glows and growing flowers. CheckForCorrectAnswer keeps
 * the first find of challenge 3 to itself and leaves other taps to the base class. OnCorrect
 * lights the pot and, in challenge 3, starts its flower, with the reward following a second later.
 * The scene's signals call the public methods for wiggling, highlighting and rewards. What fades
 * as a mistake is decided by IsWrong, which spares the pot shown in challenge 2.
 */
namespace Tembra.Games.Guided.Game599;

/// <summary>
/// Flower pots that light up. Challenge 2 takes one out of play, and challenge 3 has two to find, which grow flowers.
/// </summary>
public sealed class Override_GP_Game_599_ChallengeController : GuidedController
{
    /// <summary>
    /// Counted from 0, as places among the options and the glows, so ThirdPot is 2.
    /// </summary>
    public const int ShownPot = 1;
    public const int ThirdPot = 2;
    public const int FourthPot = 3;
    public const int GrowingChallenge = 3;
    public const string GrowFlower = "GrowFlower";
    /// <summary>
    /// Seconds from the start of the growth to the reward. It should not be shorter than the
    /// growing clip.
    /// </summary>
    private const double GrowingTime = 1;
    private const double RevealTime = 0.8;
    private const int firstOppWiggleDuration = 11;

    /// <summary>By option.</summary>
    public required SceneObject[] flowerPotHighlight;

    public required Animator thirdPotAnimator;
    public required Animator fourthPotAnimator;
    public required AudioClip flowerGrowSound;

    /// <summary>By challenge.</summary>
    public required FadeItems[] onSkipFadeSprites;

    public required SceneObject redBush;
    public required SceneObject purpleBush;

    /// <summary>In the last challenge, which has two pots to find.</summary>
    public bool HasFoundOne { get; private set; }

    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            Cheer = Cheer.Sound,
            HintedOption = ThirdPot,
            HintMoments = HintMoments.AfterPrompt | HintMoments.AfterWrongAnswer,
            QuestionRunsOn = true,
        };

    /// <summary>The first of challenge 3's two pots is only shown to be right: the second one answers.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        // A wrong tap, another challenge or the second find takes the usual path, which settles
        // the challenge.
        if (ChallengeId != GrowingChallenge || HasFoundOne || !IsCorrectTap(itemSeqId))
        {
            base.CheckForCorrectAnswer(itemSeqId);
            return;
        }
        // Does by hand what a right tap needs, without the base check, so that the challenge stays
        // open for the other pot.
        var first = TapAnswer(itemSeqId, isCorrect: true);
        HasFoundOne = true;
        OnCorrect(first);
        PlayCorrectSound(first);
    }

    public void FadeInOptions() => FadeEverySprite(Options, 1, RevealTime);

    public void PlayRewardAnimation(int option) => PlayRewardAt(OptionObject(option).Position);

    public void HighlightPotInSecondOpp()
    {
        audioManagerInstance.PlaySfxAudios(true);
        flowerPotHighlight[ShownPot].Active = true;
        // The pot still matches, but a tap on it must not be judged.
        OptionObject(ShownPot).Require<Collider>().Enabled = false;
    }

    public void WiggleBushesInOppOne()
    {
        // Twice as many cycles as seconds: 22 in 11 seconds, or two a second.
        foreach (var bush in (SceneObject[])[redBush, purpleBush])
            Wiggles.Shake(bush, firstOppWiggleDuration, cycles: 2 * firstOppWiggleDuration);
    }

    public void StopWiggleBushesInOppOne()
    {
        Wiggles.Stop(redBush);
        Wiggles.Stop(purpleBush);
    }

    protected override void ResetOptions(int challenge)
    {
        base.ResetOptions(challenge);
        ResetHighlights();
        // A bool stays set until it is cleared, and the flower would stand grown in the next
        // challenge.
        thirdPotAnimator.SetBool(GrowFlower, false);
    }

    protected override void OnCorrect(Answer answer)
    {
        flowerPotHighlight[answer.Index].Active = true;
        if (answer.Challenge != GrowingChallenge || answer.Index < ThirdPot)
            return;
        // Without this a second tap on the same pot would pass for the second find.
        answer.Object.Require<Collider>().Enabled = false;
        if (answer.Index == ThirdPot)
            thirdPotAnimator.SetBool(GrowFlower, true);
        else
            fourthPotAnimator.SetTrigger(GrowFlower);
        // Started without waiting, so the answer is handled while the flower still grows.
        Run(() => OnFlowerPotTouched(answer.Index));
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        // Fades the wrong pots only, so the matching ones remain to be seen.
        if (answer.IsCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(IsWrong, FadeSpeed, 0);
    }

    protected override void ClearMistakes() => FadeOptions(IsWrong, SkipFadeTime, 0);

    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    protected override void OnLost(int challenge) => ResetHighlights();

    protected override void OnQuestionClearing(int challenge)
    {
        // Challenges count from 1 and the array from 0.
        foreach (var picture in onSkipFadeSprites[challenge - 1].fadeSprites)
            Fade(picture, 0, SkipFadeTime);
    }

    /// <summary>No pot stays behind, or it would stand alone as the next sums come.</summary>
    protected override void OnChallengeEnding(int challenge) => FadeAllOptions(SkipFadeTime);

    /// <summary>The pot that challenge 2 takes out of play matches as well.</summary>
    private bool IsWrong(OptionDataContainer option) =>
        !option.IsCorrect && (ChallengeId != HintedChallenge || option != Options[ShownPot]);

    private void ResetHighlights()
    {
        foreach (var highlight in flowerPotHighlight)
            highlight.Active = false;
    }

    private async Task OnFlowerPotTouched(int pot)
    {
        audioManagerInstance.PlayAudioClip(flowerGrowSound);
        await WaitForSecondAsync(GrowingTime);
        PlayRewardAnimation(pot);
    }
}

/// <summary>What fades away when one challenge is skipped.</summary>
public sealed record FadeItems(IReadOnlyList<SpriteRenderer> fadeSprites);
