/*
 * Runs a game in which challenges 2 and 3 have extras of their own. Challenge 2 has one more
 * picture, which is blanked at the start, fades in with the options and fades out at the end. In
 * challenge 3 the options begin to move once they have appeared, and its end swaps the dragon's
 * effects for the rainbow.
 */
namespace Tembra.Games.Guided.Game436;

/// <summary>
/// A dragon puffs away beside the options, and the end of challenge 3 turns its breath into a rainbow.
/// </summary>
public sealed class GP_Game_436ChallengeController : GuidedController
{
    private const int ChallengeWithExtraPicture = 2;
    public const int RainbowChallenge = 3;

    public required SpriteRenderer opp2SpriteToFade;
    public required IReadOnlyList<SpriteRenderer> dragonSRs;

    /// <summary>The puff whose colour the rainbow takes, the stream of sparks, and any further effects.</summary>
    public required IReadOnlyList<SceneObject> dragonParticleSystem;
    public required SpriteRenderer dragonRainbow;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd,
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    public void DragonFadeOut()
    {
        foreach (var picture in dragonSRs)
            Fade(picture, 0);
    }

    public override void FadeInAllOptions()
    {
        if (ChallengeId == ChallengeWithExtraPicture)
            Fade(opp2SpriteToFade, 1);
        base.FadeInAllOptions();
        // The movement waits for as long as the fade takes, so the options are fully visible
        // before they move.
        if (ChallengeId == RainbowChallenge)
            After(FadeSpeed, SetOptionsMoving);
    }

    public override void StartEndGameAnimation()
    {
        // The last challenge's options are taken away as the end animation starts.
        base.StartEndGameAnimation();
        foreach (var option in challengeInfoHolder[^1].optionInfoHolder)
            option.interactionObject.Active = false;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Without this the picture would be visible before the options, and the later fade to 1
        // would not show.
        if (challenge == ChallengeWithExtraPicture)
            Blank(opp2SpriteToFade);
    }

    protected override void OnCorrect(Answer answer)
    {
        // The stream of sparks stops at the right answer, while the other effects go on until the
        // challenge ends.
        if (ChallengeId == RainbowChallenge)
            dragonParticleSystem[1].Active = false;
    }

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == ChallengeWithExtraPicture)
            Fade(opp2SpriteToFade, 0);
        if (challenge != RainbowChallenge)
            return;
        // The effects go off and the rainbow comes on in one step. It takes its colour from the
        // puff at index 0, so the order of the list matters.
        foreach (var effect in dragonParticleSystem)
            effect.Active = false;
        (dragonRainbow.Owner.Active, dragonRainbow.Color) = (true, dragonParticleSystem[0].Picture().Color);
    }

    /// <summary>
    /// Each option needs a picture part with an animator on it, which stays off until now.
    /// </summary>
    private void SetOptionsMoving()
    {
        foreach (var option in Options)
            option.interactionObject.Part(OptionPart.Picture).Require<Animator>().Enabled = true;
    }
}
